// Whatever can be tapped: it gives way under the finger, and a screen reader calls it a button.
import {
  Pressable,
  type PressableProps,
  type PressableStateCallbackType,
  type StyleProp,
  StyleSheet,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';

interface TouchableProps extends Omit<PressableProps, 'style'> {
  style?: StyleProp<ViewStyle>;
}

export function Touchable({ style, ...rest }: TouchableProps) {
  return <Pressable role="button" {...rest} style={givesWay(style)} />;
}

/**
 * A card that opens something and has buttons of its own. Since a button can't hold others, the card answers the finger
 * only; a `CardButton` inside stands for it to the keyboard and to screen readers.
 */
export function TouchableCard({ style, ...rest }: TouchableProps) {
  return <Pressable {...rest} accessible={false} tabIndex={-1} style={givesWay(style)} />;
}

/** The part of a `TouchableCard` that says what it opens. A press on it reaches the card. */
export function CardButton(props: ViewProps) {
  return <View accessible role="button" {...props} />;
}

const givesWay =
  (style: StyleProp<ViewStyle>) =>
  ({ pressed }: PressableStateCallbackType) => [style, pressed && styles.pressed];

const styles = StyleSheet.create({
  pressed: { opacity: 0.7, transform: [{ scale: 0.98 }] },
});
