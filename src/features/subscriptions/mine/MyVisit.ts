// One visit to the customer's subscriptions: what its steps share, and what the screen draws. It goes on while other
// screens lie above.
import { subscriptionRecommendList } from '@/core/api/subscriptions';
import type { ScreenProps } from '@/core/navigation';
import type { SubscribableProducts } from '@/core/records/browse';
import type { ProductItem } from '@/core/records/product';
import type {
  RechargeStrip,
  SubscriptionEntry,
  SubscriptionList,
  SubscriptionModalData,
} from '@/core/records/subscription';
import { createNewest, type Newest } from '@/core/state/newest';
import { createPages, type Page, type Pages } from '@/core/state/pages';
import { type Watched, watched } from '@/core/state/watched';
import { type Store, selectAccessToken } from '@/store';

export interface MyVisit {
  readonly store: Store;
  readonly navigation: Pick<ScreenProps<'MySubscription'>['navigation'], 'addListener' | 'isFocused'>;
  readonly state: Watched<MyState>;
  readonly lists: Newest;
  readonly strips: Newest;
  readonly products: Pages<ProductsPage>;
  /** The screen has closed: nothing is sent any more. */
  isOver: boolean;
  /** A change is on its way. */
  isSending: boolean;
  /** "Payment" is open, or about to be. */
  isPaying: boolean;
}

export interface MyState {
  list: SubscriptionList | null;
  /** There is no first one. */
  hasFailed: boolean;
  recharge: RechargeStrip['recharge_info'] | null;
  /** By subscription: how many packs the next delivery shall have, and how many it had when they were chosen. */
  chosen: Record<number, { packs: number; before: number }>;
  /** The subscription that has just changed: other buttons stand under the finger now, and wait for a moment. */
  fresh: number | null;
  sheet: { data: SubscriptionModalData; entry: SubscriptionEntry } | null;
  /** A resume was refused until the address is complete. */
  isAddressAsked: boolean;
  /** Counts the refreshes that begin at the top. */
  edition: number;
}

interface ProductsPage extends Page {
  items?: ProductItem[];
  data?: SubscribableProducts;
}

export function createMyVisit(store: Store, navigation: MyVisit['navigation']): MyVisit {
  const askForProducts = async (page: number, last?: ProductsPage): Promise<ProductsPage> => {
    const userAccessToken = selectAccessToken(store.getState());
    const pg = last?.data?.next_page ?? page;
    const answer = await subscriptionRecommendList({ userAccessToken, pg });
    return { ...answer, items: answer.data?.prod_list, hasNext: answer.data?.has_next };
  };
  return {
    store,
    navigation,
    state: watched<MyState>({
      list: null,
      hasFailed: false,
      recharge: null,
      chosen: {},
      fresh: null,
      sheet: null,
      isAddressAsked: false,
      edition: 0,
    }),
    lists: createNewest(),
    strips: createNewest(),
    products: createPages(askForProducts, ({ prod_id }) => prod_id),
    isOver: false,
    isSending: false,
    isPaying: false,
  };
}
