/** Products as the service sends them wherever the app lists some, and the cart that the app keeps of them. */

/** Flags arrive as booleans or as 1 and 0. */
export type Flag = boolean | 0 | 1;

/**
 * One product. Money is in rupees, a picture field holds the file name below the folder of `AppUrls` that its
 * comment names, and everything but the two ids, the name and the price may be missing.
 */
export interface ProductItem {
  /** The key of the product's line in a cart that was filled from listings. */
  id: number;
  /** The catalogue's number: the product page and subscriptions go by it. */
  prod_id: number;
  name: string;
  subcat?: string;

  /** Of one pack. */
  price: number;
  striked_price?: number;
  /** For one `weight_unit`. */
  selling_price?: number;
  weight_unit?: string;
  pack_qt?: string;
  new_pack_qt?: string;
  max_price?: number;
  moq?: number;
  price_label?: string;
  max_quant_limit?: number;
  /** In a priced cart: the number of packs. */
  quantity?: number;

  out_of_stock?: Flag;
  out_of_stock_text?: string;
  is_limited?: Flag;
  limited_stock_text?: string;
  sold_out?: Flag;

  /** `SMALL_IMAGE_URL`, as the next two. */
  small_image_id?: string;
  image_id?: string;
  large_image_id?: string;
  /** `NEW_BANNER` */
  feed_prod_image_id?: string;
  /** `COMBO_IMAGE_URL` */
  spec_image_id?: string;
  /** `PROMO_PROD_URL` */
  sub_prod_image_id?: string;
  /** `IMG`, as the next one. */
  safe_icon?: string;
  fresh_icon?: string;
  offer_text?: string;
  hundred_per_txt?: string;
  /** `NEW_BANNER` */
  hundred_per_icon?: string;
  prod_source?: string;
  quality_attributes?: string;
  product_attributes?: string;

  feed_prod_bg_color?: string;
  text_color?: string;
  add_button_bg_color?: string;
  add_button_color?: string;
  subs_button_bg_color?: string;
  subs_button_color?: string;
  subscribed_bg_color?: string;
  reward_button_bg_color?: string;

  is_flash_deal?: Flag;
  /** The regular product behind a deal. */
  normal_product?: ProductItem;
  /** Seconds since 1970. */
  end_time?: number;
  rank?: number;
  deal_over_heading_new?: string;
  deal_over_text_new?: string;
  qty_exceed_heading_new?: string;
  qty_exceed_text_new?: string;

  /** Reward money that one pack may use. */
  reward_price_diff?: number;
  net_reward_price?: number;
  pay_text?: string;
  with_text?: string;
  percent_off_text?: string;
  unlock_text?: string;
  earn_bonus_btn_text?: string;
  reward_icon?: string;
  reward_color?: string;
  reward_bg_color?: string;

  /** Comes with the later of the two delivery days. */
  is_t2_eligible?: Flag;
  t2_delivery_date?: string;
  t2_delivery_text?: string;

  is_subscriptable?: Flag;
  is_subscribed?: Flag;
  /** Only "paused" is tested. */
  subscription_status?: string;
  subscribed_price?: number;
  subscribed_offer_title?: string;
  subscribed_offer_text?: string;
  should_show_subscribed_offer_text?: Flag;

  is_membership_item?: Flag;
  /** Grams that one pack takes from the day's quota, and that quota. */
  in_gram_value?: number;
  max_avail_quant?: number;
  lumeno_icon?: string;

  is_referral_item?: Flag;
  referral_modal_heading?: string;
  referral_modal_text?: string;
  strike_through_price?: number;

  is_combo?: Flag;
  /** JSON text in listings, a list on the product page. */
  combo_prod_list?: string | ComboPackItem[];
  new_combo_design?: Flag;
  show_add_btn?: Flag;
  unit?: string;
  pc_per_day?: string;
  combo_id?: number;

  show_tracebility?: Flag;
  trace_id?: string | number;
  /** On a video tile. */
  trac_text_new?: string;
  tracebility_text?: string;
  /** The same line on the product page. */
  tracebility?: string;
  tracebility_text_color?: string;
  /** `NEW_BANNER` */
  tracebility_icon?: string;

  video_link?: string;
  video_id?: string;
  is_video?: Flag;
  /** A whole address. */
  preview_video_id?: string;
  /** `NEW_BANNER` */
  preview_thumbnail_img_id?: string;
  /** `NEW_BANNER`: the poster of the whole video, `video_id`. */
  thumbnail_img_id?: string;
  is_pdp_enable?: Flag;
  /** A second product, promoted under the card. */
  sub_prod?: ProductItem;

  /** Written by the app, never sent by the service: the deal widget's icon, and the line's amounts. */
  flashIcon?: string;
  reward_amount?: number;
  total_price?: number;
  reward_price?: number;
}

/** One product inside a combo pack. */
export interface ComboPackItem {
  prod_id?: number;
  /** `prod_name` in listings, `name` on the product page. */
  prod_name?: string;
  name?: string;
  prod_source?: string;
  combo_qt_str?: string;
  pack_qt?: string;
  /** `SMALL_IMAGE_URL` */
  small_image_id?: string;
  actual_price?: number;
  price?: number;
  reward_price_diff?: number;
  net_reward_price?: number;
}

export interface CartLine {
  item: ProductItem;
  /** Packs, at least 1. */
  qty: number;
}

/** The cart that the app keeps. An empty one is an empty record. */
export interface Cart {
  cartItems?: Record<string, CartLine>;
  cartValue?: number;
  cartValueWithReward?: number;
  /** The same over the lines of the first delivery day. */
  cartValueWithRewardT1?: number;
  /** One entry for every deal that was added. */
  flashDealItems?: CartLine[];
  /** Free referral items that the customer took out. */
  referralRemovedItem?: ProductItem[];
}
