/*
 * Draws an edit icon as a button, named for screen readers by its label.
 */
import { StyleSheet } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Colors } from '@/core/look/Colors';
import { Icon } from '@/platform/Icon';

/** At the right end of its row. */
export const EditButton = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Touchable accessibilityLabel={label} onPress={onPress} style={styles.button}>
    <Icon name="edit" size={20} color={Colors.cadmiumGreen} />
  </Touchable>
);

/**
 * The 20-wide icon has 12 to spare on each side of the 44, and the right margin of -12 takes that
 * back, so the icon ends flush with the row.
 */
const styles = StyleSheet.create({
  button: {
    width: 44,
    height: 44,
    marginLeft: 'auto',
    marginRight: -12,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
