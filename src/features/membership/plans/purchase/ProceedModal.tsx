// Asks once more before the wallet pays.
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { HtmlComponent } from '@/components/texts/HtmlComponent';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { MEMBERSHIP_URL } from '@/core/config/LaterUrls';
import { Colors } from '@/core/look/Colors';
import { FontSize, paragraph, text } from '@/core/look/Fonts';
import { screenWidth } from '@/core/look/sizes';
import type { MembershipPlan } from '@/core/records/membership';
import { Picture } from '@/platform/Picture';
import { LongSheet } from '../../LongSheet';
import type { MembershipVisit } from '../MembershipVisit';
import { membershipActivate } from './purchase';

/**
 * Both ways out go through the visit: the cross and the first button clear `asks`, the second
 * hands over `data`, and `membershipActivate` clears `asks` itself once the service has answered.
 * What is bought is the plan that was asked about, not whatever is chosen at the time of the tap.
 */
export function ProceedModal({ data, visit }: { data: MembershipPlan; visit: MembershipVisit }) {
  // A plan without a confirmation leaves all five undefined: the label falls back to the plan's
  // name, the picture block is left out, and both buttons still work, though without words. In
  // here `text` is the service's sentence and hides the font helper of the same name, which the
  // styles below use.
  const { heading, show_image, plan_img, text, buttons } = data.membership_confirmation ?? {};
  const crossClick = () => visit.state.set({ asks: undefined });
  // The order of `buttons` matters: the first text belongs to the way back, the second to the
  // purchase. A second tap while the purchase runs does nothing, since `isBuying` is set by then.
  return (
    <LongSheet label={heading || data.name} crossClick={crossClick}>
      <NoScaleText value={heading} style={styles.heading} />
      {show_image && (
        <View style={styles.plan}>
          <Picture source={MEMBERSHIP_URL + plan_img} style={StyleSheet.absoluteFill} />
          <View style={styles.left}>
            <HtmlComponent data={data.text} fontSize={FontSize.medium} textColor={Colors.purple5} />
          </View>
          <View style={styles.right}>
            <NoScaleText value={data.cut_price} style={styles.cut} />
            <NoScaleText numberOfLines={1} value={data.price} style={styles.price} />
            <View style={styles.pill}>
              <HtmlComponent data={data.validity_text} fontSize={FontSize.small} textColor={Colors.purple5} />
            </View>
          </View>
        </View>
      )}
      <NoScaleText value={text} style={styles.text} />
      <View style={styles.buttons}>
        <Button outlined text={buttons?.[0]?.text} onPress={crossClick} style={styles.button} />
        <Button
          text={buttons?.[1]?.text}
          onPress={() => membershipActivate(visit, data)}
          style={styles.button}
        />
      </View>
    </LongSheet>
  );
}

/**
 * The plan's height follows the screen: a width of 360 gives 328 / 2.263, about 145. Its
 * `overflow` cuts the picture, which fills the whole block, to the round corners.
 */
const styles = StyleSheet.create({
  heading: { textAlign: 'center', ...paragraph('bold', 'large') },
  plan: {
    flexDirection: 'row',
    alignItems: 'center',
    height: (screenWidth - 32) / 2.263,
    marginTop: 20,
    padding: 16,
    borderRadius: 16,
    overflow: 'hidden',
  },
  left: { flex: 1 },
  right: { alignItems: 'flex-end' },
  cut: { ...text('regular', 'regular', Colors.purple7), lineHeight: 18, textDecorationLine: 'line-through' },
  price: { ...text('bold', 36, Colors.purple5), lineHeight: 44 },
  pill: {
    marginTop: 4,
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 12,
    backgroundColor: Colors.white,
  },
  text: { marginTop: 20, textAlign: 'center', ...paragraph('regular', 'regular', Colors.greyishBrownFive) },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 24 },
  button: { flex: 1 },
});
