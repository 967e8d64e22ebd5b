/*
 * Asks in a sheet for a description of a missing product and hands the text to its owner. Nothing
 * is sent from here: the owner's callback does that, while the popup just remembers that it has
 * been called. The texts come from the store, with built-in ones for when they are missing or
 * empty.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { ClosableSheet } from '@/components/ClosableSheet';
import { NoScaleText } from '@/components/NoScaleText';
import { Colors } from '@/core/Colors';
import { FontFamily, FontSize } from '@/core/Fonts';
import { Picture } from '@/platform/Picture';
import magnifier from '@/res/images/magnifier.webp';
import { selectCommonConstant, useAppSelector } from '@/store';
import { SuggestForm } from './SuggestForm';

interface SuggestUsPopupProps {
  cancelPressed: () => void;
  suggestUsSubmitPressed: (text: string) => void;
}

/** Sends once; whoever opened it closes it. */
export function SuggestUsPopup({ cancelPressed, suggestUsSubmitPressed }: SuggestUsPopupProps) {
  const { popup_header, popup_text } = useAppSelector(selectCommonConstant);
  // Starts false with every mount and isn't set back, so after a sending that failed the popup has
  // to be opened anew.
  const [isSent, setSent] = useState(false);
  const title = popup_header || 'Product details';
  return (
    <ClosableSheet label={title} onClose={cancelPressed} style={styles.card}>
      <Picture source={magnifier} fit="contain" placeholder={false} style={styles.picture} />
      <NoScaleText value={title} style={styles.title} />
      <NoScaleText
        value={
          popup_text ||
          'Tell us more about the product you are looking for. We will try our best and let you know.'
        }
        style={styles.text}
      />
      <SuggestForm
        autoFocus
        submit="Submit"
        isBusy={isSent}
        onSubmit={(text) => {
          // Makes the form busy in the same update as whatever the owner sets in its callback.
          setSent(true);
          suggestUsSubmitPressed(text);
        }}
        onCancel={cancelPressed}
      />
    </ClosableSheet>
  );
}

/**
 * The size and the negative margin hang together: 90 gives a margin of -45.
 */
const PICTURE = 90;

/**
 * The card's top padding has to stay 0, or it would push the picture down by as much.
 */
const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 8, paddingTop: 0 },
  // Half of it stands above the card.
  picture: { width: PICTURE, height: PICTURE, marginTop: -PICTURE / 2 },
  title: { fontFamily: FontFamily.bold, fontSize: FontSize.large, color: Colors.black6 },
  text: {
    marginBottom: 8,
    fontFamily: FontFamily.regular,
    fontSize: FontSize.regular,
    lineHeight: 20,
    textAlign: 'center',
    color: Colors.greyishBrownFive,
  },
});
