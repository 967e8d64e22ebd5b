// Whatever can be tapped: it gives way under the finger, and a screen reader calls it a button.
import type { ReactNode, Ref } from 'react';
import {
  type Insets,
  Pressable,
  type PressableProps,
  type PressableStateCallbackType,
  type StyleProp,
  StyleSheet,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';

interface TouchableProps extends Omit<PressableProps, 'style' | 'children'> {
  ref?: Ref<View>;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function Touchable({ style, children, ...rest }: TouchableProps) {
  return (
    <Pressable role="button" {...rest} style={givesWay(style)}>
      {rest.hitSlop ? <Reach slop={rest.hitSlop} /> : null}
      {children}
    </Pressable>
  );
}

/**
 * Browsers don't know `hitSlop`: there this takes the taps around a button that is drawn small. It must not reach beyond
 * the right edge of a list, which could be pushed aside then.
 */
function Reach({ slop }: { slop: Insets | number }) {
  const beyond = (side: keyof Insets) => -(typeof slop === 'number' ? slop : (slop[side] ?? 0));
  const [top, right, bottom, left] = [beyond('top'), beyond('right'), beyond('bottom'), beyond('left')];
  return <View style={[styles.reach, { top, right, bottom, left }]} />;
}

/**
 * A card that opens something and has buttons of its own. Since a button can't hold others, the card answers the finger
 * only; a `CardButton` inside stands for it to the keyboard and to screen readers.
 *
 * It opens outside the tap's event: within it, React would run the new screen's effects, its requests among them, before
 * the screen can be seen.
 */
export function TouchableCard({ style, onPress, ...rest }: TouchableProps) {
  return (
    <Pressable
      {...rest}
      onPress={onPress && ((event) => void setTimeout(onPress, 0, event))}
      accessible={false}
      tabIndex={-1}
      style={givesWay(style)}
    />
  );
}

/** The part of a `TouchableCard` that says what it opens. A press on it reaches the card. */
export function CardButton(props: ViewProps) {
  return <View accessible role="button" {...props} />;
}

const givesWay =
  (style: StyleProp<ViewStyle>) =>
  ({ pressed }: PressableStateCallbackType) => [style, pressed && styles.pressed];

const styles = StyleSheet.create({
  reach: { position: 'absolute' },
  pressed: { opacity: 0.7, transform: [{ scale: 0.98 }] },
});
