// One promotional picture that can be tapped.
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/Touchable';
import { Picture, type PictureProps } from '@/platform/Picture';

export interface BannerProps extends Pick<PictureProps, 'source' | 'fit'> {
  /** What a screen reader calls it. */
  name?: string;
  width: number;
  /**
   * Width divided by height: a width of 360 at 1.25 makes the picture 288 high.
   */
  aspectRatio: number;
  radius?: number;
  onPress: () => void;
  onLongPress?: () => void;
  testID?: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * What isn't named here, such as onPress and testID, goes on to the Touchable. An empty name is
 * read out as "Offer", just like a missing one.
 */
export function Banner({ source, fit, name, width, aspectRatio, radius, style, ...touch }: BannerProps) {
  return (
    <Touchable accessibilityLabel={name || 'Offer'} style={[styles.banner, style]} {...touch}>
      <Picture source={source} fit={fit} style={{ width, aspectRatio, borderRadius: radius }} />
    </Touchable>
  );
}

/**
 * Keeps the touchable as wide as its picture; stretched across its parent, it would take taps
 * beside it.
 */
const styles = StyleSheet.create({ banner: { alignSelf: 'center' } });
