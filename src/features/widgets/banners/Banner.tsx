// One promotional picture that can be tapped.
import { createContext, useContext } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Picture, type PictureProps } from '@/platform/Picture';

export interface BannerProps extends Pick<PictureProps, 'source' | 'fit'> {
  /** What a screen reader calls it. */
  name?: string;
  width: number;
  aspectRatio: number;
  radius?: number;
  onPress: () => void;
  onLongPress?: () => void;
  testID?: string;
  style?: StyleProp<ViewStyle>;
}

/** For what stands there a second time: the keyboard passes it by. */
export const IsClone = createContext(false);

export function Banner({ source, fit, name, width, aspectRatio, radius, style, ...touch }: BannerProps) {
  const isClone = useContext(IsClone);
  return (
    <Touchable
      accessibilityLabel={name || 'Offer'}
      tabIndex={isClone ? -1 : 0}
      style={[styles.banner, style]}
      {...touch}
    >
      <Picture source={source} fit={fit} style={{ width, aspectRatio, borderRadius: radius }} />
    </Touchable>
  );
}

const styles = StyleSheet.create({ banner: { alignSelf: 'center' } });
