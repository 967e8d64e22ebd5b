// Above the lines of one delivery: when it comes, how many lines it has, and what they cost.
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { DottedUnderline } from '@/components/marks/DottedUnderline';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { getPriceTxt } from '@/core/cart';
import { REFER_AND_EARN_URL } from '@/core/config/LaterUrls';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import type { CartPart } from '@/core/records/cart';
import { Picture } from '@/platform/Picture';
import { selectRemoteConstants, useAppSelector } from '@/store';

interface SectionHeaderProps {
  part: CartPart;
  /** Of the next-day part, which can be taken out as a whole. */
  removeAll?: () => void;
}

export function SectionHeader({ part, removeAll }: SectionHeaderProps) {
  const t2_order = useAppSelector((state) => selectRemoteConstants(state).t2_order);
  const { icon_rider, delivery_text, delivery_slot_preference_time } = part.delivery_timing ?? {};
  if (!delivery_text || part.active_items.length === 0) return null;

  const ground = removeAll && { backgroundColor: t2_order?.t2_background_color };
  const small = [styles.small, removeAll && t2_order?.t2_text_color && { color: t2_order.t2_text_color }];
  return (
    <View style={[styles.header, ground]}>
      <View style={styles.line}>
        <Picture source={REFER_AND_EARN_URL + icon_rider} placeholder={false} style={styles.rider} />
        <NoScaleText value={delivery_text} numberOfLines={2} style={styles.day} />
        {removeAll ? (
          <Touchable onPress={removeAll} hitSlop={10} style={styles.remove}>
            <Picture
              source={REFER_AND_EARN_URL + part.t2_cart_clear_icon}
              placeholder={false}
              style={styles.bin}
            />
            <View>
              <NoScaleText value="Remove all" style={styles.removeText} />
              <DottedUnderline />
            </View>
          </Touchable>
        ) : delivery_slot_preference_time ? (
          <NoScaleText value={delivery_slot_preference_time} style={styles.time} />
        ) : null}
      </View>
      <View style={styles.line}>
        <NoScaleText value={part.active_items_count_text} style={[small, styles.count]} />
        <NoScaleText value={`Total: ${getPriceTxt(part.items_total_with_reward ?? 0)}`} style={small} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    gap: 6,
    paddingHorizontal: 16,
    paddingTop: 14,
    paddingBottom: 10,
    borderBottomWidth: 1,
    borderColor: Colors.whiteSeven,
    backgroundColor: Colors.white,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  rider: { width: 24, height: 24 },
  day: { flex: 1, ...text('bold', 'medium') },
  time: {
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: Colors.bordere3,
    ...text('medium', 'small'),
  },
  remove: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  bin: { width: 14, height: 14 },
  removeText: text('medium', 'small', Colors.warmGrey),
  small: text('medium', 'small', Colors.greyishBrownFive),
  count: { flex: 1 },
});
