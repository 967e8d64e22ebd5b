// What a page or a list shows when it has nothing to show, with the next step when there is one.
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/core/Colors';
import { FontFamily, FontSize } from '@/core/Fonts';
import { Picture, type PictureSource } from '@/platform/Picture';
import { Button } from './Button';
import { NoScaleText } from './NoScaleText';

interface EmptyStateProps {
  picture: PictureSource;
  title: string;
  text?: string;
  button?: string;
  onPress?: () => void;
}

export function EmptyState({ picture, title, text, button, onPress }: EmptyStateProps) {
  return (
    <View style={styles.place}>
      <View style={styles.ground}>
        <Picture source={picture} fit="contain" placeholder={false} style={styles.picture} />
      </View>
      <NoScaleText value={title} style={styles.title} />
      {text ? <NoScaleText value={text} style={styles.text} /> : null}
      {button ? <Button text={button} onPress={onPress} style={styles.button} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 32 },
  ground: {
    width: 144,
    height: 144,
    marginBottom: 20,
    borderRadius: 72,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.lightgreen5,
  },
  picture: { width: 96, height: 96 },
  title: {
    fontFamily: FontFamily.bold,
    fontSize: FontSize.large,
    lineHeight: 24,
    textAlign: 'center',
    color: Colors.black6,
  },
  text: {
    marginTop: 8,
    fontFamily: FontFamily.regular,
    fontSize: FontSize.regular,
    lineHeight: 20,
    textAlign: 'center',
    color: Colors.greyishBrownFive,
  },
  button: { minWidth: 160, marginTop: 24, paddingHorizontal: 24 },
});
