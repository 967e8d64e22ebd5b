/*
 * Lays out one referral scheme from its record alone, with no state and no requests of its own.
 * The picture and the three header texts are built first and handed to the shared frame as its
 * head. The conditions, the terms and whatever the caller nests follow as the body, in that order.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { NoScaleText } from '@/components/NoScaleText';
import { Colors } from '@/core/Colors';
import { FontFamily, FontSize } from '@/core/Fonts';
import { REFER_AND_EARN } from '@/core/LaterUrls';
import type { ReferralScheme } from '@/core/records/referral';
import { Picture } from '@/platform/Picture';
import { DefaultTypeConditions } from '../views/DefaultTypeConditions';
import { DefaultTncView } from '../views/Terms';
import { Scheme } from './Scheme';

/** Money for each neighbour; also for schemes that this version of the app doesn't know. */
export function DefaultType({ scheme, children }: { scheme: ReferralScheme; children: ReactNode }) {
  // A fragment without a wrapper: the picture and the words become direct children of whatever
  // takes the head style, which sets them side by side.
  const head = (
    <>
      <Picture
        source={REFER_AND_EARN + scheme.rne_image}
        fit="contain"
        placeholder={false}
        style={styles.picture}
      />
      <View style={styles.words}>
        <NoScaleText value={scheme.header_text} style={styles.text} />
        <NoScaleText numberOfLines={1} value={scheme.header_amount} style={styles.amount} />
        <NoScaleText value={scheme.sub_header} style={styles.small} />
      </View>
    </>
  );
  return (
    <Scheme head={head} headStyle={styles.head}>
      <DefaultTypeConditions scheme={scheme} />
      <DefaultTncView record={scheme} />
      {children}
    </Scheme>
  );
}

/**
 * The picture's 150 and the bottom padding of 12 make 162, already above the minimum height.
 * Single lines of 21, 58 and 16 come to 95, so the texts can wrap for another 55 before they make
 * the head taller.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', minHeight: 157, paddingBottom: 12, paddingRight: 16 },
  picture: { width: 150, height: 150 },
  words: { flex: 1, alignItems: 'center' },
  text: {
    textAlign: 'center',
    fontFamily: FontFamily.medium,
    fontSize: FontSize.medium,
    lineHeight: 21,
    color: Colors.white,
  },
  amount: { fontFamily: FontFamily.bold, fontSize: 48, lineHeight: 58, color: Colors.yellowStrip },
  small: {
    textAlign: 'center',
    fontFamily: FontFamily.regular,
    fontSize: FontSize.small,
    lineHeight: 16,
    color: Colors.white,
  },
});
