// The open product page.

import type { ProductDetails, ProductMedia } from '@/core/records/browse';
import type { ProductItem } from '@/core/records/product';
import type { PdpAddError } from './records';
import { createSlice } from './slice';

export interface ProductDetailState {
  pdpData: ProductDetails | null;
  imageGalleryItems: ProductMedia[];
  /** The product whose delivery day is explained. */
  t2PdpItem: ProductItem | null;
  addError: PdpAddError | null;
  /** The timer that will take `addError` away. */
  addErrorIntervalId: ReturnType<typeof setTimeout> | null;
}

const initial: ProductDetailState = {
  pdpData: null,
  imageGalleryItems: [],
  t2PdpItem: null,
  addError: null,
  addErrorIntervalId: null,
};

export const productDetailReducer = createSlice(initial, {
  SET_PDP_API_DATA: (_, { payload }) => ({ pdpData: payload }),
  SET_IMAGE_GALLERY_ITEM: (_, { payload }) => ({ imageGalleryItems: payload }),
  SET_T2_PDP_ITEM: (_, { payload }) => ({ t2PdpItem: payload }),
  SET_PDP_ADD_ERROR: (_, { payload }) => ({ addError: payload }),
  ADD_ERROR_INTERVAL_ID: (_, { payload }) => ({ addErrorIntervalId: payload }),
});
