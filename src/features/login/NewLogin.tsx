// The first page of a new customer: sign in with a phone number, or look around.
import { CommonActions, useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { showError } from '@/components/overlays/showError';
import { useLater } from '@/components/pages/useLater';
import { reportEvent } from '@/core/analytics/AnalyticsEvent';
import { COMMON_ERROR } from '@/core/config/AppTexts';
import { fetchConfig } from '@/core/config/remoteConfig';
import { Colors } from '@/core/look/Colors';
import { LoginImageOne } from '@/core/look/loginImages';
import type { ScreenProps } from '@/core/navigation';
import { onBackOrEscape } from '@/platform/back';
import { isIos } from '@/platform/os';
import { preloadImages } from '@/platform/pictures';
import { UtilityManager } from '@/platform/utilityManager';
import { selectCommonConstant, useAppDispatch, useAppSelector } from '@/store';
import { loadOperations } from '@/store/RequestWorkers';
import { useSecondsLeft } from './code/countdown';
import { useWhatsApp } from './code/useWhatsApp';
import { EnterNumberModal } from './number/EnterNumberModal';
import { PhoneNumberComponent } from './number/PhoneNumberComponent';
import { useNumberHint } from './number/useNumberHint';
import { useConfiguration } from './useConfiguration';
import { useSignIn } from './useSignIn';
import { LoginCarouselView } from './welcome/LoginCarouselView';
import { Logo } from './welcome/Logo';
import { SkipControl, TermsLine } from './welcome/WaysOut';

const RESEND_OTP_TIMER = 15;

/** So long the splash waits for the page's first picture. */
const PICTURE_MS = 500;

function hideSplash(): void {
  if (!isIos) UtilityManager.hideSplashScreen('NewLogin');
}

/** A browser's splash ends where the page is drawn: there the page itself waits. */
export const firstPicture = Promise.race([
  preloadImages([LoginImageOne]),
  new Promise((done) => setTimeout(done, PICTURE_MS)),
]);

const fetchOTPModal = async () => (await import('./code/OTPModal')).OTPModal;

export function NewLogin({ navigation, route }: ScreenProps<'NewLogin'>) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const loginData = useAppSelector((state) => state.appReducer.loginData);
  const { oopsErrorText } = useAppSelector(selectCommonConstant);
  const signIn = useSignIn();
  const { step, phone, closeOTPModal } = signIn;
  const getMobileNumber = useNumberHint(signIn);
  const showWhatsappBtn = useWhatsApp();
  const timer = useSecondsLeft(signIn.askedAt, loginData?.resend_otp_time || RESEND_OTP_TIMER);
  const OTPModal = useLater(step !== 'start', fetchOTPModal);
  const getLoginData = useConfiguration();

  useEffect(() => {
    fetchConfig().catch(() => {});
    // The code is asked for with them.
    loadOperations().catch(() => {});
    reportEvent('NewSignupScreen');
    // Also when another screen has taken this one's place by then.
    setTimeout(hideSplash, PICTURE_MS);
  }, []);

  // Back leaves the app from here: what lies below needs somebody who is signed in, or shows who was.
  useEffect(() => {
    const { routes, index, ...state } = navigation.getState();
    const below = routes.findIndex(({ key }) => key === route.key);
    if (below > 0) {
      navigation.dispatch(
        CommonActions.reset({ ...state, routes: routes.slice(below), index: index - below }),
      );
    }
  }, [navigation, route.key]);

  const goBack = useEffectEvent(() => {
    closeOTPModal();
    return true;
  });
  useEffect(() => {
    if (step === 'code' && isFocused) return onBackOrEscape(() => goBack());
  }, [step, isFocused]);

  const noLoginDataMSg = () => {
    getLoginData();
    showError({ dispatch }, "Oh no! Technical difficulties. We're on it!");
  };

  return (
    <View style={styles.page}>
      {step === 'code' ? (
        OTPModal && (
          <OTPModal
            {...signIn}
            data={loginData?.otp_text ?? {}}
            devicePhnNo={phone}
            timer={timer}
            canClickVerifyBtn={!signIn.isChecking}
            showWhatsappBtn={showWhatsappBtn}
          />
        )
      ) : (
        <>
          <LoginCarouselView onFirstPicture={hideSplash} />
          <Logo />
          <SkipControl skipId={loginData?.skipId} skip_txt={loginData?.skip_txt} />
          <View style={styles.entry}>
            {step === 'start' && (
              <PhoneNumberComponent
                data={loginData}
                getMobileNumber={getMobileNumber}
                enterNumber={signIn.noneClicked}
                noLoginDataMSg={noLoginDataMSg}
              />
            )}
          </View>
          <TermsLine {...loginData?.image_bottem_text} />
        </>
      )}

      {step === 'number' && (
        <EnterNumberModal
          {...signIn}
          data={loginData}
          phoneNum={phone}
          errMsg={oopsErrorText || COMMON_ERROR}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'space-between', backgroundColor: Colors.white },
  entry: { minHeight: 166, paddingHorizontal: 20, paddingTop: 8 },
});
