// What a list hands to the widgets in it. A widget gets its record, its row and this one object, which stays the
// same for as long as the list lives: so a widget is drawn again when its own record changes, and for nothing else.
// What a tap needs besides (token, partner, cart), it reads from the store at that moment.
import type { ScreenType } from '@/core/config/AppConstants';
import type { BannerElement, CategoryTile, FeedWidget, FlashDealInfo } from '@/core/records/feed';
import type { ProductItem } from '@/core/records/product';
import type { VisibleRows } from './visibleRows';

export interface WidgetProps<Record extends FeedWidget = FeedWidget> {
  widget: Record;
  /** The row in the list, from 0. */
  index: number;
  host: WidgetHost;
}

export interface WidgetHost {
  /** The feed. Result lists and listings, in which single widgets stand among the products, have none. */
  screen?: (typeof ScreenType)[keyof typeof ScreenType];

  /** One pack more. Deals come without their widget. */
  addProduct: (item: ProductItem, index: number, widget?: FeedWidget) => void;
  /** One pack less. */
  removeProduct: (item: ProductItem, index: number, isFlashDeal?: boolean) => void;

  /** What a banner leads to. See More of a widget without an action comes without one. */
  btnClick?: (banner?: BannerElement, rank?: number) => void;
  /** A banner with a `link` of its own. */
  bannerClick?: (banner: BannerElement, rank: number) => void;
  selectCategory?: (category: CategoryTile) => void;
  /** Offers the regular product in the place of a deal that is over. */
  showRegularItem?: (tap: { regularItemData: ProductItem; flashDealInfo?: FlashDealInfo }) => void;
  /** Runs before anything else when a customer wants to subscribe. */
  subscribeClicked?: () => void;
  /** Opens the refund of the daily membership. */
  cancelDailyMembership?: () => void;
  /** Leads a guest to the sign-in. */
  showLogin?: () => void;
  /** What recent searches do. They can't be forgotten everywhere. */
  searches?: { find: (name: string) => void; forget?: () => void };

  /** How long a banner stands, in ms. */
  homeCarouselSpeed?: number;
  /** Where it is missing, every row counts as visible. */
  visibleRows?: VisibleRows;
}
