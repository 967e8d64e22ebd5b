import { ScrollView, StyleSheet, View } from 'react-native';
import { Colors } from '@/core/Colors';
import { FontFamily } from '@/core/Fonts';
import { NoScaleText } from '../NoScaleText';
import { Touchable } from '../Touchable';

export interface DialogButton {
  text: string;
  onPress?: () => void;
}

export interface DialogProps {
  title?: string;
  message?: string;
  /** The last one stands out; "OK" when there is none. */
  buttons?: DialogButton[];
  close: () => void;
}

export function Dialog({ title, message, buttons = [{ text: 'OK' }], close }: DialogProps) {
  return (
    <View style={styles.card}>
      {title ? <NoScaleText value={title} style={styles.title} /> : null}
      {message ? (
        <ScrollView style={styles.body}>
          <NoScaleText value={message} style={styles.message} />
        </ScrollView>
      ) : null}
      <View style={[styles.buttons, buttons.length > 2 && styles.stacked]}>
        {buttons.map((button, index) => {
          const main = index === buttons.length - 1;
          return (
            <Touchable
              key={button.text}
              style={[styles.button, buttons.length < 3 && styles.besideOthers, main && styles.main]}
              onPress={() => {
                close();
                button.onPress?.();
              }}
            >
              <NoScaleText value={button.text} style={[styles.text, main && styles.mainText]} />
            </Touchable>
          );
        })}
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
  title: { fontFamily: FontFamily.bold, fontSize: 16, lineHeight: 22, color: Colors.black6 },
  body: { flexGrow: 0, marginTop: 8 },
  message: { fontFamily: FontFamily.regular, fontSize: 14, lineHeight: 20, color: Colors.greyishBrownFive },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 20 },
  stacked: { flexDirection: 'column' },
  button: {
    minHeight: 44,
    paddingHorizontal: 12,
    borderRadius: 22,
    borderWidth: 1,
    borderColor: Colors.frogGreen,
    alignItems: 'center',
    justifyContent: 'center',
  },
  besideOthers: { flex: 1 },
  main: { backgroundColor: Colors.frogGreen },
  text: { fontFamily: FontFamily.medium, fontSize: 14, textAlign: 'center', color: Colors.mediumGreen },
  mainText: { color: Colors.white },
});
