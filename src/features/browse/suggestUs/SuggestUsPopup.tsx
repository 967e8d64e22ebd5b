/*
 * Draws a sheet that asks for details of a product, with texts from the store or, where those are
 * empty, defaults. The writing and sending is left to `SuggestForm`; the sheet itself keeps no
 * state, and whoever mounts it has to take it away when `close` is called.
 */
import { StyleSheet } from 'react-native';
import { Drawing } from '@/components/media/Drawing';
import { ClosableSheet } from '@/components/overlays/ClosableSheet';
import { centredTexts } from '@/components/texts/centredTexts';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { text } from '@/core/look/Fonts';
import magnifier from '@/res/images/magnifier.webp';
import { selectCommonConstant, useAppSelector } from '@/store';
import { SuggestForm } from './SuggestForm';

/**
 * `close` serves three ways out: the sheet's own, Cancel, and the answer of the service.
 */
export function SuggestUsPopup({ close }: { close: () => void }) {
  const { popup_header, popup_text } = useAppSelector(selectCommonConstant);
  const title = popup_header || 'Product details';
  return (
    <ClosableSheet label={title} onClose={close} style={styles.card}>
      <Drawing source={magnifier} style={styles.picture} />
      <NoScaleText value={title} style={styles.title} />
      <NoScaleText
        value={
          popup_text ||
          'Tell us more about the product you are looking for. We will try our best and let you know.'
        }
        style={[centredTexts.text, styles.text]}
      />
      <SuggestForm autoFocus submit="Submit" onSent={close} onCancel={close} />
    </ClosableSheet>
  );
}

/**
 * Size and upward shift both come from this number: 90 gives a margin of -45. No padding at the
 * top of the card may be added, or the picture sinks by as much.
 */
const PICTURE = 90;

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 8, paddingTop: 0 },
  // Half of it stands above the card.
  picture: { width: PICTURE, height: PICTURE, marginTop: -PICTURE / 2 },
  title: text('bold', 'large'),
  text: { marginBottom: 8 },
});
