/*
 * Asks the customer to confirm a logout. The profile draws it while isLogoutAsked is set in the
 * visit, and cancelling and confirming both clear that flag; confirming also leads back to the
 * first screen of the stack and then signs out of the visit's store.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { ClosableSheet } from '@/components/overlays/ClosableSheet';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { paragraph } from '@/core/look/Fonts';
import type { ScreenProps } from '@/core/navigation';
import { signOut } from '@/store/signOut';
import type { ProfileVisit } from './ProfileVisit';

interface LogoutSheetProps {
  visit: ProfileVisit;
  navigation: ScreenProps<'Profile'>['navigation'];
}

export function LogoutSheet({ visit, navigation }: LogoutSheetProps) {
  // Serves Cancel and the sheet's own closing alike; the sheet vanishes because the profile stops
  // drawing it.
  const close = () => visit.state.set({ isLogoutAsked: false });
  const confirm = () => {
    close();
    // First, since Home sends its guests to the login screen from whatever screen shows.
    navigation.popToTop();
    signOut(visit.store);
  };
  return (
    <ClosableSheet label="Confirm Logout" onClose={close}>
      <NoScaleText value="Confirm Logout" style={styles.title} />
      <NoScaleText value="Are you sure you want to logout?" style={styles.text} />
      <View style={styles.buttons}>
        <Button outlined text="Cancel" onPress={close} style={styles.button} />
        <Button text="Confirm" onPress={confirm} style={styles.button} />
      </View>
    </ClosableSheet>
  );
}

/**
 * The strip of buttons reaches 16 further out on either side, so its top line runs wider, while
 * the padding of 16 keeps the buttons in line with the text.
 */
const styles = StyleSheet.create({
  title: paragraph('bold', 'large'),
  text: { marginTop: 8, ...paragraph('regular', 'regular', Colors.greyishBrownFive) },
  buttons: {
    flexDirection: 'row',
    gap: 16,
    marginTop: 24,
    marginHorizontal: -16,
    paddingTop: 16,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderColor: Colors.borderGrey,
  },
  button: { flex: 1 },
});
