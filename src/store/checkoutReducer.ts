// The road from the cart to a placed order, and to a recharged wallet: what the service answered on the way, also where
// nobody reads it here today.
import type { ApiResponse } from '@/core/api/types';
import type { CouponResponse } from '@/core/records/cart';
import type { Answer } from './RequestWorkers';
import type { HarvestData } from './records';
import { createSlice } from './slice';
import { commonError, type SnackBar } from './toasts';

interface CheckoutState {
  isLoading: boolean;
  snackBar: SnackBar | null;
  snackBarWithIcon: null;
  confirmCheckout: Answer<'FETCH_PLACE_ORDER_REQUEST'> | null;
  /** What became of the cart's coupon. */
  coupon: CouponResponse | null;
  couponList: Answer<'COUPON_LIST_REQUEST'> | null;
  /** The answer to a recharge code. */
  walletCoupon: Answer<'FETCH_COUPON_REQUEST'> | null;
  paymentInitData: Answer<'FETCH_PAYMENT_INITIATE_REQUEST'> | null;
  /** How a recharge ended, for the screen that asked for it. */
  walletRes: Answer<'FETCH_PAYMENT_STATUS_REQUEST'> | null;
  harvestData: ApiResponse<HarvestData> | null;
  amountEnetered: string | number;
  /** The cart is being checked: quantity buttons ignore taps. */
  disbaleClickRecommended: boolean;
}

const initial: CheckoutState = {
  isLoading: false,
  snackBar: null,
  snackBarWithIcon: null,
  confirmCheckout: null,
  coupon: null,
  couponList: null,
  walletCoupon: null,
  paymentInitData: null,
  walletRes: null,
  harvestData: null,
  amountEnetered: '',
  disbaleClickRecommended: false,
};

export const checkoutReducer = createSlice(initial, {
  // Requests
  FETCH_PLACE_ORDER_REQUEST: () => ({ isLoading: true, confirmCheckout: null }),
  FETCH_PLACE_ORDER_SUCCESS: (_, { result }) => ({ isLoading: false, confirmCheckout: result }),
  FETCH_PLACE_ORDER_ERROR: () => ({ isLoading: false, confirmCheckout: null, snackBar: commonError() }),

  FETCH_COUPON_REQUEST: () => ({ walletCoupon: null }),
  FETCH_COUPON_SUCCESS: (_, { result }) => ({ isLoading: false, walletCoupon: result }),
  // The payment screen takes a record with an `error` for a refused code.
  FETCH_COUPON_ERROR: (_, action) => ({ isLoading: false, walletCoupon: action, snackBar: commonError() }),

  // No screen waits for the list.
  COUPON_LIST_REQUEST: () => ({ couponList: null }),
  COUPON_LIST_SUCCESS: (_, { result }) => ({ couponList: result }),
  COUPON_LIST_ERROR: () => ({ couponList: null }),

  FETCH_PAYMENT_INITIATE_REQUEST: () => ({ paymentInitData: null }),
  FETCH_PAYMENT_INITIATE_SUCCESS: (_, { result }) => ({ paymentInitData: result }),
  FETCH_PAYMENT_INITIATE_ERROR: () => ({ paymentInitData: null, snackBar: commonError() }),

  FETCH_PAYMENT_STATUS_REQUEST: () => ({ isLoading: true, walletRes: null }),
  FETCH_PAYMENT_STATUS_SUCCESS: (_, { result }) => ({ isLoading: false, walletRes: result }),
  FETCH_PAYMENT_STATUS_ERROR: () => ({ isLoading: false, walletRes: null, snackBar: commonError() }),

  FETCH_HARVESTING_DATA: () => ({ harvestData: null }),
  FETCH_HARVESTING_SUCCESS: (_, { result }) => ({ harvestData: result }),
  FETCH_HARVESTING_ERROR: () => ({ harvestData: null }),

  // The checked cart
  SET_CART_VALIDATION: (_, { payload }) => ({
    coupon: payload?.data?.coupon_response ?? null,
  }),
  SET_USE_CART_RESP_VALIDATION: (_, { payload }) => ({
    coupon: payload?.cart_response?.coupon_response ?? null,
  }),
  CLEAR_COUPON: () => ({ isLoading: false, coupon: null }),
  DISABLE_STATE_RECOMMENDED: (_, { payload }) => ({ disbaleClickRecommended: payload }),

  // The order and the recharge
  CLEAR_PLACE_ORDER: () => ({
    isLoading: false,
    confirmCheckout: null,
    paymentInitData: null,
    walletRes: null,
  }),
  // The coupon, the lists and the typed amount stay.
  CLEAR_CHECKOUT_REDUCER: () => ({
    isLoading: false,
    snackBar: null,
    confirmCheckout: null,
    walletCoupon: null,
    paymentInitData: null,
    walletRes: null,
  }),
  CLEAR_PAYTM_MONEY: () => ({ isLoading: false, paymentInitData: null }),
  CLEAR_WALLET_COUPON: () => ({ walletCoupon: null }),
  CLEAR_WALLET_RES: () => ({ walletRes: null }),
  CLEAR_HARVESTING_DATA: () => ({ harvestData: null }),
  ENTERED_AMOUNT: (_, { payload }) => ({ amountEnetered: payload }),

  HIDE_SNACK_BAR: () => ({ snackBar: null }),
  HIDE_SNACK_BAR_WITH_ICON: () => ({ snackBarWithIcon: null }),
});
