import { shallowEqual } from 'react-redux';
import { type RootState, useAppSelector } from '@/store';

type Holders = RootState['appReducer' | 'checkoutReducer' | 'orderReducer' | 'apiReducer'];

/**
 * What the four slices that can hold a message hold now, in the order in which they count. A new list means that
 * one of them has changed, and the toast starts again.
 */
export function useHeld<Kind extends 'snackBar' | 'snackBarWithIcon'>(kind: Kind): Holders[Kind][] {
  return useAppSelector(
    ({ appReducer, checkoutReducer, orderReducer, apiReducer }) =>
      [appReducer, checkoutReducer, orderReducer, apiReducer].map((slice) => slice[kind]),
    shallowEqual,
  );
}
