// One product's page: its record, its cart, and the bubbles over its prices. Pages lie on top of each other, so all of
// this lives in the page.
import { reportEvent } from '@/core/analytics/AnalyticsEvent';
import { fetchProductDetails } from '@/core/api/products';
import { dealLimitMessage, packLimitMessage } from '@/core/cart';
import type { RouteParams } from '@/core/navigation';
import type { ProductDetails } from '@/core/records/browse';
import type { ProductItem } from '@/core/records/product';
import { createNewest } from '@/core/state/newest';
import { watched } from '@/core/state/watched';
import { changeCart, createCartId, removeFromCart } from '@/features/product';
import { type Store, selectAccessToken, selectCartLines } from '@/store';

export type ProductVisit = ReturnType<typeof createProductVisit>;

interface ProductState {
  status: 'loading' | 'ready' | 'failed';
  details?: ProductDetails;
  /** Why it can't be shown, if the service said so. */
  message?: string;
  /** Why the last add was refused. */
  refusal?: { msg: string; item: ProductItem };
  /** The `prod_id` of the product whose delivery day is explained. */
  dayOf?: number;
}

const REFUSAL_MS = 5000;
const SCREEN = 'PDP';

export function createProductVisit(store: Store, { prod_id, itemType = 0 }: RouteParams['ProductDetail']) {
  const state = watched<ProductState>({
    status: 'loading',
    details: undefined,
    message: undefined,
    refusal: undefined,
    dayOf: undefined,
  });
  const newest = createNewest();
  let timer: ReturnType<typeof setTimeout>;
  /** The touch that follows a refused add leaves its message. */
  let isClicked = false;
  /** The day that the touch before a tap has closed. */
  let closedDay: number | undefined;

  async function load(): Promise<void> {
    state.set({ status: 'loading', message: undefined });
    const accessToken = selectAccessToken(store.getState());
    const answer = await newest.of(fetchProductDetails({ accessToken, prod_id, item_type: itemType }));
    if (!answer) return;
    if (answer.sections_data?.length) state.set({ status: 'ready', details: answer });
    else state.set({ status: 'failed', message: answer.error?.message });
  }

  function refuse(msg: string, item: ProductItem): void {
    isClicked = true;
    clearTimeout(timer);
    timer = setTimeout(() => state.set({ refusal: undefined }), REFUSAL_MS);
    state.set({ refusal: { msg, item } });
  }

  return {
    state,
    load,
    open(): void {
      reportEvent('PDP_Open', { prod_id });
      load();
    },
    close(): void {
      newest.drop();
      clearTimeout(timer);
    },
    addProduct(item: ProductItem): void {
      const before = store.getState();
      if (item.is_flash_deal) isClicked = true;
      const refusal = refusalOf(before.localReducer.flashDealInfo, selectCartLines(before), item);
      if (refusal !== undefined) {
        refuse(refusal, item);
        return;
      }
      createCartId(store);
      const { quantity } = changeCart(store, item, 1);
      reportEvent('add-to-cart', {
        screen: SCREEN,
        productId: item.id,
        productName: item.name,
        productPrice: item.price,
        quantity,
      });
    },
    removeProduct: (item: ProductItem): void => removeFromCart(store, item, { screen: SCREEN }),
    /** A touch anywhere on the page, before it becomes a tap on something. */
    touched(): void {
      closedDay = undefined;
      if (isClicked) {
        isClicked = false;
        return;
      }
      closedDay = state.now.dayOf;
      state.set({ refusal: undefined, dayOf: undefined });
    },
    toggleDay(id: number): void {
      const isOpen = (state.now.dayOf ?? closedDay) === id;
      closedDay = undefined;
      state.set({ dayOf: isOpen ? undefined : id });
    },
  };
}

function refusalOf(
  deals: Parameters<typeof dealLimitMessage>[1],
  lines: ReturnType<typeof selectCartLines>,
  item: ProductItem,
): string | undefined {
  const packs = packLimitMessage(lines, item);
  if (packs || !item.is_flash_deal) return packs;
  return deals?.deal_limit_exhaust ? (deals.flash_deal_value ?? '') : dealLimitMessage(lines, deals);
}
