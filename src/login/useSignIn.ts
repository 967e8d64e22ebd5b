// The sign-in as far as the customer can see it: a number, a code, and what the service says to both.
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { COMMON_ERROR } from '@/core/AppTexts';
import { AnalyticsEvent, MOE_EVENT } from '@/core/analytics/AnalyticsEvent';
import { getUUID, getVersionCode } from '@/core/api/headers';
import type { OtpBody, TokenBody } from '@/core/api/signIn';
import { Colors } from '@/core/Colors';
import { FontSize } from '@/core/Fonts';
import type { UserOtpResult, UserTokenResult } from '@/core/records/session';
import { session } from '@/core/session';
import { isIos } from '@/platform/os';
import { UtilityManager } from '@/platform/utilityManager';
import {
  ActionCreators,
  requestOf,
  selectCommonConstant,
  selectUser,
  useAppSelector,
  useAppStore,
} from '@/store';
import { finishSignIn } from './finishSignIn';
import { OtpKind, otpRequest, timeToResend } from './otpRequest';
import { phoneAfter } from './phoneNumber';
import { NO_PROBLEM, problemOfCheck, problemOfRequest, whileRetrying } from './problem';

/** Two taps within this time are one. */
const DOUBLE_TAP_MS = 500;

export function useSignIn() {
  const store = useAppStore();
  const { dispatch } = store;
  /** 'number' is the sheet to type it in, 'code' the page for the code. */
  const [step, setStep] = useState<'start' | 'number' | 'code'>('start');
  const [phone, setPhone] = useState('');
  const [askedAt, setAskedAt] = useState(0);
  const [problem, setProblem] = useState(NO_PROBLEM);
  const [isChecking, setChecking] = useState(false);

  // Answers come in any order, also long after their step was left: only the one to the last request counts.
  const otpAsked = useRef<OtpBody>(null);
  const tokenAsked = useRef<TokenBody>(null);
  const resends = useRef(0);
  const lastTap = useRef(0);

  const askForOtp = (kind: OtpKind, number: string, timestamp?: number) => {
    // The phone has to listen before the message comes.
    if (!isIos) UtilityManager.getOTP(ignore);
    dispatch(ActionCreators.clearOTPResult());
    setStep('code');
    setAskedAt(Date.now());
    otpAsked.current = otpRequest(kind, number, timestamp);
    if (otpAsked.current) dispatch(ActionCreators.fetchUserOTPRequest(otpAsked.current));
    else setProblem({ text: COMMON_ERROR });
  };

  const getOtp = (kind: OtpKind, number = phone) => {
    if (Date.now() - lastTap.current < DOUBLE_TAP_MS) return;
    lastTap.current = Date.now();
    setProblem(whileRetrying);
    askForOtp(kind, number);
    if (kind !== OtpKind.WHATSAPP) return;
    if (otpAsked.current) dispatch(ActionCreators.showProgressBar());
    AnalyticsEvent(MOE_EVENT, null, {
      eventName: 'Whatsapp login click',
      versionCode: getVersionCode(),
      uuid: getUUID(),
    });
  };

  const onOtpAnswer = useEffectEvent((answer: UserOtpResult) => {
    const asked = otpAsked.current;
    if (!asked || requestOf(answer) !== asked) return;
    if (answer.success) {
      setProblem(whileRetrying);
      AnalyticsEvent('otp-screen-view');
      if (answer.data?.message) dispatch(ActionCreators.showSnackBar(confirmation(answer.data.message)));
      return;
    }
    const { retry_otp_count } = selectCommonConstant(store.getState());
    const timestamp = timeToResend(answer, resends.current, retry_otp_count);
    if (timestamp) {
      resends.current += 1;
      askForOtp(asked.is_voice_otp as OtpKind, asked.phone, timestamp);
    } else {
      setProblem(problemOfRequest(answer));
    }
  });

  const verifyOtp = (otp: string) => {
    if (tokenAsked.current) return;
    const { referralCode, advId, uuId } = store.getState().appReducer;
    tokenAsked.current = {
      phone,
      otp,
      referral_code: referralCode ?? '',
      advId: advId ?? undefined,
      uuid: uuId ?? undefined,
    };
    session.recentSearchArr = [];
    setChecking(true);
    setProblem(whileRetrying);
    dispatch(ActionCreators.fetchUserTokenRequest(tokenAsked.current));
    // The page shows by itself that it waits, without the overlay over everything.
    dispatch(ActionCreators.hideProgressBar());
  };

  const onUser = useEffectEvent((user: UserTokenResult) => {
    if (user.access_token) return finishSignIn(store, user, phone);
    // A record without a token is nobody's: kept, it would bring the customer back here for ever.
    dispatch(ActionCreators.clearUserTokenResult());
    if (!tokenAsked.current || requestOf(user) !== tokenAsked.current) return;
    tokenAsked.current = null;
    setChecking(false);
    setProblem(problemOfCheck(user));
  });

  const otpAnswer = useAppSelector((state) => state.appReducer.userOTPResult);
  const user = useAppSelector(selectUser);
  useEffect(() => {
    if (otpAnswer) onOtpAnswer(otpAnswer);
  }, [otpAnswer]);
  useEffect(() => {
    if (user) onUser(user);
  }, [user]);

  return {
    step,
    phone,
    askedAt,
    problem,
    isChecking,
    getOtp,
    verifyOtp,

    /** Opens the sheet. */
    noneClicked() {
      setPhone('');
      setStep('number');
    },

    hideEnterNumberVisible() {
      setPhone('');
      setStep('start');
    },

    mobilevalidate(text: string) {
      setPhone((held) => phoneAfter(text, held));
    },

    /** With a number that the phone itself knows. It goes out as the phone writes it. */
    callGetOtp(number: string) {
      setPhone(phoneAfter(number, ''));
      getOtp(OtpKind.SMS, number);
    },

    /** Back to the number, which is still there. */
    closeOTPModal() {
      // A code that comes now is nobody's.
      if (!isIos) UtilityManager.getOTP(ignore);
      lastTap.current = 0;
      otpAsked.current = null;
      tokenAsked.current = null;
      setChecking(false);
      setProblem(NO_PROBLEM);
      setStep('number');
      dispatch(ActionCreators.clearOTPResult());
      dispatch(ActionCreators.clearUserTokenResult());
    },
  };
}

export type SignIn = ReturnType<typeof useSignIn>;

function ignore(): void {}

function confirmation(message: string) {
  return {
    message,
    snackbarStyle: { backgroundColor: Colors.lightBlack },
    textStyle: { color: Colors.white, fontSize: FontSize.regular },
  };
}
