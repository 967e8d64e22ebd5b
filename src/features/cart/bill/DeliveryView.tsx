// The delivery charge, and on the Cart what it depends on.
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { IMG } from '@/core/config/AppUrls';
import { Colors } from '@/core/look/Colors';
import { FontFamily, text } from '@/core/look/Fonts';
import { screenWidth } from '@/core/look/sizes';
import type { BillRow } from '@/core/records/cart';
import { Picture } from '@/platform/Picture';
import { pressStart } from '@/platform/pressStart';
import { BillLine } from './TextView';

interface DeliveryViewProps {
  row: BillRow;
  /** Without it there are no slabs to see. */
  toggleInfo?: () => void;
  isInfoOpen?: boolean;
}

export function DeliveryView({ row, toggleInfo, isInfoOpen }: DeliveryViewProps) {
  return (
    <BillLine row={row} color={row.info_text_color}>
      {toggleInfo && row.show_info_button && (
        <View>
          <Touchable
            onPress={toggleInfo}
            {...pressStart(keepToIcon)}
            hitSlop={{ top: 25, bottom: 25, left: 15, right: 15 }}
            accessibilityLabel="How the delivery charge is worked out"
            aria-expanded={isInfoOpen}
          >
            <Picture source={IMG + row.info_button_icon} placeholder={false} style={styles.icon} />
          </Touchable>
          {isInfoOpen && <InfoBoxTile slabs={row.info_button_list ?? []} />}
        </View>
      )}
    </BillLine>
  );
}

/** Any other press closes the box. */
const keepToIcon = (event: { stopPropagation(): void }) => event.stopPropagation();

function InfoBoxTile({ slabs }: { slabs: NonNullable<BillRow['info_button_list']> }) {
  return (
    <View style={styles.box}>
      {slabs.map(({ order_range, delivery_charge, free_text_eligible }, index) => (
        <View key={index} style={styles.slab}>
          <NoScaleText value={order_range} style={styles.text} />
          <NoScaleText value={delivery_charge} style={[styles.text, free_text_eligible && styles.free]} />
        </View>
      ))}
      <View style={styles.pointer} />
    </View>
  );
}

const styles = StyleSheet.create({
  icon: { width: 12, height: 12 },
  box: {
    position: 'absolute',
    bottom: 20,
    left: -60,
    width: screenWidth - 105,
    gap: 8,
    padding: 12,
    borderRadius: 8,
    backgroundColor: Colors.lightBlack,
  },
  slab: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  text: text('regular', 'small', Colors.white),
  free: { fontFamily: FontFamily.bold, color: Colors.apple },
  pointer: {
    position: 'absolute',
    bottom: -4,
    left: 61,
    width: 10,
    height: 10,
    backgroundColor: Colors.lightBlack,
    transform: [{ rotate: '45deg' }],
  },
});
