// What the service shows above the product: one large picture, or a strip with two lines and a smaller picture.
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { SUBSCRIPTION_IMAGES } from '@/core/config/LaterUrls';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import type { ProductSubscriptionInfo } from '@/core/records/subscription';
import { Picture } from '@/platform/Picture';

export const Banners = memo(function Banners({ info }: { info: ProductSubscriptionInfo }) {
  const { new_subs_banner_image: whole, big_banner_image: big, subs_type_banner_details: strip } = info;
  if (whole) return <Picture source={SUBSCRIPTION_IMAGES + whole} style={[styles.top, styles.whole]} />;
  if (!strip?.banner_image && !big) return null;
  return (
    <View style={styles.top}>
      {strip?.banner_image ? (
        <View style={styles.strip}>
          <Picture source={SUBSCRIPTION_IMAGES + strip.banner_image} style={StyleSheet.absoluteFill} />
          <NoScaleText value={strip.normal_banner_text} numberOfLines={1} style={styles.text} />
          <NoScaleText value={strip.bold_banner_text} numberOfLines={1} style={styles.bold} />
        </View>
      ) : null}
      {big ? <Picture source={SUBSCRIPTION_IMAGES + big} style={styles.big} /> : null}
    </View>
  );
});

/** Between the parts of the page, and above the first one. */
export const PAGE_GAP = 14;

const styles = StyleSheet.create({
  // Up to the header.
  top: { marginTop: -PAGE_GAP, gap: 10 },
  whole: { width: '100%', aspectRatio: 1.39 },
  strip: { width: '100%', aspectRatio: 6, alignItems: 'center', justifyContent: 'center' },
  text: text('regular', 'regular', Colors.white),
  bold: text('bold', 19, Colors.white),
  big: { width: '100%', aspectRatio: 1.875 },
});
