// Videos side by side. The one in the middle plays, and where the feed asks for it, the next one follows by itself.
import { useEffect, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, type ScrollView, StyleSheet } from 'react-native';
import { CardButton, TouchableCard } from '@/components/buttons/Touchable';
import { VideoWrapper } from '@/components/media/VideoWrapper';
import { NEW_BANNER } from '@/core/config/AppUrls';
import { screenWidth } from '@/core/look/sizes';
import type { ElementWidget } from '@/core/records/feed';
import { SnappingRow } from '@/platform/SnappingRow';
import { useAppStore } from '@/store';
import { Dots } from '../banners/Dots';
import { elementClick } from '../frame/taps';
import type { WidgetProps } from '../host';
import { useIsInSight } from '../useIsInSight';
import { INSET_WIDTH, mediaHeight } from './heights';
import { useRowRests } from './useRowRests';
import { useSound } from './useSound';

export function VideoCarousel(props: WidgetProps<ElementWidget>) {
  const { widget } = props;
  const slides = widget.data?.items ?? [];
  // It is -1 when there are no slides, which the early return below relies on.
  const last = slides.length - 1;
  const store = useAppStore();
  const row = useRef<ScrollView>(null);
  const isVisible = useRowRests(props);
  const isInSight = useIsInSight(props);
  const [isMuted, flipSound] = useSound(widget);
  // Follows the row: only onScroll changes it, whether a finger or the effect below has moved the
  // row.
  const [current, setCurrent] = useState(0);
  const [isHeld, setHeld] = useState(false);
  // Set when a slide's video ends or fails, and cleared once the row has come to another slide.
  const [hasEnded, setEnded] = useState(false);

  // An end under a finger counts when the finger lets go.
  const movesOn = Boolean(widget.is_carousal_auto) && hasEnded && !isHeld && current < last;
  // Only starts the scrolling. From slide 1 on a screen 360 wide it goes to x = 720, and onScroll
  // then makes slide 2 the current one. The last slide never moves on, as current < last fails
  // there.
  useEffect(() => {
    if (movesOn) row.current?.scrollTo({ x: (current + 1) * screenWidth, animated: true });
  }, [movesOn, current]);

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const place = nativeEvent.contentOffset.x / screenWidth;
    // A slide counts as reached within a hundredth of the screen's width. At 360 wide, x = 722
    // gives 2.006 and is slide 2, while x = 724 gives 2.011 and is still on its way.
    const nearest = Math.round(place);
    // On its way from one slide to another the row shows neither.
    if (nearest === current || Math.abs(place - nearest) > 0.01) return;
    setCurrent(nearest);
    // Has to go along with the new position. If the old end stayed set, the effect would run for
    // the new slide and scroll past it at once.
    setEnded(false);
  }

  // Stands after the hooks, which must run at every render, even without slides.
  if (last < 0) return null;
  // Each slide is a whole screen wide though its video is narrower, so the stops lie at multiples
  // of screenWidth, as the effect and onScroll assume. Without is_carousal_auto every video
  // repeats; with it only the last does, having no next one to give way to.
  return (
    <>
      <SnappingRow ref={row} step={screenWidth} stops={slides.length} onHold={setHeld} onScroll={onScroll}>
        {slides.map((slide, position) => (
          <TouchableCard
            key={position}
            onPress={() => elementClick(store, props, slide, { rank: position })}
            // Holds the row, and is no tap.
            onLongPress={() => setHeld(true)}
            style={styles.slide}
          >
            <CardButton accessibilityLabel={slide.name} style={StyleSheet.absoluteFill} />
            <VideoWrapper
              videoUri={slide.media}
              imgUrl={NEW_BANNER + slide.image}
              repeat={!widget.is_carousal_auto || position === last}
              isVisible={isVisible && position === current}
              isInFocus={isInSight}
              showUnmuteBtn={Boolean(widget.show_sound_control)}
              ismuted={isMuted}
              btnPressed={flipSound}
              showVideotimeline={Boolean(widget.show_video_timeline)}
              i={position}
              currentIndex={current}
              onEnd={() => setEnded(true)}
              onError={() => setEnded(true)}
              style={[styles.video, { height: mediaHeight(widget, INSET_WIDTH) }]}
            />
          </TouchableCard>
        ))}
      </SnappingRow>
      {last > 0 && <Dots count={slides.length} active={current} isLight style={styles.dots} />}
    </>
  );
}

const styles = StyleSheet.create({
  slide: { width: screenWidth, alignItems: 'center' },
  video: { width: INSET_WIDTH, borderRadius: 16, overflow: 'hidden' },
  dots: { backgroundColor: '#1a1a1a9c' },
});
