// Who brings the order, with a number to call.
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { DottedRule } from '@/components/marks/DottedRule';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import type { BillDetailsData } from '@/core/records/cart';
import { openAddress } from '@/platform/opener';
import { isIos } from '@/platform/os';

export function PartnerDetailsView({ partner }: { partner: BillDetailsData['partner_details'] }) {
  if (!partner?.heading || !partner.contact) return null;
  const { heading, sub_heading, contact } = partner;
  const callPartner = () => openAddress(`${isIos ? 'telprompt' : 'tel'}:${contact}`, ['tel', 'telprompt']);
  return (
    <View style={styles.place}>
      <DottedRule style={styles.rule} />
      <NoScaleText value={heading} style={styles.text} />
      <View style={styles.line}>
        <NoScaleText value={sub_heading} numberOfLines={1} style={[styles.text, styles.about]} />
        <Touchable onPress={callPartner} accessibilityLabel={`Call ${contact}`}>
          <NoScaleText value={contact} style={styles.contact} />
        </Touchable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { gap: 6, marginTop: 12, paddingHorizontal: 16, alignItems: 'flex-end' },
  rule: { alignSelf: 'stretch' },
  line: { flexDirection: 'row', justifyContent: 'flex-end', gap: 4, width: '100%' },
  about: { flexShrink: 1, maxWidth: '70%' },
  text: text('regular', 'small'),
  contact: { ...text('medium', 'small', Colors.darkSkyBlueTwo), textDecorationLine: 'underline' },
});
