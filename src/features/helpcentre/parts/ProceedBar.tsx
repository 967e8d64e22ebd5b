// The end of a form: what is still missing, or the way on.
import { StyleSheet, View } from 'react-native';
import { ProceedButton } from '@/components/buttons/ProceedButton';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { look } from './look';

/**
 * One sentence for each thing that can be missing; the keys are also the names that callers pass.
 */
const words = {
  product: 'Tick what had a problem',
  issue: 'Choose what was wrong',
  subIssue: 'Choose what it was like',
  percentage: 'Choose how much of it',
  photo: 'Add a photo',
  words: 'Tell us what went wrong',
  upload: 'Your photo is on its way',
};

/**
 * Taken from the keys above, so a new kind of gap can't be named without its sentence.
 */
export type Missing = keyof typeof words;

interface ProceedBarProps {
  /**
   * Being set does two things at once: it shows the hint and disables the button.
   */
  missing?: Missing;
  /** The product whose answer it is missing in. */
  product?: string;
  isSending?: boolean;
  onPress: () => void;
}

/**
 * With product "Milk" and missing "photo" the hint reads "Milk: Add a photo"; without a product it
 * is "Add a photo" alone.
 */
export function ProceedBar({ missing, product, isSending, onPress }: ProceedBarProps) {
  return (
    <View style={[look.footer, styles.bar]}>
      {missing && (
        <View aria-live="polite">
          <NoScaleText
            value={product ? `${product}: ${words[missing]}` : words[missing]}
            numberOfLines={2}
            style={[look.note, look.centred]}
          />
        </View>
      )}
      <ProceedButton btnText="Proceed" disable={Boolean(missing)} isBusy={isSending} onClick={onPress} />
    </View>
  );
}

const styles = StyleSheet.create({ bar: { gap: 8 } });
