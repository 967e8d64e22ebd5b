// Narrow cards, each with a product's video or its picture. The videos play one at a time, without sound.
import { useCallback, useState } from 'react';
import { navigate } from '@/core/navigation';
import type { ProductStripWidget } from '@/core/records/feed';
import { SeeMoreCard } from '../frame/SeeMoreCard';
import type { WidgetProps } from '../host';
import { openProduct } from '../products/openProduct';
import { useCartButtons } from '../products/useCartButtons';
import { useIsInSight } from '../useIsInSight';
import { CARD_HEIGHT, CARD_WIDTH } from './heights';
import { Strip } from './Strip';
import { afterEnd, afterRest, FIRST_TURN } from './turns';
import { useRowRests } from './useRowRests';
import { VideoImageItem } from './VideoImageItem';

export function VideoImageWgt(props: WidgetProps<ProductStripWidget>) {
  const { widget } = props;
  const isVisible = useRowRests(props);
  const isInSight = useIsInSight(props);
  // Spread into each card below, where they serve as addProduct and removeProduct.
  const buttons = useCartButtons(props);
  const [turn, setTurn] = useState(FIRST_TURN);
  // Strip needs the same function at every render, hence the empty dependencies; setTurn never
  // changes. VideoWgt hands on its current position where this hands on 0.
  const onRest = useCallback((seen: number[]) => setTurn(afterRest(seen, 0)), []);

  // A card plays only if it has the turn, the row rests and the widget is in sight. An ended film
  // proposes the next position without wrapping: the last of 5 cards proposes 5, where VideoWgt
  // would propose 0. The updater form works on the newest turn, not the one of the render in which
  // the film started.
  return (
    <Strip
      items={widget.data?.items ?? []}
      cardWidth={CARD_WIDTH}
      restMs={1000}
      onRest={onRest}
      renderItem={(item, position) => (
        <VideoImageItem
          item={item}
          isVisible={isVisible && position === turn.current}
          isInFocus={isInSight}
          getNextVideo={() => setTurn((now) => afterEnd(now, position + 1))}
          onPress={openProduct}
          onVideoPress={(selectedItem) => navigate('VideoInfromation', { items: widget, selectedItem })}
          {...buttons}
        />
      )}
      after={Boolean(widget.show_see_more) && <SeeMoreCard {...props} text="See More" height={CARD_HEIGHT} />}
    />
  );
}
