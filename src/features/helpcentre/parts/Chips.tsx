// Choices side by side, wrapped into as many rows as they need.
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { FontFamily, paragraph } from '@/core/look/Fonts';
import { Icon } from '@/platform/Icon';

interface ChipsProps<Choice> {
  /** What is chosen here. */
  label: string;
  /**
   * Drawn in this order and keyed by their index, so a choice needs no id of its own, and two
   * alike don't clash.
   */
  choices: readonly Choice[];
  titleOf: (choice: Choice) => string | undefined;
  isChosen: (choice: Choice) => boolean;
  onChoose: (choice: Choice) => void;
  /** Any number of them may be chosen. */
  several?: boolean;
}

/**
 * Keeps no choice of its own: isChosen is asked for each one at every render, and a press just
 * calls onChoose. The caller has to store the result, and with several also has to take a choice
 * back, since pressing a chosen chip calls onChoose in the same way.
 */
export function Chips<Choice>({ label, choices, titleOf, isChosen, onChoose, several }: ChipsProps<Choice>) {
  return (
    <View role={several ? 'group' : 'radiogroup'} accessibilityLabel={label} style={styles.chips}>
      {choices.map((choice, index) => {
        // Asked once per chip, so that the tick, the colours and what a screen reader is told
        // agree.
        const chosen = isChosen(choice);
        return (
          <Touchable
            key={index}
            role={several ? 'checkbox' : 'radio'}
            aria-checked={chosen}
            onPress={() => onChoose(choice)}
            style={[styles.chip, chosen && styles.chosen]}
          >
            {chosen && <Icon name="check" size={16} color={Colors.frogGreen} strokeWidth={2.5} />}
            <NoScaleText value={titleOf(choice)} style={[styles.text, chosen && styles.chosenText]} />
          </Touchable>
        );
      })}
    </View>
  );
}

/**
 * A chip is at most as wide as its row, and flexShrink on the text lets a long title give way
 * beside the tick instead of running out of the border. Its height is a minimum, so it can grow
 * with its text.
 */
const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  chip: {
    minHeight: 44,
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderWidth: 1,
    borderRadius: 22,
    borderColor: Colors.pinkishGrey,
    backgroundColor: Colors.white,
  },
  chosen: { borderColor: Colors.frogGreen, backgroundColor: Colors.lightGreen4 },
  text: { flexShrink: 1, ...paragraph('regular', 'regular', Colors.gray) },
  chosenText: { fontFamily: FontFamily.bold, color: Colors.frogGreen },
});
