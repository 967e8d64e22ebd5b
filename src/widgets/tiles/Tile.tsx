// A picture that opens something, with its name under it unless the picture says it already.
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { NoScaleText } from '@/components/NoScaleText';
import { Touchable } from '@/components/Touchable';
import { NEW_BANNER } from '@/core/AppUrls';
import { Colors } from '@/core/Colors';
import type { WidgetElement } from '@/core/records/feed';
import { Picture } from '@/platform/Picture';

interface TileProps {
  element: WidgetElement;
  width: number;
  height: number;
  radius?: number;
  onPress: () => void;
  /** Without it no name is drawn. */
  nameStyle?: StyleProp<TextStyle>;
  textColor?: string;
}

export function Tile({ element, width, height, radius, onPress, nameStyle, textColor }: TileProps) {
  return (
    <Touchable onPress={onPress} accessibilityLabel={nameStyle ? undefined : element.name} style={{ width }}>
      <Picture source={NEW_BANNER + element.image} style={{ width, height, borderRadius: radius }} />
      {nameStyle && (
        <NoScaleText
          value={element.name}
          style={[styles.name, nameStyle, { color: textColor || Colors.black6 }]}
        />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({ name: { textAlign: 'center' } });
