// A title bar over the picture that heads a page. It can't be seen before the picture moves away, but it can be tapped:
// signs on the picture show where.
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/core/look/Colors';
import { COMMON_HEADER_HEIGHT } from '@/core/look/sizes';
import * as Animated from '@/platform/animated';
import { Icon } from '@/platform/Icon';
import type { IconName } from '@/platform/IconPaths';
import { Touchable } from '../buttons/Touchable';

/** An iPhone gives no taps to what can't be seen at all. */
const BARELY_THERE = 0.011;

export type Bar = ReturnType<typeof createBar>;

/** `shownAt`: so far down the page, the bar is wholly there. */
export function createBar(shownAt: number) {
  const opacity = new Animated.Value(BARELY_THERE);
  return {
    opacity,
    scrolled: (offset: number) => opacity.setValue(Math.min(1, Math.max(BARELY_THERE, offset / shownAt))),
  };
}

export function BarOverPicture({ bar, children }: { bar: Bar; children: ReactNode }) {
  return <Animated.View style={[styles.bar, { opacity: bar.opacity }]}>{children}</Animated.View>;
}

export function BarSigns({ names }: { names: IconName[] }) {
  return (
    <View aria-hidden style={styles.signs}>
      {names.map((name) => (
        <View key={name} style={styles.sign}>
          <Icon name={name} size={20} color={Colors.black6} />
        </View>
      ))}
    </View>
  );
}

/** For a page without a bar. */
export function BackOverPicture({ onPress }: { onPress: () => void }) {
  return (
    <Touchable accessibilityLabel="Back" hitSlop={8} onPress={onPress} style={[styles.sign, styles.back]}>
      <Icon name="back" size={20} color={Colors.black6} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
  signs: {
    position: 'absolute',
    top: 0,
    left: 4,
    right: 12,
    height: COMMON_HEADER_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    pointerEvents: 'none',
  },
  sign: { padding: 8, borderRadius: 18, backgroundColor: Colors.white },
  back: { position: 'absolute', top: 12, left: 12 },
});
