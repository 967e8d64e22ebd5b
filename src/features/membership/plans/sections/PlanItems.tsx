import { ScrollView, StyleSheet, View } from 'react-native';
import { FreeBadge } from '@/components/marks/FreeBadge';
import { Drawing } from '@/components/media/Drawing';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { SMALL_IMAGE_URL } from '@/core/config/AppUrls';
import { Colors } from '@/core/look/Colors';
import { paragraph, text } from '@/core/look/Fonts';
import { screenWidth } from '@/core/look/sizes';
import type { MembershipPlan } from '@/core/records/membership';

/** The products that the plan brings. */
export function PlanItems({ plan }: { plan: MembershipPlan }) {
  return (
    <View style={styles.block}>
      <NoScaleText value={plan.items_header} style={styles.title} />
      <NoScaleText value={plan.items_text} style={styles.text} />
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {plan.items?.map(({ is_free, image, prod_name, pack_qt, price, strike_price }, index) => (
          <View key={index} style={styles.item}>
            <Drawing source={SMALL_IMAGE_URL + image} style={styles.picture} />
            {is_free && <FreeBadge />}
            <NoScaleText numberOfLines={1} value={prod_name} style={styles.name} />
            <NoScaleText numberOfLines={1} value={pack_qt} style={styles.text} />
            <View style={styles.prices}>
              <NoScaleText value={price} style={styles.name} />
              <NoScaleText value={strike_price} style={[styles.text, styles.struck]} />
            </View>
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingTop: 12, paddingBottom: 14, backgroundColor: Colors.purple8 },
  title: { paddingHorizontal: 14, ...text('bold', 'regular', Colors.purple5), lineHeight: 18 },
  text: { paddingHorizontal: 14, ...paragraph('regular', 'small', Colors.purple7) },
  row: { gap: 10, paddingTop: 12, paddingHorizontal: 14 },
  item: {
    width: screenWidth / 2.74,
    paddingVertical: 10,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: Colors.white,
  },
  picture: { alignSelf: 'center', width: screenWidth / 3.75, height: screenWidth / 3.75, marginBottom: 6 },
  name: { paddingLeft: 14, ...text('bold', 'regular'), lineHeight: 18 },
  prices: { flexDirection: 'row', alignItems: 'center', marginTop: 4 },
  struck: { paddingHorizontal: 6, textDecorationLine: 'line-through' },
});
