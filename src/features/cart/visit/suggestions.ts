import { getRecommendedSuggestions } from '@/core/api/cart';
import { selectAccessToken, selectCart, selectCartId, selectSlot } from '@/store';
import type { CartVisit } from './CartVisit';

/** Asks what goes with the cart, until an answer has come. It then stays for the whole visit. */
export async function recommendedData({ store, state }: CartVisit): Promise<void> {
  const now = store.getState();
  const accessToken = selectAccessToken(now);
  const slot_id = selectSlot(now)?.id;
  if (state.now.suggestionData || !accessToken || !slot_id) return;
  const { cartItems } = selectCart(now);
  const item_ids = cartItems ? JSON.stringify(Object.keys(cartItems)) : '';
  const answer = await getRecommendedSuggestions(accessToken, {
    slot_id,
    item_ids,
    cart_id: selectCartId(now),
  });
  // An earlier question may have been answered by now, and its cards are under the customer's finger.
  if (answer.success && !state.now.suggestionData) state.set({ suggestionData: answer });
}
