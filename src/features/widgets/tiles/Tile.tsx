// A picture that opens something, with its name under it unless the picture says it already.
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { NEW_BANNER } from '@/core/config/AppUrls';
import { Colors } from '@/core/look/Colors';
import type { WidgetElement } from '@/core/records/feed';
import { Picture } from '@/platform/Picture';

interface TileProps {
  element: WidgetElement;
  width: number;
  /**
   * Of the picture alone: a name under it makes the tile higher than this.
   */
  height: number;
  radius?: number;
  onPress: () => void;
  /** Without it no name is drawn. */
  nameStyle?: StyleProp<TextStyle>;
  /**
   * Missing or empty, it gives way to black. It comes last in the name's styles, so it also wins
   * over a colour in `nameStyle`.
   */
  textColor?: string;
}

/**
 * `nameStyle` is a switch as well as a style. With it the name is drawn as text, and no label is
 * set; without it, or with `false`, the name goes into the accessibility label, since a picture
 * alone tells a screen reader nothing.
 */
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
