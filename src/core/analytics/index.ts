// Reports of what the customer does.
export { AnalyticsEvent, MOE_EVENT, PROFILE_EVENT, SCREEN_EVENT } from './AnalyticsEvent';
export { addToCartFirebase } from './addToCartFirebase';
export { fireFirstLoginEvent } from './fireFirstLoginEvent';
export {
  AFEVENTS,
  BranchEvent,
  branchEvent,
  CleverTapEvent,
  CTEVENTS,
  clearEvent,
  type EventData,
  FBEVENTS,
  fireBaseEvent,
} from './services';
