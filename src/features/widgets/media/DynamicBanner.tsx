// One picture, video or animation, whichever the feed chooses.
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardButton, TouchableCard } from '@/components/buttons/Touchable';
import { VideoWrapper } from '@/components/media/VideoWrapper';
import { MEDIA_TYPE } from '@/core/config/AppConstants';
import { NEW_BANNER } from '@/core/config/AppUrls';
import { LOTTIE_BASE_URL } from '@/core/config/LaterUrls';
import { fetchAnimation } from '@/core/look/animations';
import { Colors } from '@/core/look/Colors';
import { screenWidth } from '@/core/look/sizes';
import type { ElementWidget, WidgetElement } from '@/core/records/feed';
import { Gradient } from '@/platform/Gradient';
import { Lottie, type LottieProps } from '@/platform/Lottie';
import { Picture } from '@/platform/Picture';
import { useAppStore } from '@/store';
import { elementClick } from '../frame/taps';
import type { WidgetProps } from '../host';
import { useIsInSight } from '../useIsInSight';
import { INSET_WIDTH, mediaHeight } from './heights';
import { useRowRests } from './useRowRests';
import { useSound } from './useSound';

/**
 * Only the first item of the feed's list is drawn, and an empty list draws nothing. The store hook
 * stands before that early return, because React needs the same hooks in the same order at every
 * render.
 */
export function DynamicBanner(props: WidgetProps<ElementWidget>) {
  const { widget } = props;
  const [element] = widget.data?.items ?? [];
  const store = useAppStore();
  if (!element) return null;

  // Width and kind must be paired as in heightOf, which reserves the place for this banner. On a
  // screen 360 wide, an inset banner with content_width 2 and content_height 1 is 328 wide and 164
  // high.
  const isInset = widget.widget_type === 'dynamic_banner_wd';
  const width = isInset ? INSET_WIDTH : screenWidth;
  const size = { width, height: mediaHeight(widget, width) };
  // The key is the medium's own name, so a new medium from the feed mounts a fresh Medium and no
  // animation of the old one lingers in its state.
  return (
    <TouchableCard onPress={() => elementClick(store, props, element, { isNamed: false })}>
      <CardButton accessibilityLabel={element.name} style={StyleSheet.absoluteFill} />
      <Gradient colors={[widget.bg_color_1 || Colors.white, widget.bg_color_2 || Colors.white]}>
        <View style={[size, isInset && styles.inset]}>
          <Medium key={element.media} {...props} element={element} />
        </View>
      </Gradient>
    </TouchableCard>
  );
}

/**
 * All hooks run whatever the media type, and only then is the type looked at.
 */
function Medium({ element, ...props }: WidgetProps<ElementWidget> & { element: WidgetElement }) {
  const { widget } = props;
  const isVisible = useRowRests(props);
  const isInSight = useIsInSight(props);
  const [isMuted, flipSound] = useSound(widget);
  const animation = useAnimationFile(element);

  // Shown by the video as its image, and on its own while an animation is missing or out of sight.
  const picture = NEW_BANNER + element.image;
  if (element.media_type === MEDIA_TYPE.VIDEO) {
    return (
      <VideoWrapper
        videoUri={element.media}
        imgUrl={picture}
        repeat
        isVisible={isVisible}
        isInFocus={isInSight}
        showUnmuteBtn={Boolean(widget.show_sound_control)}
        ismuted={isMuted}
        btnPressed={flipSound}
        style={styles.whole}
      />
    );
  }
  if (animation && isInSight) return <Lottie source={animation} style={styles.whole} />;
  return <Picture source={picture} fit="contain" style={styles.whole} />;
}

/** Nothing until it is there; the picture does without. */
function useAnimationFile({ media_type, media }: WidgetElement) {
  const [animation, setAnimation] = useState<LottieProps['source'] | null>(null);
  useEffect(() => {
    // Other kinds fetch nothing and leave the state at null, so the picture is drawn for them.
    if (media_type !== MEDIA_TYPE.LOTTIE) return;
    let isGone = false;
    fetchAnimation(LOTTIE_BASE_URL + media).then((file) => {
      if (!isGone) setAnimation(file);
    });
    // An answer that comes after unmounting, or after the medium has changed, is dropped instead
    // of replacing the newer one.
    return () => {
      isGone = true;
    };
  }, [media_type, media]);
  return animation;
}

/**
 * The margins of 16 on both sides are the 32 that INSET_WIDTH leaves free.
 */
const styles = StyleSheet.create({
  inset: { marginHorizontal: 16, borderRadius: 16, overflow: 'hidden' },
  whole: { width: '100%', height: '100%' },
});
