import type { Answer } from './RequestWorkers';
import { createSlice } from './slice';
import type { SnackBar, SnackBarWithIcon } from './toasts';

export interface ApiState {
  isLoading: boolean;
  snackBar: SnackBar | null;
  snackBarWithIcon: SnackBarWithIcon | null;
  bannerClickData: Answer<'FETCH_BANNER_CLICK_REQUEST'> | null;
  appUpdate: Answer<'APP_VERSION_REQUEST'> | null;
}

const initial: ApiState = {
  isLoading: false,
  snackBar: null,
  snackBarWithIcon: null,
  bannerClickData: null,
  appUpdate: null,
};

export const apiReducer = createSlice(initial, {
  FETCH_BANNER_CLICK_REQUEST: () => ({ isLoading: true, bannerClickData: null }),
  FETCH_BANNER_CLICK_SUCCESS: (_, { result }) => ({ isLoading: false, bannerClickData: result }),
  FETCH_BANNER_CLICK_ERROR: () => ({ isLoading: false, bannerClickData: null }),
  CLEAR_BANNER_CLICK_DATA: () => ({ bannerClickData: null }),

  APP_VERSION_REQUEST: () => ({ appUpdate: null }),
  APP_VERSION_SUCCESS: (_, { result }) => ({ appUpdate: result }),
  APP_VERSION_ERROR: () => ({ appUpdate: null }),

  SHOW_SNACK_BAR: (_, { payload }) => ({ snackBar: payload }),
  HIDE_SNACK_BAR: () => ({ snackBar: null }),
  SHOW_SNACK_BAR_WITH_ICON: (_, { payload }) => ({ snackBarWithIcon: payload }),
  HIDE_SNACK_BAR_WITH_ICON: () => ({ snackBarWithIcon: null }),
});
