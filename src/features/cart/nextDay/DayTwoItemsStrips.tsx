// Says above the list that some lines come a day later.
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { useAnimation } from '@/core/look/animations';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import type { CartSummary } from '@/core/records/cart';
import { Lottie } from '@/platform/Lottie';
import { selectRemoteConstants, useAppSelector } from '@/store';

interface DayTwoItemsStripsProps {
  data: CartSummary;
  scrollListToTop: () => void;
}

export function DayTwoItemsStrips({ data, scrollListToTop }: DayTwoItemsStripsProps) {
  const colors = useAppSelector((state) => selectRemoteConstants(state).t2_order);
  const ground = colors?.t2_strip_background_color;
  const animation = useAnimation('d2Lottie');
  return (
    <View style={[styles.strip, ground && { backgroundColor: ground }]}>
      {animation && <Lottie source={animation} style={styles.animation} />}
      <NoScaleText value={data.t2_cart.active_items_delivery_text} numberOfLines={2} style={styles.text} />
      <Touchable onPress={scrollListToTop} hitSlop={12} style={styles.view}>
        <NoScaleText
          value="VIEW"
          style={[styles.viewText, { color: colors?.t2_view_button_text_color ?? Colors.black6 }]}
        />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 40,
    paddingHorizontal: 16,
    backgroundColor: Colors.purple5,
  },
  animation: { width: 22, height: 22 },
  text: { flex: 1, ...text('medium', 'small', Colors.white) },
  view: { paddingHorizontal: 10, paddingVertical: 4, borderRadius: 12, backgroundColor: Colors.white },
  viewText: text('bold', 'xSmall'),
});
