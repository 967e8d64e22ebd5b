// Stands in the place of results when a search has found nothing.
import { ScrollView, StyleSheet } from 'react-native';
import { Drawing } from '@/components/media/Drawing';
import { centredTexts } from '@/components/texts/centredTexts';
import { NoScaleText } from '@/components/texts/NoScaleText';
import magnifier from '@/res/images/magnifier.webp';
import { selectCommonConstant, useAppSelector } from '@/store';
import { SuggestForm } from './SuggestForm';

/**
 * `goBackHome` runs when the service has answered, be it with a refusal, but not if the page was
 * unmounted before. `handled` lets a tap reach the button while the keyboard is open; otherwise
 * the first tap would just close the keyboard.
 */
export function SuggestUsPage({ goBackHome }: { goBackHome: () => void }) {
  const { header_text, btn_text } = useAppSelector(selectCommonConstant);
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
      <Drawing source={magnifier} style={styles.picture} />
      <NoScaleText value={header_text || 'Can’t find what you are looking for?'} style={centredTexts.title} />
      <SuggestForm submit={btn_text || 'Suggest us'} onSent={goBackHome} />
    </ScrollView>
  );
}

/**
 * `flexGrow` makes short content fill the height, so that it can be centred, while longer content
 * still scrolls.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 25 },
  picture: { width: 80, height: 80 },
});
