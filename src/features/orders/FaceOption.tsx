// One answer to "how was it?": a face with a word below it, filled once it is chosen.
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { FontFamily, text } from '@/core/look/Fonts';
import { Icon } from '@/platform/Icon';

interface FaceOptionProps {
  /** 1 to 3, from bad to good; any other answer is a word alone. */
  id: number | string;
  text: string;
  isChosen: boolean;
  /** Of the chosen look. */
  ground?: string;
  color?: string;
  onPress?: () => void;
}

/** At most: one that stands alone isn't as wide as the page. */
export const FACE_WIDTH = 120;

const faces: Record<number, 'sad' | 'calm' | 'glad'> = { 1: 'sad', 2: 'calm', 3: 'glad' };

export function FaceOption({ id, text, isChosen, onPress, ...look }: FaceOptionProps) {
  const { ground = Colors.greenLightecf6e1, color = Colors.cadmiumGreen } = look;
  const face = faces[Number.parseInt(String(id), 10)];
  return (
    <Touchable
      onPress={onPress}
      aria-pressed={isChosen}
      style={[styles.pill, isChosen && { borderColor: ground, backgroundColor: ground }]}
    >
      {face && (
        <View style={[styles.head, isChosen && { borderColor: color, backgroundColor: color }]}>
          <Icon name={face} size={28} color={isChosen ? ground : Colors.greyishBrownFive} />
        </View>
      )}
      <NoScaleText
        value={text}
        numberOfLines={1}
        style={[styles.text, isChosen && { fontFamily: FontFamily.bold, color }]}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  pill: {
    flex: 1,
    maxWidth: FACE_WIDTH,
    minHeight: 56,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingVertical: 6,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Colors.bordere3,
    backgroundColor: Colors.white,
  },
  head: {
    width: 26,
    height: 26,
    borderWidth: 1.5,
    borderRadius: 13,
    borderColor: Colors.greyishBrownFive,
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: text('regular', 'small'),
});
