import {
  ActionCreators,
  type RootState,
  type Store,
  selectCartId,
  selectConsumerId,
  selectUser,
} from '@/store';

/** The service knows a cart by this. It gets one before its first change, and keeps it. */
export function createCartId({ getState, dispatch }: Store): string {
  const known = selectCartId(getState());
  if (known) return known;
  const owner =
    selectConsumerId(getState()) || getConsumerId(getState()) || 100000 + Math.floor(Math.random() * 900000);
  const cartId = `${owner}${Date.now()}`;
  dispatch(ActionCreators.updateCartId(cartId));
  return cartId;
}

/** Of the signed-in user. */
export function getConsumerId(state: RootState): number | undefined {
  return selectUser(state)?.user_context?.consumer_id;
}
