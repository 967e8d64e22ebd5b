// One thing that was earned: a product or a coupon.
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Drawing } from '@/components/media/Drawing';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { SMALL_IMAGE_URL } from '@/core/config/AppUrls';
import { REFER_AND_EARN } from '@/core/config/LaterUrls';
import { Colors } from '@/core/look/Colors';
import { paragraph, text } from '@/core/look/Fonts';
import type { SavingsEntry } from '@/core/records/cart';
import { Picture } from '@/platform/Picture';
import { Expiry } from './Expiry';
import { FreePrice } from './FreePrice';

/**
 * For a list of several: narrow, and without an expiry even if the entry has one.
 */
export const SavingsListItem = ({ item }: { item: SavingsEntry }) => <Card item={item} width={130} />;

/** The only one: with room to say until when it can be had. */
export function SavingsListSingleItem({ item, clockIcon }: { item: SavingsEntry; clockIcon?: string }) {
  // Products and coupons keep their expiry in different fields. Without one, the card gets `null`
  // for its child and is drawn like a narrow one, only wider.
  const expiry = item.is_item ? item.referral_expiry_date : item.coupon_expiry_slot_msg;
  return (
    <Card item={item} width={270}>
      {expiry ? <Expiry value={expiry} clockIcon={clockIcon} style={styles.expiry} /> : null}
    </Card>
  );
}

/**
 * The common card: banner, round badge, texts, and below them whatever the caller adds. The width
 * comes from the caller, since it is the only measure that differs between the two forms.
 */
function Card({ item, width, children }: { item: SavingsEntry; width: number; children?: ReactNode }) {
  // `is_item` picks the set of fields to read: name, pack and small image for a product; heading,
  // sub-heading and icon for a coupon. Only a product has a price line. The two kinds of image
  // also lie under different base addresses.
  const { is_item, name, heading, pack_qt, sub_heading } = item;
  return (
    <View style={[styles.card, { width }]}>
      <Picture source={REFER_AND_EARN + item.banner_image} style={styles.banner} />
      <View style={styles.badge}>
        <Drawing
          source={is_item ? SMALL_IMAGE_URL + item.small_image_id : REFER_AND_EARN + item.icon}
          style={styles.picture}
        />
      </View>
      <View style={[styles.body, !children && styles.evenBody]}>
        <NoScaleText value={is_item ? name : heading} numberOfLines={2} style={styles.title} />
        <NoScaleText value={is_item ? pack_qt : sub_heading} numberOfLines={2} style={styles.text} />
        {is_item && <FreePrice usual={item.strike_through_price} />}
      </View>
      {children}
    </View>
  );
}

/**
 * The badge is 50 high and pulled up by 25, so half of it lies over the banner. The body has a
 * fixed height only when nothing follows it: 80 under a banner of 70 keeps cards in a row equally
 * high, with one line of title or two.
 */
const styles = StyleSheet.create({
  card: {
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Colors.lightSageSeven,
    backgroundColor: Colors.white,
    overflow: 'hidden',
  },
  banner: { height: 70 },
  badge: {
    alignSelf: 'center',
    width: 50,
    height: 50,
    marginTop: -25,
    borderRadius: 25,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
    boxShadow: `0 1px 4px ${Colors.shadowColor}`,
  },
  picture: { width: 38, height: 38 },
  body: { alignItems: 'center', gap: 2, paddingTop: 4, paddingHorizontal: 8, paddingBottom: 12 },
  // Neighbours end together.
  evenBody: { height: 80 },
  title: { ...text('bold', 'small'), lineHeight: 15, textAlign: 'center' },
  text: { ...paragraph('regular', 'xSmall', Colors.warmGrey), textAlign: 'center' },
  expiry: { justifyContent: 'center' },
});
