// The choice of packaging.
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import type { PackagingHandling } from '@/core/records/cart';
import { useWatched } from '@/core/state/watched';
import type { CartVisit } from '../visit/CartVisit';
import { savePackaging, selectPrice } from '../visit/packaging';

export function PackagePriceComponent({ visit, data }: { visit: CartVisit; data: PackagingHandling }) {
  const selectedVal = useWatched(visit.state, ({ packagingCharge }) => packagingCharge ?? 0);
  useEffect(() => savePackaging(visit, selectedVal), [visit, selectedVal]);
  return (
    <View style={styles.row}>
      {data.text ? <NoScaleText value={data.text} style={styles.title} /> : null}
      <View role="radiogroup" accessibilityLabel={data.text} style={styles.options}>
        {(data.data ?? []).map(({ value }) => {
          const isSelected = value === selectedVal;
          return (
            <Touchable
              key={value}
              role="radio"
              aria-checked={isSelected}
              hitSlop={8}
              onPress={() => selectPrice(visit, value)}
              style={[styles.option, isSelected && styles.selected]}
            >
              <NoScaleText value={`₹${value}`} style={[styles.price, isSelected && styles.selectedPrice]} />
            </Touchable>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    marginBottom: 12,
    paddingHorizontal: 16,
  },
  title: { flex: 1, ...text('bold', 'small') },
  options: { flexDirection: 'row', gap: 8 },
  option: {
    width: 37,
    height: 30,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: Colors.greyC4,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.whiteNine,
  },
  selected: { borderColor: Colors.cadmiumGreen, backgroundColor: Colors.cadmiumGreen },
  price: text('medium', 'small'),
  selectedPrice: { color: Colors.white },
});
