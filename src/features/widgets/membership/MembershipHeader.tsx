// Over the free products: an advert, the line that it folds into, or what the customer's membership is doing.
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { HtmlComponent } from '@/components/texts/HtmlComponent';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { reportEvent } from '@/core/analytics/AnalyticsEvent';
import { toggleMembershipWgt } from '@/core/api/membership';
import { IMG_STATIC } from '@/core/config/LaterUrls';
import { useAnimation } from '@/core/look/animations';
import { Colors } from '@/core/look/Colors';
import { FontSize, paragraph } from '@/core/look/Fonts';
import { type AnimationName, useNeededAnimation } from '@/core/look/fetchAnimations';
import { navigate } from '@/core/navigation';
import type { MembershipWidgetInfo } from '@/core/records/feed';
import { Icon } from '@/platform/Icon';
import { Lottie } from '@/platform/Lottie';
import { Picture } from '@/platform/Picture';
import { ActionCreators, selectAccessToken, useAppStore } from '@/store';
import { HEADER_HEIGHT, headerState } from './states';

/**
 * `isVisible` says that the advert is open, not that the header is on the screen. A membership
 * that is active or can be renewed overrides it.
 */
interface MembershipHeaderProps {
  info: MembershipWidgetInfo;
  isVisible: boolean;
  textColor: string;
  /** Opens the refund. */
  cancelDailyMembership?: () => void;
}

/**
 * `headerState` picks one of four rows, and each takes its height from the table that `heightOf`
 * also adds up. A row of another height would no longer fit the place that `MembershipWidget`
 * keeps for it.
 */
export function MembershipHeader(props: MembershipHeaderProps) {
  const { info, isVisible, textColor, cancelDailyMembership } = props;
  // The empty default keeps the word "undefined" out of the folded line's label.
  const { title, expiry_title, close_btn_click_text = '' } = info;
  const store = useAppStore();

  // Shared by "Renew Now" and the advert's button, so both are reported under the same event name.
  const openMembership = () => {
    reportEvent('Know How Clicked', { screen: 'Home' });
    navigate('Lumenova');
  };
  const getRefund = () => {
    reportEvent('Get Refund Click');
    // A host without refunds leaves this out; the click is then only reported.
    cancelDailyMembership?.();
  };
  /** Nobody waits for the service's answer. */
  const showAdvert = (isShown: boolean) => {
    // The store comes first, so the header changes at once: `MembershipWidget` reads this flag and
    // hands it back as `isVisible`. The request follows and can't hold up the screen.
    store.dispatch(ActionCreators.setMembershipVisible(isShown));
    const accessToken = selectAccessToken(store.getState());
    // The service is told of the closing, so the flag is reversed: hiding sends 1, undoing sends
    // 0.
    void toggleMembershipWgt({ accessToken, closeClicked: isShown ? 0 : 1 });
  };

  // With `membership_activated` at 1 and the advert hidden this gives "active" and a height of 60;
  // with no membership the same flag gives "folded" and 52.
  const state = headerState(info, isVisible);
  const row = [styles.row, { height: HEADER_HEIGHT[state] }];
  // Made once for all four states; in the advert it only stands in until the animation is there.
  const brand = (
    <Picture
      source={IMG_STATIC + info.lumeno_image_new}
      label="Lumeno"
      fit="contain"
      placeholder={false}
      style={styles.brand}
    />
  );
  switch (state) {
    case 'refund':
      return (
        <View style={row}>
          {brand}
          <NoScaleText numberOfLines={1} value={title} style={[styles.title, { color: textColor }]} />
          <Pill text="Get Refund" onPress={getRefund} />
        </View>
      );
    // The expiry text may hold markup and goes before the title. Without it the title stands in a
    // coloured label with a small point on its left.
    case 'active':
      return (
        <View style={row}>
          {brand}
          <View style={styles.status}>
            {expiry_title ? (
              <HtmlComponent data={expiry_title} fontSize={FontSize.small} textColor={Colors.darkGray3} />
            ) : (
              <View style={styles.label}>
                <View style={[styles.point, { borderRightColor: textColor }]} />
                <NoScaleText value={title} style={[styles.labelText, { backgroundColor: textColor }]} />
              </View>
            )}
          </View>
          {info.is_show_renew ? (
            <MovingPill name="renewNowLottie" text="Renew Now" onPress={openMembership} />
          ) : null}
        </View>
      );
    // Without a close button an empty view of the icon's height takes its place. The column
    // spreads its children apart, so a lone button would otherwise move up to the top.
    case 'advert':
      return (
        <View style={row}>
          <Advert brand={brand} />
          <View style={styles.controls}>
            {info.is_show_close_btn ? (
              <Touchable accessibilityLabel="Hide this offer" hitSlop={10} onPress={() => showAdvert(false)}>
                <Icon name="close" size={18} color={Colors.greyBlack} />
              </Touchable>
            ) : (
              <View style={styles.noClose} />
            )}
            <MovingPill name="knowHowLottie" text={info.activate_btn_text} onPress={openMembership} />
          </View>
        </View>
      );
    // The folded line. The whole of it can be tapped, not just the word "Undo".
    default:
      return (
        <View style={row}>
          {brand}
          <Touchable
            accessibilityLabel={`${close_btn_click_text}Undo`}
            hitSlop={10}
            onPress={() => showAdvert(true)}
            style={styles.folded}
          >
            <NoScaleText numberOfLines={1} value={close_btn_click_text} style={styles.foldedText} />
            <NoScaleText value="Undo" style={[styles.foldedText, styles.undo]} />
          </Touchable>
        </View>
      );
  }
}

/** After the start, the first screen's own things come before this row, which lies below it. */
const STARTED_MS = 2500;

/** So much larger than what stands in for it that it has to be there before the customer is. */
function Advert({ brand }: { brand: ReactNode }) {
  // Worked out once, on mounting, so that later draws don't change the wait. Mounted 1000 ms after
  // the start it waits 1500 ms more; mounted after 4000 ms it doesn't wait at all.
  const [wait] = useState(() => Math.max(0, STARTED_MS - performance.now()));
  const animation = useNeededAnimation('lumenoLottie', wait);
  return animation ? <Lottie source={animation} style={styles.advert} /> : brand;
}

/** The text is all there is until the animation has come. */
function MovingPill({ name, ...pill }: PillProps & { name: AnimationName }) {
  // The hook stands before the early return, so it runs on every draw, whether or not the
  // animation has come. Both forms call the same `onPress`.
  const animation = useAnimation(name);
  if (!animation) return <Pill {...pill} />;
  // An animation has no text that could be read aloud, so the label has to carry the words.
  return (
    <Touchable accessibilityLabel={pill.text} hitSlop={8} onPress={pill.onPress}>
      <Lottie source={animation} style={styles.moving} />
    </Touchable>
  );
}

/**
 * The advert's text comes from the service and may be missing, hence optional.
 */
interface PillProps {
  text?: string;
  onPress: () => void;
}

/**
 * Needs no label of its own, as its text is a real text.
 */
function Pill({ text, onPress }: PillProps) {
  return (
    <Touchable hitSlop={8} onPress={onPress} style={styles.pill}>
      <NoScaleText value={text} style={styles.pillText} />
    </Touchable>
  );
}

/**
 * `point` is a triangle made of borders: clear ones of 6 above and below and a coloured one of 7
 * on the right leave a tip that points left, 12 high. In the folded line the service's text may
 * shrink but "Undo" may not, so a long text can't push it out.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 16 },
  brand: { width: 64, height: 22 },
  title: { ...paragraph('medium', 'small'), flex: 1 },
  status: { flex: 1, alignItems: 'flex-start' },
  label: { flexDirection: 'row', alignItems: 'center' },
  point: {
    borderTopWidth: 6,
    borderBottomWidth: 6,
    borderRightWidth: 7,
    borderTopColor: 'transparent',
    borderBottomColor: 'transparent',
  },
  labelText: {
    ...paragraph('medium', 'small', Colors.white),
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 4,
    overflow: 'hidden',
  },
  advert: { width: 210, height: 71.55 },
  controls: { flex: 1, alignItems: 'flex-end', justifyContent: 'space-between', height: 68 },
  noClose: { height: 18 },
  folded: { flex: 1, flexDirection: 'row', minHeight: 32, alignItems: 'center' },
  foldedText: { ...paragraph('medium', 'small'), flexShrink: 1 },
  undo: { flexShrink: 0, textDecorationLine: 'underline', color: '#FF6C01' },
  moving: { width: 92, height: 28 },
  pill: {
    minHeight: 28,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 14,
    backgroundColor: Colors.violet1,
  },
  pillText: paragraph('bold', 'small', Colors.white),
});
