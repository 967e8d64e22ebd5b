import { combineReducers, type Store as ReduxStore } from 'redux';
import { apiReducer } from './apiReducer';
import { type AppState, appReducer } from './appReducer';
import { checkoutReducer } from './checkoutReducer';
import { feedReducer } from './feedReducer';
import { localReducer } from './localReducer';
import { orderReducer } from './orderReducer';
import { afterSession } from './sessionEnd';
import type { StoreAction } from './slice';

const slices = combineReducers({
  checkoutReducer,
  appReducer,
  orderReducer,
  localReducer,
  apiReducer,
  feedReducer,
});

export type RootState = ReturnType<typeof slices>;

/** Sent by the persistence: the slice as an earlier run, or another tab, has left it. */
interface Restored {
  type: 'RESTORED';
  appReducer: AppState;
}

export type Store = ReduxStore<RootState, StoreAction | Restored>;

export function rootReducer(state: RootState | undefined, action: StoreAction | Restored): RootState {
  if (action.type === 'RESTORED') return { ...state!, appReducer: action.appReducer };
  return (state && afterSession(state, action)) ?? slices(state, action);
}
