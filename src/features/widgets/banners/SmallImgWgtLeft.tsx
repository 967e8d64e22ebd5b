// Pictures in a row that begins at the left. It steps on by itself until its last picture, and goes on from wherever
// the customer leaves it.
import { useEffect, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, type ScrollView, StyleSheet } from 'react-native';
import { NEW_BANNER } from '@/core/config/AppUrls';
import type { ElementWidget } from '@/core/records/feed';
import { wantsLessMotion } from '@/platform/lessMotion';
import { SnappingRow } from '@/platform/SnappingRow';
import { useAppStore } from '@/store';
import { elementClick } from '../frame/taps';
import { WidgetPanel } from '../frame/WidgetPanel';
import type { WidgetProps } from '../host';
import { useIsInSight } from '../useIsInSight';
import { Banner } from './Banner';
import { firstWhole, GAP, INDENT, STEP, TILE_WIDTH } from './leftRow';
import { contentRatio, useAutoScroll, wholeNumber } from './settings';

/**
 * How long the row has to lie still, in milliseconds, before the picture at its left counts as the
 * current one.
 */
const SEEN_MS = 500;

export function SmallImgWgtLeft(props: WidgetProps<ElementWidget>) {
  const { widget } = props;
  const items = widget.data?.items ?? [];
  const count = items.length;
  const store = useAppStore();
  const interval = useAutoScroll(widget);
  const isInSight = useIsInSight(props);
  const row = useRef<ScrollView>(null);
  // Position of the picture at the left, from 0. The timer below moves it on with each step, and
  // `onScroll` corrects it after the customer has moved the row.
  const [current, setCurrent] = useState(0);
  const [isHeld, setHeld] = useState(false);

  // Of three pictures, 0 and 1 may step on and 2 may not, so the row ends there instead of
  // starting over. An empty list never steps: 0 is not below -1.
  const mayStep = isInSight && !isHeld && current < count - 1;
  // One timer makes one step. Changing `current` runs the effect again and so starts the next
  // wait; a touch or leaving the sight clears the pending one, and afterwards the full interval
  // begins anew.
  useEffect(() => {
    if (!interval || !mayStep || wantsLessMotion()) return;
    const timer = setTimeout(() => {
      row.current?.scrollTo({ x: (current + 1) * STEP, animated: true });
      setCurrent(current + 1);
    }, interval);
    return () => clearTimeout(timer);
  }, [interval, mayStep, current]);

  // Kept in a ref, because the timer has to outlast renders and setting it should cause none.
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(rest.current), []);
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // Every scroll event puts the change off again, so positions passed on the way don't count.
    // Where `firstWhole` finds no picture, the old position stays.
    const seen = firstWhole(nativeEvent.contentOffset.x, count);
    clearTimeout(rest.current);
    if (seen !== undefined) rest.current = setTimeout(setCurrent, SEEN_MS, seen);
  };

  // A tap reports the place of the picture at the left and not its own: before any movement, the
  // second picture gives rank 1 as well.
  const pictures = items.map((element, position) => (
    <Banner
      key={position}
      source={NEW_BANNER + element.image}
      name={element.name}
      width={TILE_WIDTH}
      aspectRatio={contentRatio(widget, TILE_WIDTH)}
      radius={12}
      fit="contain"
      onPress={() => elementClick(store, props, element, { rank: current + 1 })}
      // Holds the row, and is no tap.
      onLongPress={() => {}}
    />
  ));
  // A single picture needs no row, and without a row the timer has nothing to move.
  return (
    <WidgetPanel {...props} style={{ marginBottom: wholeNumber(widget.bottom_padding) }}>
      {count < 2 ? (
        pictures
      ) : (
        <SnappingRow
          ref={row}
          step={STEP}
          stops={count}
          onHold={setHeld}
          onScroll={onScroll}
          contentContainerStyle={styles.row}
        >
          {pictures}
        </SnappingRow>
      )}
    </WidgetPanel>
  );
}

const styles = StyleSheet.create({ row: { gap: GAP, paddingLeft: INDENT, paddingRight: GAP } });
