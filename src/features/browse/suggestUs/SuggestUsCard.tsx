// A card in a list of products, for whoever doesn't find the right one there.
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Drawing } from '@/components/media/Drawing';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import magnifier from '@/res/images/magnifier.webp';
import { SuggestUsPopup } from './SuggestUsPopup';

interface SuggestUsCardProps {
  headerTxt?: string;
  btnTxt?: string;
}

/**
 * Keeps whether the popup is open, and mounts it just for that time. Each opening therefore starts
 * with an empty form, and closing early unmounts `SuggestForm`, so that an answer still on its way
 * no longer calls `close`. Through `memo` a list that redraws leaves the card alone as long as
 * both texts are the same.
 */
export const SuggestUsCard = memo(function SuggestUsCard(props: SuggestUsCardProps) {
  const { headerTxt, btnTxt } = props;
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={styles.card}>
      <Drawing source={magnifier} style={styles.picture} />
      <View style={styles.about}>
        <NoScaleText value={headerTxt} style={styles.heading} />
        <Button text={btnTxt} onPress={() => setOpen(true)} style={styles.button} />
      </View>
      {isOpen && <SuggestUsPopup close={() => setOpen(false)} />}
    </View>
  );
});

/**
 * In `heading` the line height follows the spread, so it wins over one that `text` might bring
 * along.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    margin: 16,
    padding: 16,
    borderRadius: 16,
    backgroundColor: Colors.lightgreen5,
  },
  picture: { width: 88, height: 87 },
  about: { flex: 1, alignItems: 'flex-start', gap: 12 },
  heading: { ...text('bold', 'medium'), lineHeight: 21 },
  button: { minWidth: 130 },
});
