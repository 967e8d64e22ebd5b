// How a complaint ended. It has to be answered: the form behind it is done with.
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { ProceedButton } from '@/components/buttons/ProceedButton';
import { DashedRule } from '@/components/marks/DashedRule';
import { Drawing } from '@/components/media/Drawing';
import { Overlay } from '@/components/overlays';
import { HelpCenterPopup } from '@/components/shared/HelpCenterPopup';
import { HtmlComponent } from '@/components/texts/HtmlComponent';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { CLOSE_BTN_TEXT } from '@/core/config/AppTexts';
import { SMALL_IMAGE_URL } from '@/core/config/AppUrls';
import { Colors } from '@/core/look/Colors';
import { FontSize } from '@/core/look/Fonts';
import { screenHeight } from '@/core/look/sizes';
import type { TicketRefund } from '@/core/records/help';
import { Lottie } from '@/platform/Lottie';
import { Picture } from '@/platform/Picture';
import thumbsUp from '@/res/images/thumbs_up.webp';
import redirect from '@/res/redirect.json';
import { look } from '../parts/look';
import type { Outcome } from './TicketVisit';

/**
 * Draws one outcome of the visit. Ticket passes the visit's leave as onLeave, and leave picks the
 * next screen by itself, so the box need not know where a button leads.
 */
export function ResultBox({ outcome, onLeave }: { outcome: Outcome; onLeave: () => void }) {
  // This outcome brings the texts of its own popup, which may be an empty object when the service
  // sent none. Button and cross both call onLeave, so closing the popup also leads on.
  if (outcome.kind === 'notDelivered') {
    return <HelpCenterPopup data={outcome.popup} onBtnClick={onLeave} crossClick={onLeave} />;
  }
  // No button here, and onLeave goes unused: the visit has set a timer that leaves by itself after
  // two seconds. A button would be a second way to the same step.
  if (outcome.kind === 'chat') {
    return (
      <Overlay label="Redirecting to WhatsApp">
        <View style={styles.card}>
          <Lottie source={redirect} style={styles.moving} />
          <NoScaleText value="Redirecting to WhatsApp" style={look.title} />
          <NoScaleText value={outcome.text} style={[look.note, look.centred]} />
        </View>
      </Overlay>
    );
  }
  // Only refund and plain are left at this point. A refund lists its sums and closes with a fixed
  // text; a plain outcome carries its own button text, "Close" or "Go to Tickets", because the
  // visit knows which case led to it.
  return (
    <Overlay label="Your complaint">
      <View style={styles.card}>
        <Drawing source={thumbsUp} style={styles.picture} />
        {outcome.kind === 'refund' ? (
          <Refund {...outcome.refund} />
        ) : (
          <>
            <NoScaleText value={outcome.title} style={look.headline} />
            {outcome.text ? <NoScaleText value={outcome.text} style={[look.text, look.centred]} /> : null}
          </>
        )}
        <View style={styles.wide}>
          {outcome.kind === 'refund' ? (
            <Button
              outlined
              text={CLOSE_BTN_TEXT}
              onPress={onLeave}
              testID={`${CLOSE_BTN_TEXT}ClickAddress`}
            />
          ) : (
            <ProceedButton btnText={outcome.button} onClick={onLeave} />
          )}
        </View>
      </View>
    </Overlay>
  );
}

/** The sum first, then what for. */
function Refund({ refund_msg, issues = [] }: TicketRefund) {
  // The message goes through HtmlComponent, so it may hold markup, while the rows below are plain
  // text. Without issues the list is empty and the message stands alone above the rule. Rows are
  // keyed by their place, which serves as long as the list isn't reordered while it shows.
  return (
    <>
      <HtmlComponent data={refund_msg} textColor={Colors.black6} fontSize={FontSize.large} />
      <View style={styles.wide}>
        <DashedRule />
      </View>
      <ScrollView style={[styles.wide, styles.products]} persistentScrollbar>
        {issues.map(({ image, prod_name, issue_title, refund_amount }, index) => (
          <View key={index} style={styles.product}>
            <Picture source={SMALL_IMAGE_URL + image} fit="contain" style={styles.thumbnail} />
            <View style={styles.texts}>
              <NoScaleText value={prod_name} style={look.text} />
              <NoScaleText value={issue_title} style={look.note} />
            </View>
            <NoScaleText value={`₹${refund_amount}`} style={look.title} />
          </View>
        ))}
      </ScrollView>
    </>
  );
}

/** Four rows and a little of the next one show. */
const ROW_HEIGHT = 0.064 * screenHeight;

/**
 * On a screen 800 high a row is at least 51.2 and the list at most 215.04, so a fifth row is cut
 * off and hints at scrolling. `flexGrow: 0` keeps a short list as low as its rows: two of them
 * take 102.4 and leave no gap above the button. `minHeight` lets a row with a long name grow.
 */
const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    width: '100%',
    alignItems: 'center',
    gap: 12,
    padding: 20,
    borderRadius: 20,
    backgroundColor: Colors.white,
  },
  picture: { width: 80, height: 70 },
  moving: { width: 80, height: 80 },
  wide: { alignSelf: 'stretch' },
  products: { flexGrow: 0, maxHeight: 4.2 * ROW_HEIGHT },
  product: { minHeight: ROW_HEIGHT, flexDirection: 'row', alignItems: 'center', gap: 12 },
  thumbnail: { width: 40, height: 40 },
  texts: { flex: 1 },
});
