// What the service answers where the customer looks for products: listings, search, the product page, origins.
import type { Answered } from './answer';
import type { CategoryTile, ElementWidget, FeedWidget, ProductRowWidget } from './feed';
import type { Flag, ProductItem } from './product';

/** One row of a listing, by its kind. */
export type ListingRow =
  | { item_type: 'product'; data: ProductItem }
  | { item_type: 'suggestion'; data: { heading?: string; sub_heading?: string } }
  | { item_type: 'widget'; data: FeedWidget };

export interface SubCategory {
  id: number | null;
  name?: string;
  /** `CATEGORY_IMG_URL` */
  filter_chip_image?: string;
}

export interface Category extends CategoryTile {
  sub_cat?: SubCategory[];
}

/** The banner above a listing. */
export interface ListingBanner {
  /** `COMBO_IMAGE_URL` */
  new_image_id?: string;
  /** An `actionIdValue` code. */
  action_id?: number;
  addition_action_data?: number | string;
  url?: string;
}

/** One page of a category. */
export interface ProductPage extends Answered {
  all_category?: Category[];
  selected_cat?: number;
  items?: ListingRow[];
  current_page?: number;
  has_next_page?: Flag;
  cant_find_page?: number;
  associated_banner_details?: ListingBanner;
  /** `WIDGET_IMAGES`, beside the title of the grid of all categories. */
  left_img?: string;
  right_img?: string;
  cat_widget_title?: string;
}

/** One page behind a banner or a virtual category. */
export interface BannerPage extends Answered {
  data?: ProductItem[];
  category_list?: BannerTab[];
  /** The tabs are categories, else sub-categories. */
  cat_show?: Flag;
  next_page?: number;
  has_next?: Flag;
  banner_details?: {
    /** "BANNER", "IMAGE", "VIRTUL" or "SUBSCR" */
    banner_type?: string;
    /** `BANNER_IMAG_URL`; "default" for none. */
    image_id?: string;
    url?: string;
    campaign_name?: string;
  };
}

export interface BannerTab {
  cat_id?: number;
  sub_cat_id?: number;
  name?: string;
}

/** A row under the search box. A tapped one goes back to the service whole, with the next search. */
export interface SuggestedSearch {
  title: string;
  /** A path below `IMG_TAVESCO_URL`. */
  icon?: string;
  [field: string]: unknown;
}

export interface FilterValue {
  title: string;
  /** What chips and values are matched by. */
  level: string;
  doc_count?: number;
  /** A path below `IMG_TAVESCO_URL`. */
  icon?: string;
}

/** With values it opens the filter sheet, without any it is switched on and off by itself. */
export interface FilterChip {
  title: string;
  level: string;
  data?: FilterValue[];
}

export interface SearchResultPage {
  items?: ListingRow[];
  has_next?: Flag;
  search_text?: string;
  /** The filters in force, as they were sent. */
  filters?: (FilterChip | FilterValue)[];
  chips?: FilterChip[];
  /** These chips replace those held. */
  use_chips?: Flag;
  chips_header?: string;
  /** Written by the app: the page that was asked for. */
  page?: number;
}

/** One step from the farm to the door. */
export interface TraceStep {
  title?: string;
  timings?: string;
  is_active?: Flag;
  /** `IMG`, as the next one. */
  active_image?: string;
  inactive_image?: string;
  color?: string;
  bg_color?: string;
}

export interface TraceAnswer extends Answered {
  /** `NEW_BANNER` */
  tracebility_icon?: string;
  heading?: string;
  sub_heading?: string;
  tracebility_data_new?: TraceStep[];
  /** `TRACEABILITY_IMAGE_URL` */
  image?: string;
}

/** What a long press on a card shows. */
export interface ProductPreview extends Answered {
  heading?: string;
  /** `IMG` */
  lab_test_image?: string;
  tracebility_info_list?: TraceStep[];
}

/** One page of a lab report, as a picture. */
export interface ReportPage {
  /** `IMG` */
  image_id?: string;
  /** Width by height. */
  aspect_ratio?: number;
}

export interface ProductMedia {
  /** 1: a picture, 2: a video. */
  type: number;
  /** A path below `IMG_TAVESCO_URL`. */
  link: string;
}

/** The product page: its sections from top to bottom. */
export interface ProductDetails extends Answered {
  prod_name?: string;
  sections_data?: PdpSection[];
}

export type PdpSection =
  | Section<'product_info_section', ProductItem[], { images?: ProductMedia[]; flash_deal_icon?: string }>
  | (Section<'product_details_section', { title?: string; description?: string }[]> & {
      view_more_text?: string;
      view_less_text?: string;
    })
  | Section<
      'tracebility_section',
      { tracebility_data_new?: TraceStep[] },
      {
        /** `NEW_BANNER` */
        tracebility_icon?: string;
        heading?: string;
        sub_heading?: string;
        /** `TRACEABILITY_IMAGE_URL` */
        footer_image?: string;
      }
    >
  | (ProductRowWidget & { section_type: 'product_listing_section' })
  | (Omit<ElementWidget, 'widget_type'> & { section_type: 'widget_section' })
  | Section<
      'lab_report_section',
      ReportPage[],
      { lab_tested_image?: { /** `IMG` */ image_id?: string; aspect_ratio?: number } }
    >
  | (Section<'other_variants_section', ProductItem[]> & { title?: string });

interface Section<Kind extends string, Items, Info = unknown> {
  section_type: Kind;
  data?: { items?: Items; info?: Info };
}

/** The page about produce that was tested: its pictures, one of which carries the products. */
export interface SafeImageRow {
  /** `IMG` */
  image_url?: string;
  /** Width by height. */
  image_aspect_ratio?: number;
  products_list?: Flag;
  /** An `actionIdValue` code. */
  action_id?: number;
  content_id?: number | string;
  category_id?: number;
}

export interface SafeProduct {
  id: number;
  prod_id: number;
  name: string;
  /** `SMALL_IMAGE_URL` */
  image_id?: string;
  pdf_images?: ReportPage[];
}

/** Products that go well with what is in the cart. */
export interface SuggestionAnswer extends Answered {
  title?: string;
  items?: ProductItem[];
  bg_color_1?: string;
  bg_color_2?: string;
}

/** Products that can be subscribed to, below the customer's subscriptions. */
export interface SubscribableProducts {
  prod_list?: ProductItem[];
  next_page?: number;
  has_next?: Flag;
  available_subs_prod_header?: string;
}
