// Portrait videos of products, each to be bought right under it. They play one at a time, without sound.
import { useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';
import { NEW_BANNER } from '@/core/config/AppUrls';
import { VIDEO_WGT_WIDTH } from '@/core/look/sizes';
import type { ProductVideoWidget } from '@/core/records/feed';
import { Popup, useTraceability } from '@/features/product/traceability';
import { Picture } from '@/platform/Picture';
import { useAppSelector, useAppStore } from '@/store';
import type { WidgetProps } from '../host';
import { useCartButtons } from '../products/useCartButtons';
import { useIsInSight } from '../useIsInSight';
import { heightOf, INSET_WIDTH } from './heights';
import { openFilm } from './openFilm';
import { Strip } from './Strip';
import { afterEnd, afterRest, FIRST_TURN } from './turns';
import { useRowRests } from './useRowRests';
import { VideoTile } from './VideoTile';

export function VideoWgt(props: WidgetProps<ProductVideoWidget>) {
  const { widget } = props;
  // A record without data counts as one without items, so the code below needs no further checks
  // for it.
  const { items = [], info = {} } = widget.data ?? {};
  const store = useAppStore();
  // Offline no tile gets isVisible, so none of the films plays.
  const isOnline = useAppSelector(({ localReducer }) => localReducer.isInternetRechable);
  const isVisible = useRowRests(props);
  const isInSight = useIsInSight(props);
  const buttons = useCartButtons(props);
  // The tiles get the click, and everything else belongs to the one Popup that they share.
  const { traceablityClick, ...popup } = useTraceability();
  const [turn, setTurn] = useState(FIRST_TURN);
  // With none in sight, the one that plays goes on.
  const onRest = useCallback((seen: number[]) => setTurn(({ current }) => afterRest(seen, current)), []);

  // Without products a banner image stands in, or nothing. Its height comes from heightOf, as does
  // the place MediaWidget reserves: with no aspect ratio given it is half the width, 164 on a
  // screen 360 wide.
  if (items.length === 0) {
    if (!info.video_banner_image_id) return null;
    const style = [styles.picture, { height: heightOf(widget) }];
    return <Picture source={NEW_BANNER + info.video_banner_image_id} style={style} />;
  }

  // The turn goes round: after the last of 4 tiles, (3 + 1) % 4 = 0 gives it back to the first.
  // The empty list has already returned above, so the remainder is never taken by zero. Popup
  // stands outside Strip, so it doesn't scroll with the tiles.
  return (
    <>
      <Strip
        items={items}
        cardWidth={VIDEO_WGT_WIDTH}
        restMs={500}
        onRest={onRest}
        renderItem={(item, position) => (
          <VideoTile
            item={item}
            info={info}
            isVisible={isVisible && isOnline && position === turn.current}
            isInFocus={isInSight}
            onEnd={() => setTurn((now) => afterEnd(now, (position + 1) % items.length))}
            vdoPressed={(film) => openFilm(store, widget, film)}
            traceablityClick={traceablityClick}
            {...buttons}
          />
        )}
      />
      <Popup {...popup} />
    </>
  );
}

/**
 * Centring a picture of INSET_WIDTH leaves 16 free on each side of the screen.
 */
const styles = StyleSheet.create({
  picture: { alignSelf: 'center', width: INSET_WIDTH, borderRadius: 16 },
});
