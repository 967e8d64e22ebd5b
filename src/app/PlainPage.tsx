import { Pressable, StyleSheet, View } from 'react-native';
import { NoScaleText } from '@/components/NoScaleText';
import { Colors } from '@/core/Colors';
import { FontFamily } from '@/core/Fonts';

interface Props {
  title: string;
  text: string;
  button: string;
  onPress: () => void;
}

/** What the customer sees when a screen can't be drawn: two lines and one way on. */
export function PlainPage({ title, text, button, onPress }: Props) {
  return (
    <View style={styles.page}>
      <NoScaleText value={title} style={styles.title} />
      <NoScaleText value={text} style={styles.text} />
      <Pressable role="button" onPress={onPress} style={styles.button}>
        <NoScaleText value={button} style={styles.buttonText} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 32,
    backgroundColor: Colors.white,
  },
  title: { fontFamily: FontFamily.bold, fontSize: 18, textAlign: 'center', color: Colors.black6 },
  text: {
    marginTop: 8,
    fontFamily: FontFamily.regular,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    color: Colors.warmGrey,
  },
  button: {
    minWidth: 180,
    height: 46,
    marginTop: 24,
    paddingHorizontal: 24,
    borderRadius: 23,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.frogGreen,
  },
  buttonText: { fontFamily: FontFamily.bold, fontSize: 14, color: Colors.white },
});
