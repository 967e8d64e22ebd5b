// The lines of the cart, the savings above them, and all else in the list's footer.
import { useEffect, useMemo, useRef, useState } from 'react';
import { type FlatList, StyleSheet, View } from 'react-native';
import { List } from '@/components/lists/List';
import { GhostLoader } from '@/components/pages/GhostLoader';
import { lineKey } from '@/core/cart';
import { Colors } from '@/core/look/Colors';
import type { ProductItem } from '@/core/records/product';
import { useWatched, type Watched, watched } from '@/core/state/watched';
import { selectCartLines, useAppSelector } from '@/store';
import { RewardComponent } from '../bill';
import { DayTwoItemsStrips } from '../nextDay/DayTwoItemsStrips';
import { ReferralBlock } from '../referral/ReferralBlock';
import type { CartVisit } from '../visit/CartVisit';
import { CartFooter } from './CartFooter';
import { CartRow } from './CartRow';
import { SectionHeader } from './SectionHeader';

/** What stands above the rows once the cart is priced, so that they needn't move. */
const SAVINGS_AND_DAY = 147;

type Line = Pick<ProductItem, 'id' | 'prod_id'>;
/** Where the list stands; nothing before it has moved. */
type Scroll = { scrollValue: number | null };

export function CartBody({ visit }: { visit: CartVisit }) {
  const cart = useWatched(visit.state, ({ apiData }) => apiData);
  const { today, nextDay } = useLines(visit);
  const list = useRef<FlatList<Line>>(null);
  const start = useRef<View>(null);
  const footer = useRef<View>(null);
  const [scroll] = useState(() => watched<Scroll>({ scrollValue: null }));

  const isRemovingNextDay = useWatched(visit.state, ({ wish }) => wish.clearT2Cart === true);
  useEffect(() => {
    if (isRemovingNextDay) list.current?.scrollToOffset({ offset: 0 });
  }, [isRemovingNextDay]);

  /** Brings up the next-day part, with which the footer begins. In a browser the list doesn't learn that rows have moved. */
  const scrollListToTop = () => {
    if (today.length === 0) list.current?.scrollToOffset({ offset: 0 });
    else {
      start.current?.measureInWindow((_, from) => {
        footer.current?.measureInWindow((__, to) => list.current?.scrollToOffset({ offset: to - from }));
      });
    }
  };

  return (
    <>
      {cart && nextDay.length > 0 && cart.t2_cart.active_items_delivery_text ? (
        <DayTwoItemsStrips data={cart} scrollListToTop={scrollListToTop} />
      ) : null}
      <Savings visit={visit} scroll={scroll} />
      <List
        ref={list}
        // "VIEW" leads below the last row, and finds the place only when all are drawn.
        windowSize={41}
        data={today}
        keyExtractor={lineKey}
        renderItem={({ item }) => <CartRow visit={visit} item={item} />}
        ItemSeparatorComponent={Separator}
        ListHeaderComponent={
          <View ref={start}>
            <ReferralBlock visit={visit} />
            {today.length > 0 &&
              (cart ? (
                <SectionHeader part={cart.t1_cart} />
              ) : (
                <GhostLoader height={SAVINGS_AND_DAY} style={styles.ghost} />
              ))}
          </View>
        }
        ListFooterComponent={
          <View ref={footer}>
            <CartFooter visit={visit} nextDayLines={nextDay} isEmpty={today.length + nextDay.length === 0} />
          </View>
        }
        onScroll={({ nativeEvent }) => scroll.set({ scrollValue: nativeEvent.contentOffset.y })}
        scrollEventThrottle={100}
        contentContainerStyle={styles.content}
        style={styles.list}
      />
    </>
  );
}

/** Apart, since it follows every step of a scroll. */
function Savings({ visit, scroll }: { visit: CartVisit; scroll: Watched<Scroll> }) {
  const texts = useWatched(visit.state, ({ apiData }) => apiData?.total_saving_order_texts);
  const scrollValue = useWatched(scroll, (state) => state.scrollValue);
  if (!texts || Object.keys(texts).length === 0) return null;
  return (
    <View style={styles.savings}>
      <RewardComponent data={texts} showList={scrollValue === null} scrollValue={scrollValue} />
    </View>
  );
}

/** As they were priced, and until then as the customer has left them. */
function useLines(visit: CartVisit): { today: readonly Line[]; nextDay: readonly Line[] } {
  const cart = useWatched(visit.state, ({ apiData }) => apiData);
  const lines = useAppSelector(selectCartLines);
  return useMemo(() => {
    if (cart) return { today: cart.t1_cart.active_items, nextDay: cart.t2_cart.active_items };
    const items = Object.values(lines).map(({ item }) => item);
    const isLater = (item: ProductItem) => Boolean((item.normal_product ?? item).is_t2_eligible);
    return { today: items.filter((item) => !isLater(item)), nextDay: items.filter(isLater) };
  }, [cart, lines]);
}

const Separator = () => <View style={styles.separator} />;

const styles = StyleSheet.create({
  savings: { backgroundColor: Colors.white },
  list: { flex: 1, backgroundColor: Colors.whiteSix },
  // The last block ends above the button.
  content: { paddingBottom: 110 },
  ghost: { margin: 8 },
  separator: { height: 1, marginLeft: 88, backgroundColor: Colors.whiteSeven },
});
