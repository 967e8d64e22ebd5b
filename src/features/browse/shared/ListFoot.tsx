import { View } from 'react-native';
import { ListEnd } from '@/components/lists/ListEnd';
import { useAfterPaint } from '@/components/pages/useAfterPaint';
import type { Page, Pages } from '@/core/state/pages';
import { CART_BTN_H, canOrder } from '@/features/cart';
import { useAppSelector } from '@/store';

/** For the way to the cart with a coupon's line on top, and a little air. */
export const STRIP_ROOM = CART_BTN_H + 40;

/** Ends a list that the way to the cart may lie over. */
export function ListFoot({ pages }: { pages: Pick<Pages<Page>, 'state' | 'more'> }) {
  const isCovered = useAfterPaint(useAppSelector(canOrder));
  return (
    <View style={{ paddingBottom: isCovered ? STRIP_ROOM : 20 }}>
      <ListEnd pages={pages} />
    </View>
  );
}
