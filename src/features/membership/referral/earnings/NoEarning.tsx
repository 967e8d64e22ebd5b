/*
 * Draws what the earnings page shows when its list of earnings is empty: a title, a picture, the
 * words of the invitation and the customer's code, all from one record. Nothing is asked for here;
 * the copying happens inside ClipboardComponent.
 */
import { StyleSheet, View } from 'react-native';
import { Drawing } from '@/components/media/Drawing';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { REFER_AND_EARN } from '@/core/config/LaterUrls';
import { paragraph, text } from '@/core/look/Fonts';
import type { ActiveEarningsInfo } from '@/core/records/referral';
import { ClipboardComponent } from '../views/ClipboardComponent';

/** Nobody has come yet: here is the code. */
export function NoEarning({ info = {} }: { info: ActiveEarningsInfo['no_earning'] }) {
  // The default stands in for an undefined record only; a null would not be replaced, and reading
  // its title would throw.
  return (
    <View style={styles.block}>
      <NoScaleText value={info.title} style={styles.title} />
      <Drawing source={REFER_AND_EARN + info.image} style={styles.picture} />
      <NoScaleText value={info.invitation_text} style={styles.text} />
      <View style={styles.code}>
        <ClipboardComponent record={info} isPale />
      </View>
    </View>
  );
}

/**
 * The block centres its children at their own width, so the code has to stretch itself to fill the
 * row.
 */
const styles = StyleSheet.create({
  block: { alignItems: 'center', marginTop: 32 },
  title: { textAlign: 'center', ...text('bold', 20), lineHeight: 26 },
  picture: { width: 180, height: 150, marginVertical: 20 },
  text: { textAlign: 'center', ...paragraph('bold', 'large') },
  code: { alignSelf: 'stretch' },
});
