// A card with a picture, a title and a message. It has to be answered.
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Overlay } from '@/components/overlays';
import { centredTexts } from '@/components/texts/centredTexts';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { screenWidth } from '@/core/look/sizes';
import type { CartPopup } from '../visit/popups';
import { popupCard } from './card';
import { TitleImage } from './TitleImage';

interface ErrorPopupProps {
  title?: string;
  message?: string;
  picture: CartPopup['picture'];
  ok: string;
  onOk: () => void;
  cancel?: string;
  onCancel?: () => void;
}

export function ErrorPopup({ title, message, picture, ok, onOk, cancel, onCancel }: ErrorPopupProps) {
  return (
    <Overlay label={title || message || ok}>
      <View style={styles.card}>
        <TitleImage icon={picture} />
        {title ? (
          <NoScaleText
            value={title}
            testID="CartModalPopupTitleLabel"
            style={[centredTexts.title, styles.title]}
          />
        ) : null}
        {message ? (
          <NoScaleText
            value={message}
            testID="CartModalPopupMessageLabel"
            style={[centredTexts.text, styles.message]}
          />
        ) : null}
        <View style={styles.buttons}>
          {onCancel && <Button outlined text={cancel} onPress={onCancel} style={styles.button} />}
          <Button text={ok} onPress={onOk} style={styles.button} />
        </View>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  card: { ...popupCard, width: screenWidth - 40, overflow: 'hidden' },
  title: { marginTop: 16, marginHorizontal: 20 },
  message: { marginTop: 8, marginHorizontal: 20 },
  buttons: { flexDirection: 'row', gap: 12, padding: 20 },
  button: { flex: 1 },
});
