import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { Icon } from '@/platform/Icon';
import { useTexts } from '../texts';
import { searchFrame } from './SearchField';

/** Looks like a field, and opens the sheet with the field. */
export function SearchBox({ onPress, style }: { onPress: () => void; style?: StyleProp<ViewStyle> }) {
  const { loc_txt } = useTexts();
  return (
    <Touchable onPress={onPress} style={[searchFrame, style]}>
      <Icon name="search" size={20} color={Colors.frogGreen} />
      <NoScaleText value={loc_txt} style={styles.text} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  text: text('regular', 'medium', Colors.greyishBrownFive),
});
