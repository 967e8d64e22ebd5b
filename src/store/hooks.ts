import { useDispatch, useSelector, useStore } from 'react-redux';
import type { RootState, Store } from './rootReducer';

export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppDispatch = useDispatch.withTypes<Store['dispatch']>();
/** For handlers, which read the state when they are tapped; what is drawn comes from `useAppSelector`. */
export const useAppStore = useStore.withTypes<Store>();
