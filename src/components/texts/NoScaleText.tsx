// Text that ignores the phone's font-size setting, and takes its weight from the font face alone.
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  type TextProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { isIos } from '@/platform/os';
import { onlyText } from './onlyText';

interface NoScaleTextProps
  extends Pick<
    TextProps,
    | 'style'
    | 'numberOfLines'
    | 'ellipsizeMode'
    | 'selectable'
    | 'role'
    | 'accessibilityLiveRegion'
    | 'accessibilityLabel'
    | 'testID'
  > {
  value?: string | number | null;
}

export function NoScaleText({ value, style, ...rest }: NoScaleTextProps) {
  return (
    <Text allowFontScaling={false} {...rest} style={[style, weight()]}>
      {onlyText(value)}
    </Text>
  );
}

interface NoScalePressableTextProps {
  value?: string | number | null;
  /** Of the box around the text, which takes the tap. */
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  onPress?: () => void;
}

export function NoScalePressableText({ value, style, textStyle, onPress }: NoScalePressableTextProps) {
  return (
    <Pressable role="button" onPress={onPress} style={style}>
      <Text allowFontScaling={false} style={[textStyle, weight()]}>
        {onlyText(value)}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({ fromFace: { fontWeight: 'normal' } });

// Android would thicken a face that is bold already.
function weight() {
  return isIos ? undefined : styles.fromFace;
}
