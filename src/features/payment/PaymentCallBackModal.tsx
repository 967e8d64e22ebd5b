// Tells why no money was added. It has to be answered, so that nobody taps again without having read it.
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Sheet } from '@/components/overlays';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { paragraph, text } from '@/core/look/Fonts';
import { isIos } from '@/platform/os';
import type { Result } from './visit/PaymentVisit';

/** An iPhone may still be closing the partner's own screen. */
const MODAL_TIMEOUT_FOR_IOS = 1000;

export function PaymentCallBackModal({ title, message, closeModal }: Result & { closeModal: () => void }) {
  const [isShown, setShown] = useState(!isIos);

  useEffect(() => {
    if (isShown) return;
    const timer = setTimeout(setShown, MODAL_TIMEOUT_FOR_IOS, true);
    return () => clearTimeout(timer);
  }, [isShown]);

  if (!isShown) return null;
  return (
    <Sheet label={title || message || 'Payment'}>
      <View style={styles.body}>
        {title ? (
          <NoScaleText value={title} testID="PaymentModalPopupTitleLabel" style={styles.title} />
        ) : null}
        {message ? (
          <NoScaleText value={message} testID="PaymentModalPopupMessageLabel" style={styles.message} />
        ) : null}
        <Button text="OK" onPress={closeModal} style={styles.button} />
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  body: { padding: 20 },
  title: text('bold', 'large'),
  message: { marginTop: 8, ...paragraph('regular', 'regular', Colors.greyishBrownFive) },
  button: { alignSelf: 'flex-end', minWidth: 96, marginTop: 20 },
});
