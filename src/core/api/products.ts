// Products: by category and banner, found by search, and one by one.
import type {
  BannerPage,
  FilterChip,
  FilterValue,
  ProductDetails,
  ProductPage,
  ProductPreview,
  SafeImageRow,
  SafeProduct,
  SearchResultPage,
  SuggestedSearch,
  TraceAnswer,
} from '../records/browse';
import type { Flag } from '../records/product';
import { ApiEndpoints } from './ApiEndpoints';
import { ask, get, given, post } from './call';
import type { Caller, Id, Point, Token } from './types';

export const fetchProducts = ({
  data: { accessToken, page, cat_id, sub_cat_id },
  latitude = 0,
  longitude = 0,
}: Point & { data: Caller & { page?: number; cat_id?: Id; sub_cat_id?: Id } }) =>
  get<ProductPage>(ApiEndpoints.fetchProductsEndPoint, accessToken, {
    ...given({ page, cat_id, sub_cat_id }),
    latitude,
    longitude,
  });

export const fetchBannerClick = ({
  accessToken,
  page = 1,
  bannerId,
  cat_id,
  sub_cat_id,
  is_subscription,
  latitude = 0,
  longitude = 0,
}: Caller & Point & { page?: number; bannerId?: Id; cat_id?: Id; sub_cat_id?: Id; is_subscription?: Flag }) =>
  get<BannerPage>(ApiEndpoints.bannerClickEndPoint, accessToken, {
    page,
    ...given({ banner_id: bannerId, cat_id, sub_cat_id, is_subscription }),
    latitude,
    longitude,
  });

export const fetchHundredPercentSafeProduct = (token: Token, pricing_zone_id: Id) =>
  get<{ data: SafeProduct[] }>(ApiEndpoints.hundredPercentSafeProductApi, token, { pricing_zone_id });

export const fetchHundredPercentSafeImg = (token: Token, pricing_zone_id: Id) =>
  get<{ data: { Imagedata: SafeImageRow[] } }>(ApiEndpoints.hundredPercentSafeImgApi, token, {
    pricing_zone_id,
  });

// Search

interface SuggestBody extends Point {
  search_text: string;
  slotId?: Id | null;
}

export const fetchAutoSuggestProducts = ({ accessToken, body }: Caller & { body: SuggestBody }) =>
  ask<{ data: SuggestedSearch[] }>(ApiEndpoints.fetchAutoSuggestProductsEndpoint, accessToken, body);

export const fetchSearchedProducts = ({
  accessToken,
  body,
}: Caller & {
  body: SuggestBody & { auto_suggest: boolean; filters?: (FilterChip | FilterValue)[]; page: number };
}) => ask<{ data: SearchResultPage }>(ApiEndpoints.fetchSearchedProductsEndpoint, accessToken, body);

/** Notes a product that was put into the cart from the results. */
export const recentSearchHistory = ({
  accessToken,
  body,
}: Caller & { body: { prod_list: { prod_id: Id; name: string }[] } }) =>
  post(ApiEndpoints.recentSearchCategories, accessToken, body);

export const recentSearchPost = ({
  accessToken,
  body,
}: Caller & { body: { product_list: { prod_id: Id; name: string; small_image_id?: string }[] } }) =>
  post(ApiEndpoints.recentSearchPostEP, accessToken, body);

/** What the customer would like to find here. */
export const saveSuggestUs = ({ accessToken, message }: Caller & { message: string }) =>
  post(ApiEndpoints.suggestUsApi, accessToken, { message });

// One product

export const fetchProductDetails = ({
  accessToken,
  prod_id,
  item_type,
}: Caller & { prod_id: Id; item_type: Id }) =>
  get<ProductDetails>(ApiEndpoints.productDetailsEP, accessToken, { prod_id, item_type });

export const longPressApiCall = ({
  accessToken,
  prod_id,
  trace_id,
}: Caller & { prod_id: Id; trace_id?: Id | null }) =>
  get<ProductPreview>(ApiEndpoints.longPressEP, accessToken, { prod_id, trace_id });

/** The steps from the farm to the door. */
export const fetchDeliveryStatus = (token: Token, trace_id: Id) =>
  get<TraceAnswer>(ApiEndpoints.deliveryStatusListingApi, token, { version_id: 1, trace_id });

export const harvestingApiCall = ({
  accessToken,
  harvestDataIds,
}: Caller & { harvestDataIds: { prod_ids: Id[] } }) =>
  ask(ApiEndpoints.harvestingEP, accessToken, harvestDataIds);
