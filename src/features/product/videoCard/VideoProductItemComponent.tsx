// The product under a film. A tap on it leads nowhere: the film stays.
import { useFocusEffect } from '@react-navigation/native';
import { memo, useCallback } from 'react';
import { StyleSheet } from 'react-native';
import { Colors } from '@/core/look/Colors';
import type { ProductItem } from '@/core/records/product';
import { useAppStore } from '@/store';
import { CardLayout } from '../cards/CardLayout';
import { CartControl } from '../cards/CartControl';
import { Origin, UnitPrice } from '../cards/Lines';
import { Prices } from '../cards/Prices';
import { PromoBanner } from '../cards/PromoBanner';
import { RewardPill } from '../cards/RewardPill';
import { SubscribeChip } from '../cards/SubscribeChip';
import { Thumbnail } from '../cards/Thumbnail';
import { closeBubble, showWay, subscribe } from '../cards/taps';
import { Popup, useTraceability } from '../traceability';
import type { CartTaps } from '../useCartTaps';

/**
 * Both cart handlers are required and should keep their identity, as those from `useCartTaps` do.
 */
interface VideoProductItemProps extends CartTaps {
  item: ProductItem;
}

/**
 * `memo` compares props one by one, so a new `item` object or a new handler draws the card again,
 * even if nothing in it differs.
 */
export const VideoProductItemComponent = memo(function VideoProductItemComponent(
  props: VideoProductItemProps,
) {
  // What remains is the pair of cart handlers, handed on to the card's own control and to the
  // banner of `sub_prod`.
  const { item, ...taps } = props;
  const store = useAppStore();
  const { traceablityClick, ...origin } = useTraceability();
  // Taken out by itself because `origin` is a new object at each drawing, while this function
  // stays the same.
  const { hideTracePopup } = origin;
  // The effect does nothing on focus; it returns `hideTracePopup` as its cleanup, which runs when
  // the screen loses focus or the card goes away. That closes the sheet and drops a pending
  // answer, which could otherwise open it later. With a function that changed at each drawing, the
  // cleanup would run right after opening and close the sheet again.
  useFocusEffect(useCallback(() => hideTracePopup, [hideTracePopup]));

  // Dims the card, disables the reward pill and the subscribe chip, and takes the cart control
  // away altogether.
  const isOOS = Boolean(item.out_of_stock);
  // Beside a film this can be the film's whole address, which tells no story.
  const hasStory = /^[\w-]+$/.test(item.video_id ?? '');
  // `hasStory` needs at least one character, and only letters, digits, underscores and hyphens:
  // `a-1_b` passes, `films/a.mp4` fails on its slash and dot, and a missing id fails as an empty
  // string.
  return (
    <>
      <CardLayout
        name={item.name.trim()}
        opens={false}
        onPress={() => closeBubble(store)}
        isDimmed={isOOS}
        thumbnail={
          <Thumbnail
            item={item}
            size={60}
            hasStory={hasStory}
            hasPill={Boolean(item.is_t2_eligible || item.is_limited)}
          />
        }
        lines={
          <>
            <Origin item={item} isTraced onPress={() => showWay(item, traceablityClick)} />
            <UnitPrice item={item} withStruckPrice />
          </>
        }
        prices={
          <>
            <Prices item={item} />
            <RewardPill item={item} disabled={isOOS} />
          </>
        }
        controls={
          <>
            <SubscribeChip item={item} disabled={isOOS} onPress={() => subscribe(store, item)} />
            {!isOOS && <CartControl item={item} {...taps} />}
          </>
        }
        style={styles.card}
      />
      {item.sub_prod && <PromoBanner item={item.sub_prod} {...taps} />}
      <Popup {...origin} />
    </>
  );
});

const styles = StyleSheet.create({
  card: {
    padding: 12,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: Colors.whiteSeven,
    backgroundColor: Colors.white,
  },
});
