// One visit to the subscribe screen: what its steps share, and what the screen draws.
import type { ScreenProps } from '@/core/navigation';
import type {
  ProductSubscriptionInfo,
  SubscriptionModalData,
  SubscriptionTypeInfo,
} from '@/core/records/subscription';
import { createNewest, type Newest } from '@/core/state/newest';
import { type Watched, watched } from '@/core/state/watched';
import type { Store } from '@/store';
import type { Plan } from './plan';

export interface SubscribeVisit {
  readonly store: Store;
  readonly prodId: number;
  readonly navigation: Pick<ScreenProps<'Subscription'>['navigation'], 'isFocused' | 'replace'>;
  readonly state: Watched<SubscribeState>;
  readonly previews: Newest;
  /** The screen has closed: nothing is sent any more. */
  isOver: boolean;
  /** A request that starts, changes or ends the subscription is on its way. */
  isSending: boolean;
  /** "Payment" is open, or about to be. */
  isPaying: boolean;
  /** Nobody knows whether the last activation has arrived. The next one waits for a new preview. */
  isUnsure: boolean;
}

interface SubscribeState {
  info: ProductSubscriptionInfo | null;
  /** The plan that was priced last. Nothing else is ever sent. */
  preview: SubscriptionTypeInfo | null;
  /** What the customer has chosen since; its price is on the way. */
  wish: Wish | null;
  /** Why there is nothing to choose from yet. */
  failure: { message?: string } | null;
  /** The priced plan has a first day of the customer's own. */
  dateChosen: boolean;
  /** A recharge has brought what the preview asks for. */
  isPaid: boolean;
  isCalendarOpen: boolean;
  /** In the calendar, and not confirmed yet. A new preview forgets it. */
  picked: string | null;
  isEstimateOpen: boolean;
  sheet: SubscriptionModalData | null;
  /** Nothing starts before the address is complete. */
  needsAddress: boolean;
  /** The sheet for it is open. */
  isAddressAsked: boolean;
  /** What the customer is told who lives where nobody delivers. */
  unserviceable: ProductSubscriptionInfo['message'] | null;
}

export interface Wish {
  plan: Plan;
  dateChosen: boolean;
}

export const isModifying = ({ preview }: Pick<SubscribeState, 'preview'>): boolean =>
  (preview?.subs_item_id ?? 0) > 0;

export function createSubscribeVisit(
  store: Store,
  navigation: SubscribeVisit['navigation'],
  prodId?: number | string,
): SubscribeVisit {
  const state = watched<SubscribeState>({
    info: null,
    preview: null,
    wish: null,
    failure: null,
    dateChosen: false,
    isPaid: false,
    isCalendarOpen: false,
    picked: null,
    isEstimateOpen: false,
    sheet: null,
    needsAddress: false,
    isAddressAsked: false,
    unserviceable: null,
  });
  return {
    store,
    navigation,
    // A link brings it as text.
    prodId: Number(prodId),
    state,
    previews: createNewest(),
    isOver: false,
    isSending: false,
    isPaying: false,
    isUnsure: false,
  };
}
