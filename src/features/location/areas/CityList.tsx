/*
 * Draws the cities in a scrolling card inside an overlay and marks the one that shows now. It
 * keeps no state: a tap hands the whole city to the owner, which also decides when the list goes
 * away.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Overlay } from '@/components/overlays';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import type { ServedCity } from '@/core/records/address';

interface CityListProps {
  cities: ServedCity[];
  /** The name of the one that shows. */
  shown?: string;
  /**
   * Choosing does not close the list by itself, so the owner has to do both.
   */
  onChoose: (city: ServedCity) => void;
  onClose: () => void;
}

/**
 * Rows are keyed by id but marked by name, since the name is what the owner knows of the shown
 * city. The dotted line belongs to the row below it, so the first row has none.
 */
export function CityList({ cities, shown, onChoose, onClose }: CityListProps) {
  return (
    <Overlay label="Choose a city" onClose={onClose}>
      <ScrollView style={styles.card}>
        {cities.map((city, index) => (
          <Touchable
            key={city.id}
            aria-current={city.name === shown}
            onPress={() => onChoose(city)}
            testID={`AreaListPopUPLabel${city.name}`}
            style={[styles.city, index > 0 && styles.next]}
          >
            <NoScaleText value={city.name} style={[styles.name, city.name === shown && styles.shown]} />
          </Touchable>
        ))}
      </ScrollView>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  card: {
    alignSelf: 'flex-end',
    width: '70%',
    flexGrow: 0,
    maxHeight: '80%',
    paddingHorizontal: 16,
    borderRadius: 16,
    backgroundColor: Colors.white,
  },
  city: { minHeight: 48, justifyContent: 'center' },
  next: { borderTopWidth: 1, borderStyle: 'dotted', borderColor: Colors.bordere3 },
  name: text('regular', 'regular'),
  shown: text('medium', 'regular', Colors.frogGreen),
});
