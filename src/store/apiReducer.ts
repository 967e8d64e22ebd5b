/*
 * Holds the latest app version answer and two independent messages, one of them with an icon. The
 * app slice handles the same message actions for its own fields.
 */
import type { Answer } from './RequestWorkers';
import { createSlice } from './slice';
import type { SnackBar, SnackBarWithIcon } from './toasts';

interface ApiState {
  snackBar: SnackBar | null;
  snackBarWithIcon: SnackBarWithIcon | null;
  appUpdate: Answer<'APP_VERSION_REQUEST'> | null;
}

const initial: ApiState = {
  snackBar: null,
  snackBarWithIcon: null,
  appUpdate: null,
};

export const apiReducer = createSlice(initial, {
  APP_VERSION_REQUEST: () => ({ appUpdate: null }),
  // A refusal arrives here too, so a record alone doesn't mean success.
  APP_VERSION_SUCCESS: (_, { result }) => ({ appUpdate: result }),
  APP_VERSION_ERROR: () => ({ appUpdate: null }),

  SHOW_SNACK_BAR: (_, { payload }) => ({ snackBar: payload }),
  HIDE_SNACK_BAR: () => ({ snackBar: null }),
  SHOW_SNACK_BAR_WITH_ICON: (_, { payload }) => ({ snackBarWithIcon: payload }),
  HIDE_SNACK_BAR_WITH_ICON: () => ({ snackBarWithIcon: null }),
});
