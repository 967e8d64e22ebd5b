// Explains an offer. Without one it explains reward money, in the service's words.
import { Fragment, useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { ClosableSheet } from '@/components/overlays/ClosableSheet';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { howToApplyRerward } from '@/core/api/wallet';
import { Colors } from '@/core/look/Colors';
import { FontFamily, paragraph } from '@/core/look/Fonts';
import type { OfferBenefitInfo } from '@/core/records/payment';
import { createNewest } from '@/core/state/newest';
import { Picture } from '@/platform/Picture';
import { selectAccessToken, useAppStore } from '@/store';

/**
 * How long the spinner stays after an answer without an explanation, before the sheet closes by
 * itself.
 */
const GIVE_UP_MS = 1000;

interface BenefitModalProps {
  /** What to say of the offer. */
  data?: OfferBenefitInfo;
  /** Closes it. */
  showBenefitModal: () => void;
}

/**
 * Shows `data` at once when it is given. Without it a spinner stands in the sheet while the
 * explanation is fetched, and the answer then fills the same sheet.
 */
export function BenefitModal({ data, showBenefitModal }: BenefitModalProps) {
  const store = useAppStore();
  // Only the first `data` is taken: a later change of the prop doesn't reach a sheet that is
  // already open.
  const [content, setContent] = useState(data);
  // Calls the newest showBenefitModal from the timer without being a dependency, so a parent that
  // passes a new function on each render doesn't start the request again.
  const close = useEffectEvent(showBenefitModal);
  const isKnown = content !== undefined;

  // Depends on whether there is content, not on the content itself. Once the answer is set,
  // isKnown turns true, the cleanup runs and the effect returns early, so nothing is fetched
  // twice.
  useEffect(() => {
    if (isKnown) return;
    const newest = createNewest();
    let timer: ReturnType<typeof setTimeout>;
    newest.of(howToApplyRerward(selectAccessToken(store.getState()))).then((answer) => {
      // Success without data counts as a failure and starts the timer. An empty answer does
      // neither.
      if (answer?.success && answer.data) setContent(answer.data);
      else if (answer) timer = setTimeout(close, GIVE_UP_MS);
    });
    // When the sheet goes before the timer fires, the timer must go with it, or showBenefitModal
    // would be called for a sheet already closed. Clearing a timer that was never set does
    // nothing.
    return () => {
      newest.drop();
      clearTimeout(timer);
    };
  }, [isKnown, store]);

  return (
    <ClosableSheet
      label={content?.bold_title || 'Offer'}
      onClose={showBenefitModal}
      style={!content && styles.waiting}
    >
      {content ? <Content {...content} /> : <ActivityIndicator size="large" color={Colors.white} />}
    </ClosableSheet>
  );
}

/**
 * The picture stands before the third point, at index 2, so an offer with two points or fewer
 * doesn't show it. The list defaults to empty, so an explanation without points is just its
 * heading.
 */
function Content({ bold_title, light_title, bullet_points = [], image_link }: OfferBenefitInfo) {
  return (
    <ScrollView>
      <View style={styles.heading}>
        <NoScaleText value={bold_title} style={styles.title} />
        <NoScaleText value={light_title} style={[styles.title, styles.lightTitle]} />
      </View>
      {bullet_points.map(({ line, is_bold }, index) => (
        <Fragment key={index}>
          {index === 2 && image_link ? (
            <Picture source={image_link} fit="contain" style={styles.picture} />
          ) : null}
          <View style={styles.point}>
            <NoScaleText value="." style={styles.bullet} />
            <NoScaleText value={line} style={[styles.line, is_bold && styles.boldLine]} />
          </View>
        </Fragment>
      ))}
    </ScrollView>
  );
}

/**
 * `lightTitle` and `boldLine` are laid over `title` and `line`, so they hold only the font and
 * colour that differ.
 */
const styles = StyleSheet.create({
  waiting: { height: 160, justifyContent: 'center', backgroundColor: 'transparent' },
  heading: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 5, marginBottom: 12 },
  title: paragraph('bold', 'medium'),
  lightTitle: { fontFamily: FontFamily.regular, color: Colors.warmGrey },
  picture: { height: 128, marginVertical: 8 },
  point: { flexDirection: 'row', gap: 8, marginBottom: 8 },
  // Lifted to the middle of the line beside it: in a low line of its own Android would cut the dot.
  bullet: { marginTop: -8, ...paragraph('bold', 'xLarge', Colors.midGrey) },
  line: { flex: 1, ...paragraph('regular', 'regular', Colors.greyishBrownFive) },
  boldLine: { fontFamily: FontFamily.boldItalic, color: Colors.midGrey },
});
