// Every long list stands behind this one: only what is near the screen is drawn, and pulling it down refreshes.
import { type Ref, useRef } from 'react';
import { FlatList, type FlatListProps, type LayoutChangeEvent } from 'react-native';
import { Colors } from '@/core/look/Colors';
import { focusAboveEnd } from '@/platform/focus';
import { RefreshControl } from '@/platform/RefreshControl';

interface ListProps<Item> extends FlatListProps<Item> {
  ref?: Ref<FlatList<Item>>;
  /** Of every row, gap included. When it is known, the list needn't measure while it is scrolled. */
  rowHeight?: number;
  /** With `rowHeight`: what stands above the first row. */
  headerHeight?: number;
}

export function List<Item>({
  rowHeight,
  headerHeight = 0,
  onRefresh,
  refreshing = false,
  style,
  ...rest
}: ListProps<Item>) {
  const endInSight = useEndInSight(rest.onEndReached);
  return (
    <FlatList
      initialNumToRender={6}
      maxToRenderPerBatch={6}
      windowSize={7}
      showsVerticalScrollIndicator={false}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      getItemLayout={
        rowHeight
          ? (_, index) => ({ index, length: rowHeight, offset: headerHeight + rowHeight * index })
          : undefined
      }
      refreshControl={
        onRefresh ? (
          <RefreshControl
            refreshing={Boolean(refreshing)}
            onRefresh={onRefresh}
            colors={[Colors.frogGreen]}
          />
        ) : undefined
      }
      {...endInSight}
      {...rest}
      style={[!rest.horizontal && focusAboveEnd, style]}
    />
  );
}

/** Rows that don't fill their place can't be scrolled, and only then would some lists tell that they have ended. */
function useEndInSight(onEndReached: FlatListProps<unknown>['onEndReached']) {
  const heights = useRef({ list: 0, content: 0 });
  if (!onEndReached) return undefined;
  const note = (measured: Partial<typeof heights.current>) => {
    const { list, content } = Object.assign(heights.current, measured);
    if (content > 0 && content < list) onEndReached({ distanceFromEnd: 0 });
  };
  return {
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => note({ list: nativeEvent.layout.height }),
    onContentSizeChange: (_width: number, content: number) => note({ content }),
  };
}
