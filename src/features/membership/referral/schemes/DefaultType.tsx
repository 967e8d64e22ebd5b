/*
 * Draws the scheme whose head is a picture beside an amount in large figures. The head is built
 * here and handed to Scheme, which puts it on green; the conditions and the terms follow on the
 * panel, and then the children, which SchemeView fills with the parts common to all schemes.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Drawing } from '@/components/media/Drawing';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { REFER_AND_EARN } from '@/core/config/LaterUrls';
import { Colors } from '@/core/look/Colors';
import { paragraph, text } from '@/core/look/Fonts';
import type { ReferralScheme } from '@/core/records/referral';
import { DefaultTypeConditions } from '../views/DefaultTypeConditions';
import { DefaultTncView } from '../views/Terms';
import { Scheme } from './Scheme';

/** Money for each neighbour; also for schemes that this version of the app doesn't know. */
export function DefaultType({ scheme, children }: { scheme: ReferralScheme; children: ReactNode }) {
  // A fragment, so that picture and words become direct children of the row which Scheme makes
  // from headStyle.
  const head = (
    <>
      <Drawing source={REFER_AND_EARN + scheme.rne_image} style={styles.picture} />
      <View style={styles.words}>
        <NoScaleText value={scheme.header_text} style={styles.text} />
        <NoScaleText numberOfLines={1} value={scheme.header_amount} style={styles.amount} />
        <NoScaleText value={scheme.sub_header} style={styles.small} />
      </View>
    </>
  );
  // The children come last, so the code and the cities stand below the scheme's own conditions.
  return (
    <Scheme head={head} headStyle={styles.head}>
      <DefaultTypeConditions scheme={scheme} />
      <DefaultTncView record={scheme} />
      {children}
    </Scheme>
  );
}

/**
 * The picture keeps its 150 and the words share what is left: on a screen 360 wide, 360 - 16 - 150
 * = 194. The amount is held to one line, while the texts around it may wrap and make the head
 * taller.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', minHeight: 157, paddingBottom: 12, paddingRight: 16 },
  picture: { width: 150, height: 150 },
  words: { flex: 1, alignItems: 'center' },
  text: { textAlign: 'center', ...text('medium', 'medium', Colors.white), lineHeight: 21 },
  amount: { ...text('bold', 48, Colors.yellowStrip), lineHeight: 58 },
  small: { textAlign: 'center', ...paragraph('regular', 'small', Colors.white) },
});
