// One option among several, of which one is chosen.
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '@/core/look/Colors';
import { FontFamily, paragraph, text } from '@/core/look/Fonts';
import { NoScaleText } from '../texts/NoScaleText';
import { Touchable } from './Touchable';

interface OptionBoxProps {
  label?: string;
  note?: string;
  isChosen: boolean;
  /** The label is bold, whether chosen or not. */
  isHeading?: boolean;
  isOff?: boolean;
  /** At the right of the label. */
  badge?: ReactNode;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

export function OptionBox(props: OptionBoxProps) {
  const { label, note, isChosen, isHeading, isOff, badge, onPress, style } = props;
  return (
    <Touchable
      role="radio"
      aria-checked={isChosen}
      disabled={isOff}
      onPress={onPress}
      style={[styles.box, isChosen && styles.chosenBox, isOff && styles.off, style]}
    >
      <ChoiceSign isChosen={isChosen} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <NoScaleText value={label} style={[styles.label, (isChosen || isHeading) && styles.bold]} />
          {badge}
        </View>
        {note ? <NoScaleText value={note} style={styles.note} /> : null}
      </View>
    </Touchable>
  );
}

/** The ring that has a dot once its option is chosen. */
export function ChoiceSign({ isChosen }: { isChosen: boolean }) {
  return (
    <View style={[styles.radio, isChosen && styles.chosenRadio]}>
      {isChosen && <View style={styles.dot} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    minHeight: 46,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 8,
    paddingVertical: 10,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: Colors.greyborder1,
    backgroundColor: Colors.white,
  },
  chosenBox: { borderColor: Colors.cadmiumGreen, backgroundColor: Colors.greenBackGround },
  off: { opacity: 0.15 },
  radio: {
    width: 18,
    height: 18,
    borderWidth: 2,
    borderRadius: 9,
    borderColor: Colors.greyishTwo,
    alignItems: 'center',
    justifyContent: 'center',
  },
  chosenRadio: { borderColor: Colors.cadmiumGreen },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: Colors.cadmiumGreen },
  texts: { flex: 1, gap: 2 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  label: { flexShrink: 1, ...text('regular', 'regular'), lineHeight: 18 },
  bold: { fontFamily: FontFamily.bold },
  note: paragraph('regular', 'small', Colors.warmGreyTwo),
});
