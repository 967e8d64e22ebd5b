import { StyleSheet, View } from 'react-native';
import { Drawing } from '@/components/media/Drawing';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { REFER_AND_EARN } from '@/core/config/LaterUrls';
import { Colors } from '@/core/look/Colors';
import { FontSize, text } from '@/core/look/Fonts';
import { type NextOrderEarning, Scheme_Type } from '@/core/records/referral';
import { Picture } from '@/platform/Picture';
import { pictureOf } from './pictureOf';

export const CARD_GAP = 10;
const CARD = 130;
/** The only one is as wide as two. */
export const WIDE_CARD = 2 * CARD + CARD_GAP;

export function NextOrderCard({ earning, isWide }: { earning: NextOrderEarning; isWide: boolean }) {
  const isProduct = earning.scheme_type === Scheme_Type.PRODUCT_TYPE;
  return (
    <View style={[styles.card, isWide && styles.wide]}>
      <Picture source={REFER_AND_EARN + earning.banner_image} style={styles.banner} />
      <View style={styles.thumbnail}>
        <Drawing source={pictureOf(earning, earning.thumbnail_image)} style={styles.picture} />
      </View>
      <View style={styles.words}>
        <NoScaleText
          numberOfLines={isWide ? 1 : 2}
          value={earning.name}
          style={[styles.name, isWide && styles.wideName]}
        />
        {isProduct ? (
          <>
            <NoScaleText numberOfLines={1} value={earning.pack_qt} style={styles.small} />
            <View style={styles.prices}>
              <NoScaleText value={earning.free_text} style={styles.free} />
              <NoScaleText value={earning.striked_price} style={[styles.small, styles.struck]} />
            </View>
          </>
        ) : (
          <>
            <NoScaleText numberOfLines={1} value={earning.using_text} style={styles.small} />
            <NoScaleText numberOfLines={2} value={earning.scheme_text} style={styles.small} />
          </>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: CARD,
    minHeight: 179,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: Colors.whiteSeven,
    overflow: 'hidden',
  },
  wide: { width: WIDE_CARD, minHeight: 165 },
  banner: { width: '100%', height: 70 },
  thumbnail: {
    alignSelf: 'center',
    width: 50,
    height: 50,
    marginTop: -30,
    borderRadius: 25,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
  },
  picture: { width: 40, height: 40 },
  words: { alignItems: 'center', gap: 2, padding: 8, paddingTop: 4 },
  name: { textAlign: 'center', ...text('bold', 'small'), lineHeight: 15 },
  wideName: { fontSize: FontSize.regular, lineHeight: 18 },
  small: { textAlign: 'center', ...text('regular', 'small', Colors.greyBlack), lineHeight: 15 },
  prices: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  free: { ...text('bold', 'medium', Colors.cadmiumGreen), lineHeight: 20 },
  struck: { textDecorationLine: 'line-through' },
});
