// The first screen of a build for testers: which service to talk to, and the debug log.
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, TextInput, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { setBaseURL } from '@/core/config/AppUrls';
import { checkSize, readData, uploadLogFile } from '@/core/logs/debugLog';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { replaceScreen } from '@/core/navigation';
import { UtilityManager } from '@/platform/utilityManager';
import { ActionCreators, selectIsBusy, useAppDispatch, useAppStore } from '@/store';
import { environments, rootOf } from './environments';
import { LogSheet } from './LogSheet';

/** Always: the picker shows again at the next start. Once: the choice is kept. */
const SEE_AGAIN = ['Always', 'Once'] as const;

/**
 * A typed name and a tapped row are the two ways out of here, and both end in `go`. The name, the
 * choice between Always and Once and the log live in local state, so they are gone once the screen
 * is unmounted.
 */
export function ConfigPickerScreen() {
  const dispatch = useAppDispatch();
  const [name, setName] = useState('');
  const [seeAgain, setSeeAgain] = useState<(typeof SEE_AGAIN)[number]>('Always');
  // Null means that the sheet is closed. An empty string opens it with nothing in it, and that is
  // also what `readData` giving null or undefined leads to, so the button has a visible effect
  // without a log too.
  const [log, setLog] = useState<string | null>(null);
  useStart();

  // The order matters: the root is set before Home takes the place of this screen, so nothing that
  // Home asks for on being mounted can go out under the former root.
  const go = (root: string) => {
    setBaseURL(root);
    replaceScreen('Home');
  };
  // Shared by the Click button and the keyboard's done key. The typed text goes through `rootOf`
  // first; when that gives null, as for "evil.org/", the screen stays as it is and the text can be
  // corrected.
  const goToTyped = () => {
    const root = rootOf(name);
    if (root) go(root);
  };
  // Takes a root from the list as it stands, with no check of its form. With Once it is put in the
  // store before the screen is left; with Always the store isn't touched and the root goes to
  // `setBaseURL` alone.
  const choose = (root: string) => {
    if (seeAgain === 'Once') dispatch(ActionCreators.setBaseURLDev(root));
    go(root);
  };

  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
      <NoScaleText role="heading" value="ConfigPickerScreen" style={styles.title} />
      <View style={styles.line}>
        <Button text="View File" onPress={async () => setLog((await readData()) ?? '')} />
        <Button text="Upload File" onPress={() => uploadLogFile()} />
      </View>

      <NoScaleText value="Enter Environment Name" style={styles.heading} />
      <View style={styles.line}>
        <TextInput
          value={name}
          onChangeText={setName}
          onSubmitEditing={goToTyped}
          placeholder="Enter Env Name"
          placeholderTextColor={Colors.warmGrey}
          autoCapitalize="none"
          autoCorrect={false}
          returnKeyType="done"
          style={styles.input}
        />
        <Button text="Click" onPress={goToTyped} />
      </View>

      <NoScaleText value="Select Environment" style={styles.heading} />
      <View style={styles.card}>
        {environments.map(({ id, label, value }) => (
          <Touchable key={id} onPress={() => choose(value)} style={styles.choice}>
            <View style={styles.ring} />
            <NoScaleText value={label} style={styles.text} />
          </Touchable>
        ))}
      </View>

      <NoScaleText value="See this screen" style={styles.heading} />
      <View role="radiogroup" accessibilityLabel="See this screen" style={styles.line}>
        {SEE_AGAIN.map((choice) => (
          <Button
            key={choice}
            role="radio"
            text={choice}
            isOff={choice !== seeAgain}
            onPress={() => setSeeAgain(choice)}
          />
        ))}
      </View>
      {log !== null && <LogSheet text={log} onClose={() => setLog(null)} />}
    </ScrollView>
  );
}

/**
 * Milliseconds, counted from the effect and so from when the picker has been mounted beneath the
 * splash.
 */
const SPLASH_MS = 100;

/** What Home does for everybody else: nothing may lie above this screen. */
function useStart(): void {
  // The store itself and not a selector: the busy state is looked at once, inside the effect, and
  // a later change of it doesn't redraw the picker.
  const { dispatch, getState } = useAppStore();
  useEffect(() => {
    // Asked first, so that no action is dispatched when no progress bar is up.
    if (selectIsBusy(getState())) dispatch(ActionCreators.hideProgressBar());
    checkSize();
    const timer = setTimeout(() => UtilityManager.hideSplashScreen('AppPicker'), SPLASH_MS);
    // A picker that is left within those 100 ms no longer asks for the splash to go.
    return () => clearTimeout(timer);
  }, [dispatch, getState]);
}

interface ButtonProps {
  text: string;
  onPress: () => void;
  /** One of a choice, which is `isOff` while another one is chosen. */
  role?: 'radio';
  isOff?: boolean;
}

/**
 * Serves as a plain button and as one of a radio group. Without `role`, `aria-checked` stays
 * undefined, so a plain button isn't announced as unchecked. While Always is chosen, its button
 * has `isOff` false and is checked and green, and Once has `isOff` true and is unchecked and
 * white.
 */
function Button({ text, role, isOff, onPress }: ButtonProps) {
  return (
    <Touchable
      role={role ?? 'button'}
      aria-checked={role && !isOff}
      onPress={onPress}
      style={[styles.button, isOff && styles.off]}
    >
      <NoScaleText value={text} style={[styles.buttonText, isOff && styles.offText]} />
    </Touchable>
  );
}

/**
 * `text` called in here is the imported font helper, not the `text` prop of `Button`, which hides
 * it inside that function.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, padding: 16, backgroundColor: Colors.whiteSix },
  title: { marginBottom: 16, ...text('bold', 'xLarge') },
  heading: { marginTop: 24, marginBottom: 8, ...text('medium', 'regular', Colors.greyishBrownFive) },
  line: { flexDirection: 'row', gap: 12 },
  input: {
    flex: 2,
    minWidth: 0,
    height: 46,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Colors.bordere3,
    ...text('regular', 'medium'),
    backgroundColor: Colors.white,
  },
  card: { borderRadius: 14, backgroundColor: Colors.white },
  choice: { flexDirection: 'row', alignItems: 'center', gap: 12, height: 48, paddingHorizontal: 14 },
  ring: { width: 20, height: 20, borderWidth: 2, borderRadius: 10, borderColor: Colors.frogGreen },
  text: text('regular', 'medium'),
  button: {
    flex: 1,
    height: 46,
    borderWidth: 1,
    borderRadius: 23,
    borderColor: Colors.frogGreen,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.frogGreen,
  },
  buttonText: text('bold', 'regular', Colors.white),
  off: { backgroundColor: Colors.white },
  offText: { color: Colors.mediumGreen },
});
