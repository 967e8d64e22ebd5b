/*
 * Draws the schemes for rewards and coupons, which differ only in the texts and the picture of
 * their record. The head stacks both texts over a large picture and goes to Scheme; the terms and
 * then the children follow on the panel.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Drawing } from '@/components/media/Drawing';
import { HtmlComponent } from '@/components/texts/HtmlComponent';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { REFER_AND_EARN } from '@/core/config/LaterUrls';
import { Colors } from '@/core/look/Colors';
import { FontSize, paragraph } from '@/core/look/Fonts';
import type { ReferralScheme } from '@/core/records/referral';
import { Type1TncComp } from '../views/Terms';
import { Scheme } from './Scheme';

/** Reward money or a coupon, in the words of the service. */
export function RewardAndCouponType({ scheme, children }: { scheme: ReferralScheme; children: ReactNode }) {
  // The picture has to stay last, as it is the part that reaches past the green.
  const head = (
    <>
      <NoScaleText value={scheme.header_text} style={styles.text} />
      <HtmlComponent data={scheme.scheme_text} fontSize={FontSize.xxxLarge} textColor={Colors.white} />
      <Drawing source={REFER_AND_EARN + scheme.rne_image} style={styles.picture} />
    </>
  );
  return (
    <Scheme head={head} headStyle={styles.head}>
      <View style={styles.below}>
        <Type1TncComp record={scheme} />
      </View>
      {children}
    </Scheme>
  );
}

/**
 * The negative margin makes the green end 40 before the head does, and the picture's own -4 adds
 * to that, so it reaches 44 below the edge. The margin of 20 moves the terms down beneath it.
 */
const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: 6, paddingTop: 16, paddingHorizontal: 24, marginBottom: -40 },
  text: { textAlign: 'center', ...paragraph('medium', 'large', Colors.white) },
  // It hangs over the lower edge.
  picture: { width: 180, height: 180, marginBottom: -4 },
  below: { marginTop: 20 },
});
