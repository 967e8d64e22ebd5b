import { View } from 'react-native';
import { canOrder } from '@/cart';
import { ListEnd } from '@/components/ListEnd';
import { useAfterPaint } from '@/components/useAfterPaint';
import type { Page, Pages } from '@/core/pages';
import { useAppSelector } from '@/store';
import { STRIP_ROOM } from './stripRoom';

/** Ends a list that the way to the cart may lie over. */
export function ListFoot({ pages }: { pages: Pick<Pages<Page>, 'state' | 'more'> }) {
  const isCovered = useAfterPaint(useAppSelector(canOrder));
  return (
    <View style={{ paddingBottom: isCovered ? STRIP_ROOM : 20 }}>
      <ListEnd pages={pages} />
    </View>
  );
}
