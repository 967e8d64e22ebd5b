import { useEffect } from 'react';
import { ActionCreators, useAppDispatch, useAppSelector } from '@/store';

/** What else the app is fetching doesn't cover what uses this. */
export function useNoProgressBar(): void {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(({ appReducer }) => appReducer.isLoading);
  useEffect(() => {
    if (isLoading) dispatch(ActionCreators.hideProgressBar());
  }, [isLoading, dispatch]);
}
