/*
 * Shows the customer's name and lets it be changed in place. The visit's state picks what stands
 * in the row: the name with an edit button, a field with SAVE, or the name with a spinner while
 * the new one is on its way to the service. Typing goes straight into the visit, and saveName
 * reads it from there, so no component here holds state of its own.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { PlainField } from '@/components/fields/PlainField';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { paragraph, text } from '@/core/look/Fonts';
import { useWatched } from '@/core/state/watched';
import { Icon } from '@/platform/Icon';
import { useAppSelector } from '@/store';
import { EditButton } from './EditButton';
import { openField, type ProfileVisit, saveName } from './ProfileVisit';
import { Section } from './Section';

const LONGEST_NAME = 50;

export function PersonalDetails({ visit }: { visit: ProfileVisit }) {
  // After SAVE the field closes at once, but saveName changes `name` only on success: until then
  // the old name stands beside the spinner, and after a failure it stays while `typed` keeps the
  // new text for the next opening.
  const { name, isEditing, isSaving } = useWatched(visit.state, (now) => now);
  const heading = useAppSelector(({ appReducer }) => appReducer.drawerData?.header_data?.heading);
  return (
    <Section title="Personal Details">
      <View style={styles.row}>
        <Icon name="user" size={20} color={Colors.greyishBrownFive} />
        {isEditing ? (
          <NameField visit={visit} />
        ) : (
          <>
            <NoScaleText value={name || 'Add your name'} style={[styles.name, !name && styles.missing]} />
            {isSaving ? (
              <ActivityIndicator accessibilityLabel="Saving" color={Colors.frogGreen} style={styles.wheel} />
            ) : (
              <EditButton label="Change name" onPress={() => openField(visit)} />
            )}
          </>
        )}
      </View>
      <NoScaleText value={heading} style={styles.heading} />
    </Section>
  );
}

/**
 * Mounted anew for each edit, which is why autoFocus takes hold each time. What it shows first is
 * whatever `typed` holds.
 */
function NameField({ visit }: { visit: ProfileVisit }) {
  const typed = useWatched(visit.state, (now) => now.typed);
  // saveName returns early on empty text, leaving the field open; `submit` as submitBehavior keeps
  // it focused in that case.
  const save = () => void saveName(visit);
  return (
    <View style={styles.box}>
      <NoScaleText value="Name" style={styles.label} />
      <PlainField
        label="Name"
        testID="nameTextInputLabel"
        value={typed}
        onChangeText={(text) => visit.state.set({ typed: text })}
        onSubmitEditing={save}
        submitBehavior="submit"
        maxLength={LONGEST_NAME}
        autoFocus
        autoComplete="name"
        returnKeyType="done"
        style={styles.field}
      />
      <Touchable disabled={!typed} onPress={save} hitSlop={6} style={[styles.save, !typed && styles.off]}>
        <NoScaleText value="SAVE" style={[styles.saveText, !typed && styles.offText]} />
      </Touchable>
    </View>
  );
}

/**
 * The spinner has the width and right margin of EditButton, and the box has the row's minimum
 * height of 52, so neither swap shifts the row.
 */
const styles = StyleSheet.create({
  row: { minHeight: 52, flexDirection: 'row', alignItems: 'center', gap: 10, marginTop: 8 },
  name: { flex: 1, ...paragraph('medium', 'medium') },
  missing: { color: Colors.warmGrey },
  wheel: { width: 44, marginRight: -12 },
  heading: {
    marginTop: 6,
    marginLeft: 30,
    marginBottom: 16,
    ...text('regular', 'regular', Colors.greyishBrownFive),
  },
  box: {
    flex: 1,
    height: 52,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 12,
    paddingRight: 8,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Colors.frogGreen,
  },
  label: {
    position: 'absolute',
    top: -8,
    left: 8,
    paddingHorizontal: 4,
    ...text('regular', 'small', Colors.cadmiumGreen),
    backgroundColor: Colors.white,
  },
  field: text('medium', 'medium'),
  save: { paddingHorizontal: 12, paddingVertical: 8, borderRadius: 16, backgroundColor: Colors.cadmiumGreen },
  off: { backgroundColor: Colors.whiteTen },
  saveText: text('bold', 'small', Colors.white),
  offText: { color: Colors.warmGreyTwo },
});
