/*
 * Draws one end of a holiday as a box to tap, with a label set into its upper border, an icon, and
 * the chosen day or a placeholder. It keeps no state: the caller passes the day and the flags, and
 * hears of a tap through onPress.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { FontFamily, text } from '@/core/look/Fonts';
import { dateText } from '../calendar/days';
import { ServiceIcon } from '../shared/ServiceIcon';
import { useTexts } from '../shared/texts';

interface DateBoxProps {
  label?: string;
  /**
   * An ISO day such as "2027-03-05", shown as 05/03/2027. Null shows the placeholder in a quieter
   * style.
   */
  day: string | null;
  /** The next tap on the calendar fills it. */
  isNext: boolean;
  disabled?: boolean;
  onPress: () => void;
  testID: string;
}

export function DateBox({ label, day, isNext, disabled, onPress, testID }: DateBoxProps) {
  const { gray_calender_icon, holiday_input_date_text: placeholder } = useTexts();
  // Hides the imported style helper of the same name inside this component. The styles below stand
  // outside it and still call the helper.
  const text = day ? dateText(day) : placeholder;
  return (
    <Touchable
      onPress={onPress}
      disabled={disabled}
      accessibilityLabel={`${label}: ${text}`}
      testID={testID}
      style={[styles.box, isNext && styles.next, disabled && styles.disabled]}
    >
      <NoScaleText value={label} style={styles.label} />
      <ServiceIcon name={gray_calender_icon} size={18} />
      <View style={styles.place}>
        <NoScaleText value={text} numberOfLines={1} style={[styles.text, !day && styles.placeholder]} />
      </View>
    </Touchable>
  );
}

/**
 * Later entries in a style array win, so disabled can be laid over next, and placeholder replaces
 * the font and colour of text.
 */
const styles = StyleSheet.create({
  box: {
    flex: 1,
    height: 46,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    // On a phone of 320 points a date just fits.
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: Colors.greyborder1,
  },
  next: { borderColor: Colors.darkSkyBlueTwo },
  disabled: { opacity: 0.4 },
  // On the upper edge.
  label: {
    position: 'absolute',
    top: -8,
    left: 10,
    paddingHorizontal: 4,
    ...text('regular', 'small', Colors.warmGreyTwo),
    backgroundColor: Colors.white,
  },
  place: { flex: 1 },
  text: text('medium', 'regular'),
  placeholder: { fontFamily: FontFamily.regular, color: Colors.warmGreyTwo },
});
