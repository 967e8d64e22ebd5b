import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { RewardDetailModal } from '@/features/product/popups';
import { ActionCreators, useAppStore } from '@/store';

/** What the cards of a screen explain when they are tapped: open until the customer goes elsewhere. */
export function CardPopups() {
  const { dispatch } = useAppStore();
  useFocusEffect(
    useCallback(() => {
      const close = () => {
        dispatch(ActionCreators.setRewardItemData(null));
        dispatch(ActionCreators.setSelectedItemDAT(null));
      };
      close();
      return close;
    }, [dispatch]),
  );
  return <RewardDetailModal />;
}
