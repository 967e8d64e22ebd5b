// Leaving for good, in three steps: why, what will be lost, and how it ended.
import { useFocusEffect } from '@react-navigation/native';
import { type ReactNode, useCallback, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Touchable } from '@/components/buttons/Touchable';
import { Drawing } from '@/components/media/Drawing';
import { useNoHastyTap } from '@/components/overlays';
import { CommonHeader } from '@/components/pages/CommonHeader';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { CLOSE_BTN_TEXT, COMMON_ERROR } from '@/core/config/AppTexts';
import { REFER_AND_EARN_URL } from '@/core/config/LaterUrls';
import { Colors } from '@/core/look/Colors';
import { paragraph } from '@/core/look/Fonts';
import type { ScreenProps } from '@/core/navigation';
import type { AccountDeletion } from '@/core/records/session';
import { useWatched } from '@/core/state/watched';
import { onBack } from '@/platform/back';
import { Icon } from '@/platform/Icon';
import { selectCommonConstant, useAppSelector, useAppStore } from '@/store';
import {
  type AccountDeleteVisit,
  createAccountDeleteVisit,
  handleBack,
  leave,
  send,
} from './AccountDeleteVisit';

/**
 * The step shown follows from the visit's state alone: an end comes first, then a missing reason
 * means the first step, and otherwise the losses are shown. Changing that state is what moves the
 * customer on.
 */
export function AccountDelete({ navigation, route }: ScreenProps<'AccountDelete'>) {
  // The texts come with the route. Without res each step still draws, but lacks the texts and
  // pictures that it would have brought.
  const { screen1, screen2, screen3 } = route.params.res ?? {};
  const store = useAppStore();
  const title = useAppSelector((state) => selectCommonConstant(state).deleteAccTxt) || 'Delete Account';
  // Made in the state's initialiser, so one visit lasts as long as the screen. Made in the body,
  // it would be new on each render and forget the reason.
  const [visit] = useState(() => createAccountDeleteVisit(store, navigation));
  const { reason, end } = useWatched(visit.state, (now) => now);
  // Catches the platform's back only while this screen has the focus, and passes on what onBack
  // returns as the cleanup. The callback must be memoised, or it would be registered anew on each
  // render.
  useFocusEffect(useCallback(() => onBack(() => handleBack(visit)), [visit]));

  // The header's arrow asks handleBack first and leaves the screen only if that returns something
  // falsy. At the end there are three outcomes: gone, with the texts of screen3; refused with a
  // message, which is shown under 'Your account is still here'; and neither, which gets no title
  // and the common error.
  return (
    <View style={styles.screen}>
      <CommonHeader
        navigation={navigation}
        screenName={title}
        changeStyle
        handleBackPress={() => handleBack(visit) || navigation.goBack()}
      />
      <ScrollView contentContainerStyle={styles.page}>
        {end ? (
          <Step
            picture={screen3?.img3}
            // After a lost answer nobody knows.
            title={end.isGone ? screen3?.headTxt : end.message && 'Your account is still here'}
          >
            <NoScaleText
              value={end.isGone ? screen3?.details : end.message || COMMON_ERROR}
              style={[styles.text, styles.centred]}
            />
            <Button outlined text={CLOSE_BTN_TEXT} onPress={() => leave(visit)} style={styles.close} />
          </Step>
        ) : reason === undefined ? (
          <Reasons {...screen1} visit={visit} />
        ) : (
          <Loss {...screen2} visit={visit} />
        )}
      </ScrollView>
    </View>
  );
}

/**
 * The frame that the steps share. The picture is a path that is appended to a base address, so
 * without one nothing is drawn, rather than a request made for the bare address.
 */
function Step({ picture, title, children }: { picture?: string; title?: string; children: ReactNode }) {
  return (
    <>
      {picture ? <Drawing source={REFER_AND_EARN_URL + picture} style={styles.picture} /> : null}
      <NoScaleText value={title} style={styles.title} />
      {children}
    </>
  );
}

/**
 * Takes the fields of one screen as props, so the parent can spread that screen's record straight
 * into its step.
 */
type StepProps<Screen extends keyof AccountDeletion> = AccountDeletion[Screen] & {
  visit: AccountDeleteVisit;
};

/**
 * The reason is kept as its index, and the first is 0; that is why the parent compares with
 * undefined and doesn't test for truth. A tap replaces this step at once, so the circle has no
 * ticked form. A missing list draws no reasons.
 */
function Reasons({ img1, headTxt, headDisc, data = [], visit }: StepProps<'screen1'>) {
  return (
    <Step picture={img1} title={headTxt}>
      <NoScaleText value={headDisc} style={[styles.text, styles.centred]} />
      <View style={styles.reasons}>
        {data.map((reason, index) => (
          <Touchable key={index} onPress={() => visit.state.set({ reason: index })} style={styles.reason}>
            <NoScaleText value={reason} style={[styles.text, styles.fill]} />
            <View style={styles.radio} />
          </Touchable>
        ))}
      </View>
    </Step>
  );
}

function Loss({ img2, headTxt, data = [], tnc, visit }: StepProps<'screen2'>) {
  // Watches the same state as the parent, so the tick and the busy button follow it without state
  // of their own.
  const { hasAccepted, isSending } = useWatched(visit.state, (now) => now);
  // The reasons stood where the box and the buttons are.
  useNoHastyTap();
  // Nothing here ties the delete button to the tick: send gets the visit, whose state holds
  // hasAccepted. While the request is under way the button shows as busy and 'Keep account' is
  // disabled, so that button can't end the visit in the middle.
  return (
    <Step picture={img2} title={headTxt}>
      <View style={styles.losses}>
        {data.map((loss, index) => (
          <View key={index} style={styles.loss}>
            <NoScaleText value="•" style={styles.text} />
            <NoScaleText value={loss} style={[styles.text, styles.fill]} />
          </View>
        ))}
      </View>
      <Touchable
        role="checkbox"
        aria-checked={hasAccepted}
        onPress={() => visit.state.set({ hasAccepted: !hasAccepted })}
        style={styles.terms}
      >
        <View style={[styles.box, hasAccepted && styles.ticked]}>
          {hasAccepted && <Icon name="check" size={16} color={Colors.white} />}
        </View>
        <NoScaleText value={tnc} style={[styles.text, styles.fill]} />
      </Touchable>
      <View style={styles.buttons}>
        <Button
          outlined
          text="Delete anyway"
          isBusy={isSending}
          onPress={() => void send(visit)}
          style={styles.fill}
        />
        <Button text="Keep account" disabled={isSending} onPress={() => leave(visit)} style={styles.fill} />
      </View>
    </Step>
  );
}

/**
 * In the box, ticked has to follow box to replace its border colour. The fill style gives texts
 * the room left beside a mark, and gives the two buttons equal widths.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  page: { flexGrow: 1, padding: 16, paddingBottom: 32 },
  picture: { height: 160, marginVertical: 16 },
  title: { ...paragraph('bold', 'xLarge'), textAlign: 'center' },
  text: paragraph('regular', 'regular', Colors.greyishBrownFive),
  centred: { marginTop: 8, textAlign: 'center' },
  fill: { flex: 1 },
  reasons: { marginTop: 16 },
  reason: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderBottomWidth: 1,
    borderColor: Colors.borderGrey,
  },
  radio: { width: 20, height: 20, borderWidth: 1.5, borderRadius: 10, borderColor: Colors.warmGrey },
  losses: { gap: 12, marginTop: 20 },
  loss: { flexDirection: 'row', gap: 8 },
  terms: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 20 },
  box: {
    width: 22,
    height: 22,
    borderWidth: 1.5,
    borderRadius: 6,
    borderColor: Colors.warmGrey,
    alignItems: 'center',
    justifyContent: 'center',
  },
  ticked: { borderColor: Colors.cadmiumGreen, backgroundColor: Colors.cadmiumGreen },
  buttons: { flexDirection: 'row', gap: 16, marginTop: 24 },
  close: { marginTop: 32 },
});
