// Every long list stands behind this one: only what is near the screen is drawn, and pulling it down refreshes.
import type { Ref } from 'react';
import { FlatList, type FlatListProps } from 'react-native';
import { Colors } from '@/core/Colors';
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
  ...rest
}: ListProps<Item>) {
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
      {...rest}
    />
  );
}
