// What a page or a list shows when it has nothing to show, with the next step when there is one.
import { StyleSheet, View } from 'react-native';
import { Drawing } from '@/components/media/Drawing';
import { Colors } from '@/core/look/Colors';
import type { PictureSource } from '@/platform/Picture';
import { Button } from '../buttons/Button';
import { centredTexts } from '../texts/centredTexts';
import { NoScaleText } from '../texts/NoScaleText';

/**
 * Only the picture and the title are required. An empty `text` or `button` counts as none, so a
 * string from the service can be passed on as it came.
 */
interface EmptyStateProps {
  picture: PictureSource;
  title: string;
  text?: string;
  button?: string;
  /**
   * Reached through the button alone: without a `button` text it's never called.
   */
  onPress?: () => void;
}

export function EmptyState({ picture, title, text, button, onPress }: EmptyStateProps) {
  return (
    <View style={styles.place}>
      <View style={styles.ground}>
        <Drawing source={picture} style={styles.picture} />
      </View>
      <NoScaleText value={title} style={centredTexts.title} />
      {text ? <NoScaleText value={text} style={[centredTexts.text, styles.text]} /> : null}
      {button ? <Button text={button} onPress={onPress} style={styles.button} /> : null}
    </View>
  );
}

/**
 * The ground is a circle, its radius of 72 being half of 144, and the picture of 96 leaves 24 free
 * on each side. `flexGrow` lets the place fill spare height and centre its content there.
 */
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
  text: { marginTop: 8 },
  button: { minWidth: 160, marginTop: 24, paddingHorizontal: 24 },
});
