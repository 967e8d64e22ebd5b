// Stands in the place of results when a search has found nothing.
import { useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { NoScaleText } from '@/components/NoScaleText';
import { Colors } from '@/core/Colors';
import { FontFamily, FontSize } from '@/core/Fonts';
import { Picture } from '@/platform/Picture';
import magnifier from '@/res/images/magnifier.webp';
import { selectCommonConstant, useAppSelector, useAppStore } from '@/store';
import { SuggestForm } from './SuggestForm';
import { suggest } from './suggest';

/**
 * Passes the typed text on to `suggest` and leaves for home once that has an answer.
 */
export function SuggestUsComp({ goBackHome }: { goBackHome: () => void }) {
  const store = useAppStore();
  const { header_text, btn_text } = useAppSelector(selectCommonConstant);
  // A ref, because it is read at the tap and nothing drawn depends on it.
  const isAnswered = useRef(false);
  // Does nothing once an answer has come, so a tap while the screen is on its way out sends no
  // second suggestion.
  const suggestUsSubmitPressed = (text: string) => {
    if (isAnswered.current) return;
    // `suggest` calls this after a refusal as well as after a success, and before it shows its
    // message. The mark is set before leaving, so it already holds while `goBackHome` runs.
    suggest(store, text, () => {
      isAnswered.current = true;
      goBackHome();
    });
  };
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
      <Picture source={magnifier} fit="contain" placeholder={false} style={styles.picture} />
      <NoScaleText value={header_text || 'Can’t find what you are looking for?'} style={styles.heading} />
      <SuggestForm submit={btn_text || 'Suggest us'} onSubmit={suggestUsSubmitPressed} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 25 },
  picture: { width: 80, height: 80 },
  heading: {
    fontFamily: FontFamily.bold,
    fontSize: FontSize.large,
    lineHeight: 24,
    textAlign: 'center',
    color: Colors.black6,
  },
});
