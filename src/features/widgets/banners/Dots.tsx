// Under a carousel: which of its banners is in the middle.
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '@/core/look/Colors';

interface DotsProps {
  count: number;
  active: number;
  /**
   * Leaves out the dot of an item without renumbering the others. If item 1 of 3 has none, dots 0
   * and 2 remain, and neither is lit while item 1 is in the middle.
   */
  hasDot?: (item: number) => boolean;
  /** On a dark ground. */
  isLight?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * Keeps no state: the carousel calls for it again with the new `active` whenever another item
 * reaches the middle.
 */
export function Dots({ count, active, hasDot = () => true, isLight, style }: DotsProps) {
  const look = isLight ? light : blue;
  return (
    <View style={[styles.dots, isLight && styles.ground, style]}>
      {Array.from(
        { length: count },
        (_, item) => hasDot(item) && <View key={item} style={item === active ? look.active : look.dot} />,
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  dots: { flexDirection: 'row', alignSelf: 'center', marginTop: 8, gap: 4 },
  ground: { padding: 4, borderRadius: 6, backgroundColor: 'rgba(26, 26, 26, 0.3)' },
});

/**
 * Both kinds of dot are equally high, so the row keeps its height as the longer one moves along.
 */
const blue = StyleSheet.create({
  dot: { width: 5, height: 5, borderRadius: 3, backgroundColor: Colors.verylightSky },
  active: { width: 10, height: 5, borderRadius: 3, backgroundColor: Colors.lightSky },
});

const light = StyleSheet.create({
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: 'rgba(255, 255, 255, 0.5)' },
  active: { width: 8, height: 4, borderRadius: 2, backgroundColor: Colors.white },
});
