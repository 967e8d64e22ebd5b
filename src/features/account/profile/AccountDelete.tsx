// Leaving for good, in three steps: why, what will be lost, and how it ended.
import { useFocusEffect } from '@react-navigation/native';
import { type ReactNode, useCallback, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Touchable } from '@/components/buttons/Touchable';
import { useNoHastyTap } from '@/components/overlays';
import { showError } from '@/components/overlays/showError';
import { CommonHeader } from '@/components/pages/CommonHeader';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { deleteAccount } from '@/core/api/signIn';
import { CLOSE_BTN_TEXT, COMMON_ERROR } from '@/core/config/AppTexts';
import { REFER_AND_EARN_URL } from '@/core/config/LaterUrls';
import { Colors } from '@/core/look/Colors';
import { paragraph } from '@/core/look/Fonts';
import type { ScreenProps } from '@/core/navigation';
import type { AccountDeletion } from '@/core/records/session';
import { onBack } from '@/platform/back';
import { Icon } from '@/platform/Icon';
import { Picture } from '@/platform/Picture';
import { selectAccessToken, selectCommonConstant, useAppSelector, useAppStore } from '@/store';
import { signOut } from '@/store/signOut';

/** What the service has said. */
interface End {
  isAccepted: boolean;
  message?: string;
}

export function AccountDelete({ navigation, route }: ScreenProps<'AccountDelete'>) {
  const { screen1, screen2, screen3 } = route.params.res ?? {};
  const store = useAppStore();
  const title = useAppSelector((state) => selectCommonConstant(state).deleteAccTxt) || 'Delete Account';
  const [reason, setReason] = useState<number>();
  const [isSending, setSending] = useState(false);
  const [end, setEnd] = useState<End>();

  async function send() {
    if (reason === undefined || isSending) return;
    setSending(true);
    const accessToken = selectAccessToken(store.getState());
    const answer = await deleteAccount({ accessToken, dt: { mark_delete: 1, delete_action: reason + 1 } });
    setEnd({ isAccepted: Boolean(answer.success), message: answer.error?.message });
  }

  /** From the end every way leads Home, and the phone forgets whoever has left. */
  const leave = useCallback(() => {
    navigation.popToTop();
    if (end?.isAccepted) signOut(store);
  }, [navigation, store, end]);

  // Nobody walks away from the question whether the account is gone.
  useFocusEffect(
    useCallback(() => {
      if (!isSending) return;
      return onBack(() => {
        if (end) leave();
        return true;
      });
    }, [isSending, end, leave]),
  );

  return (
    <View style={styles.screen}>
      <CommonHeader
        navigation={navigation}
        screenName={title}
        changeStyle
        backToMysub={() => {
          if (end) leave();
          else if (!isSending) navigation.goBack();
        }}
      />
      <ScrollView contentContainerStyle={styles.page}>
        {end ? (
          <Step
            picture={screen3?.img3}
            // After a lost answer nobody knows.
            title={end.isAccepted ? screen3?.headTxt : end.message && 'Your account is still here'}
          >
            <NoScaleText
              value={end.isAccepted ? screen3?.details : end.message || COMMON_ERROR}
              style={[styles.text, styles.centred]}
            />
            <Button outlined text={CLOSE_BTN_TEXT} onPress={leave} style={styles.close} />
          </Step>
        ) : reason === undefined ? (
          <Reasons {...screen1} onChoose={setReason} />
        ) : (
          <Loss {...screen2} isSending={isSending} onKeep={() => navigation.popToTop()} onDelete={send} />
        )}
      </ScrollView>
    </View>
  );
}

function Step({ picture, title, children }: { picture?: string; title?: string; children: ReactNode }) {
  return (
    <>
      {picture ? (
        <Picture
          source={REFER_AND_EARN_URL + picture}
          fit="contain"
          placeholder={false}
          style={styles.picture}
        />
      ) : null}
      <NoScaleText value={title} style={styles.title} />
      {children}
    </>
  );
}

type ReasonsProps = AccountDeletion['screen1'] & { onChoose: (reason: number) => void };

function Reasons({ img1, headTxt, headDisc, data = [], onChoose }: ReasonsProps) {
  return (
    <Step picture={img1} title={headTxt}>
      <NoScaleText value={headDisc} style={[styles.text, styles.centred]} />
      <View style={styles.reasons}>
        {data.map((reason, index) => (
          <Touchable key={index} onPress={() => onChoose(index)} style={styles.reason}>
            <NoScaleText value={reason} style={[styles.text, styles.fill]} />
            <View style={styles.radio} />
          </Touchable>
        ))}
      </View>
    </Step>
  );
}

type LossProps = AccountDeletion['screen2'] & {
  isSending: boolean;
  onKeep: () => void;
  onDelete: () => void;
};

function Loss({ img2, headTxt, data = [], tnc, isSending, onKeep, onDelete }: LossProps) {
  const store = useAppStore();
  const [isTicked, setTicked] = useState(false);
  // The reasons stood where the box and the buttons are.
  useNoHastyTap();
  const confirm = () => {
    if (isTicked) return onDelete();
    showError(store, 'Please accept the terms and conditions');
  };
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
        aria-checked={isTicked}
        onPress={() => setTicked(!isTicked)}
        style={styles.terms}
      >
        <View style={[styles.box, isTicked && styles.ticked]}>
          {isTicked && <Icon name="check" size={16} color={Colors.white} />}
        </View>
        <NoScaleText value={tnc} style={[styles.text, styles.fill]} />
      </Touchable>
      <View style={styles.buttons}>
        <Button outlined text="Delete anyway" isBusy={isSending} onPress={confirm} style={styles.fill} />
        <Button text="Keep account" disabled={isSending} onPress={onKeep} style={styles.fill} />
      </View>
    </Step>
  );
}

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
