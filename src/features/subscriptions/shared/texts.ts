import type { SubscriptionConstantInfo } from '@/core/records/subscription';
import { ActionCreators, type RootState, type Store, selectAccessToken, useAppSelector } from '@/store';

const NONE: SubscriptionConstantInfo = {};

/** The service's texts and icons for these screens; none until they are there. */
export const selectTexts = ({ localReducer }: RootState): SubscriptionConstantInfo =>
  localReducer.subscriptionConstants?.constant_info ?? NONE;

export const useTexts = () => useAppSelector(selectTexts);

export function fetchTexts({ getState, dispatch }: Store): void {
  if (selectTexts(getState()) !== NONE) return;
  dispatch(ActionCreators.fetchSubscriptionConstant(selectAccessToken(getState())));
}
