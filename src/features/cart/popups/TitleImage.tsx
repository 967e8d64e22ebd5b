// The picture above a popup's title.
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/core/look/Colors';
import { screenWidth } from '@/core/look/sizes';
import { Icon } from '@/platform/Icon';
import type { CartPopup } from '../visit/popups';

const WIDTH = screenWidth - 30;

const colors = {
  bag: { color: Colors.cadmiumGreen, ground: Colors.lightgreen5 },
  alert: { color: Colors.orange4, ground: Colors.oldLace2 },
  info: { color: Colors.darkSkyBlueTwo, ground: Colors.lightskyblue1 },
};

export function TitleImage({ icon }: { icon: CartPopup['picture'] }) {
  const { color, ground } = colors[icon];
  return (
    <View aria-hidden style={[styles.place, { backgroundColor: ground }]}>
      {leaves.map((leaf, index) => (
        <View key={index} style={[styles.leaf, leaf, { backgroundColor: color }]} />
      ))}
      <View style={styles.sign}>
        <Icon name={icon} size={40} color={color} strokeWidth={1.5} />
      </View>
    </View>
  );
}

const leaves = [
  { left: '8%', top: 18, transform: [{ rotate: '-20deg' }] },
  { left: '20%', bottom: 16, transform: [{ rotate: '35deg' }, { scale: 0.7 }] },
  { right: '10%', bottom: 22, transform: [{ rotate: '160deg' }] },
  { right: '22%', top: 14, transform: [{ rotate: '70deg' }, { scale: 0.7 }] },
] as const;

const styles = StyleSheet.create({
  place: { width: WIDTH, height: WIDTH / 2.801, alignItems: 'center', justifyContent: 'center' },
  // The card cuts the picture off at the right.
  sign: {
    right: 5,
    width: 76,
    height: 76,
    borderRadius: 38,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
  },
  leaf: {
    position: 'absolute',
    width: 30,
    height: 18,
    borderTopLeftRadius: 18,
    borderBottomRightRadius: 18,
    opacity: 0.25,
  },
});
