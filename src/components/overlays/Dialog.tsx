import { ScrollView, StyleSheet, View } from 'react-native';
import { Drawing } from '@/components/media/Drawing';
import { Colors } from '@/core/look/Colors';
import { paragraph } from '@/core/look/Fonts';
import type { PictureSource } from '@/platform/Picture';
import { Button } from '../buttons/Button';
import { HtmlComponent } from '../texts/HtmlComponent';
import { NoScaleText } from '../texts/NoScaleText';

interface DialogButton {
  text: string;
  onPress?: () => void;
}

export interface DialogProps {
  /** Above the title. */
  picture?: PictureSource;
  title?: string;
  message?: string;
  /** In place of `message`: a text of the service. */
  html?: string;
  /** The last one stands out; "OK" when there is none. */
  buttons?: DialogButton[];
  close: () => void;
}

export function Dialog({ picture, title, message, html, buttons = [{ text: 'OK' }], close }: DialogProps) {
  const isStacked = buttons.length > 2;
  const centred = picture !== undefined && styles.centred;
  return (
    <View style={styles.card}>
      {picture !== undefined && <Drawing source={picture} style={styles.picture} />}
      {title ? <NoScaleText value={title} style={[styles.title, centred]} /> : null}
      {message || html ? (
        <ScrollView style={styles.body}>
          {html ? (
            <HtmlComponent data={html} textColor={Colors.greyishBrownFive} />
          ) : (
            <NoScaleText value={message} style={[styles.message, centred]} />
          )}
        </ScrollView>
      ) : null}
      <View style={[styles.buttons, isStacked && styles.stacked]}>
        {buttons.map(({ text, onPress }, index) => (
          <Button
            key={text}
            text={text}
            outlined={index < buttons.length - 1}
            onPress={() => {
              close();
              onPress?.();
            }}
            style={!isStacked && styles.beside}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: 340,
    maxHeight: '80%',
    padding: 20,
    borderRadius: 20,
    backgroundColor: Colors.white,
  },
  picture: { height: 112, marginBottom: 16 },
  title: paragraph('bold', 'large'),
  centred: { textAlign: 'center' },
  body: { flexGrow: 0, marginTop: 8 },
  message: paragraph('regular', 'regular', Colors.greyishBrownFive),
  buttons: { flexDirection: 'row', gap: 12, marginTop: 20 },
  stacked: { flexDirection: 'column' },
  beside: { flex: 1 },
});
