// The societies near the saved address, the most likely one chosen already.
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { ChoiceSign } from '@/components/buttons/OptionBox';
import { Touchable } from '@/components/buttons/Touchable';
import { ClosableSheet } from '@/components/overlays/ClosableSheet';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { paragraph, text } from '@/core/look/Fonts';
import type { SocietyChoice } from '@/core/records/address';
import { Icon } from '@/platform/Icon';

interface SelectApartmentProps {
  title?: string;
  societies: readonly SocietyChoice[];
  /**
   * Gets the first proposal along with the choice, so the owner can tell whether the customer
   * changed it. Both are undefined when no society is flagged and none was tapped.
   */
  onSubmit: (chosen?: SocietyChoice, proposed?: SocietyChoice) => void;
  onClose: () => void;
}

/**
 * A tap moves the choice within the sheet and nothing is told outside until Submit. A choice can
 * be changed but not taken back, and Submit works without one.
 */
export function SelectApartmentPopup({ title, societies, onSubmit, onClose }: SelectApartmentProps) {
  // When several societies are flagged, the last of them wins; when none is, no row starts out
  // checked.
  const proposed = societies.findLast(({ is_default }) => is_default);
  // The proposal counts as the starting value on the first render only; a later list does not move
  // the choice. Rows are compared with it by identity, not by name, so the owner has to pass the
  // same objects at each render or the mark is lost.
  const [chosen, setChosen] = useState(proposed);
  return (
    <ClosableSheet label={title ?? ''} onClose={onClose} staysOnOutsideTap style={styles.sheet}>
      <NoScaleText value={title} style={styles.title} />
      <ScrollView role="radiogroup" accessibilityLabel={title} style={styles.list}>
        {societies.map((society, index) => (
          <Touchable
            key={index}
            role="radio"
            aria-checked={society === chosen}
            onPress={() => setChosen(society)}
            style={[styles.row, index > 0 && styles.next]}
          >
            <Icon name="building" size={24} color={Colors.cadmiumGreen} />
            <View style={styles.texts}>
              {society.name ? <NoScaleText value={society.name} style={styles.name} /> : null}
              {society.description ? <NoScaleText value={society.description} style={styles.text} /> : null}
            </View>
            <ChoiceSign isChosen={society === chosen} />
          </Touchable>
        ))}
      </ScrollView>
      <Button text="Submit" onPress={() => onSubmit(chosen, proposed)} />
    </ClosableSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingBottom: 16 },
  title: paragraph('bold', 'xLarge'),
  list: { flexGrow: 0, marginTop: 8, marginBottom: 16 },
  row: { minHeight: 64, flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 10 },
  next: { borderTopWidth: 1, borderColor: Colors.whiteSeven },
  texts: { flex: 1, gap: 2 },
  name: { ...text('bold', 'regular'), lineHeight: 18 },
  text: paragraph('regular', 'small', Colors.warmGrey),
});
