// The sign-in as far as the customer can see it: a number, a code, and what the service says to both.
import { reportEvent } from '@/core/analytics/AnalyticsEvent';
import { getUUID, getVersionCode } from '@/core/api/headers';
import { COMMON_ERROR } from '@/core/config/AppTexts';
import { Colors } from '@/core/look/Colors';
import { FontSize } from '@/core/look/Fonts';
import { createNewest } from '@/core/state/newest';
import { session } from '@/core/state/session';
import { watched } from '@/core/state/watched';
import { timeSince } from '@/core/time';
import { isIos } from '@/platform/os';
import { UtilityManager } from '@/platform/utilityManager';
import { ActionCreators, answerTo, type Store, selectCommonConstant } from '@/store';
import { OtpKind, otpRequest, timeToResend } from './code/otpRequest';
import { NO_PROBLEM, type Problem, problemOfCheck, problemOfRequest, whileRetrying } from './code/problem';
import { phoneAfter } from './number/phoneNumber';

/** Two taps within this time are one. */
const DOUBLE_TAP_MS = 500;

interface SignInState {
  /** 'number' is the sheet to type it in, 'code' the page for the code. */
  step: 'start' | 'number' | 'code';
  phone: string;
  /** When the last code was asked for. */
  askedAt: number;
  problem: Problem;
  isChecking: boolean;
}

export function createNewLoginVisit(store: Store) {
  const { dispatch, getState } = store;
  const state = watched<SignInState>({
    step: 'start',
    phone: '',
    askedAt: 0,
    problem: NO_PROBLEM,
    isChecking: false,
  });
  // Answers come in any order, also long after their step was left.
  const codes = createNewest();
  const checks = createNewest();
  let resends = 0;
  let lastTap = 0;

  const retry = () => state.set({ problem: whileRetrying(state.now.problem) });

  async function askForOtp(kind: OtpKind, number: string, timestamp?: number): Promise<void> {
    // The phone has to listen before the message comes.
    if (!isIos) UtilityManager.getOTP(ignore);
    codes.drop();
    dispatch(ActionCreators.clearOTPResult());
    const body = await codes.of(otpRequest(kind, number, timestamp).catch(() => null));
    if (body === undefined) return;
    // Whoever sees the page for the code has one on its way.
    state.set({ step: 'code', askedAt: Date.now() });
    if (!body) return state.set({ problem: { text: COMMON_ERROR } });

    const asked = answerTo(store, ActionCreators.fetchUserOTPRequest(body));
    // Until the answer is in the store.
    if (kind === OtpKind.WHATSAPP) dispatch(ActionCreators.showProgressBar());
    const answer = await codes.of(asked);
    if (!answer) return;
    if (answer.success) {
      retry();
      reportEvent('otp-screen-view');
      if (answer.data?.message) dispatch(ActionCreators.showSnackBar(confirmation(answer.data.message)));
      return;
    }
    const { retry_otp_count } = selectCommonConstant(getState());
    const again = timeToResend(answer, resends, retry_otp_count);
    if (!again) return state.set({ problem: problemOfRequest(answer) });
    resends += 1;
    await askForOtp(kind, number, again);
  }

  function getOtp(kind: OtpKind, number = state.now.phone): void {
    if (timeSince(lastTap) < DOUBLE_TAP_MS) return;
    lastTap = Date.now();
    retry();
    void askForOtp(kind, number);
    if (kind !== OtpKind.WHATSAPP) return;
    reportEvent('Whatsapp login click', { versionCode: getVersionCode(), uuid: getUUID() });
  }

  /** Nobody waits for an answer any more. */
  function leave(): void {
    codes.drop();
    checks.drop();
  }

  return {
    state,
    getOtp,
    leave,

    /** Whoever has the right code is in the store then. */
    async verifyOtp(otp: string): Promise<void> {
      if (state.now.isChecking) return;
      state.set({ isChecking: true });
      retry();
      session.recentSearchArr = [];
      const { referralCode, advId, uuId } = getState().appReducer;
      const request = ActionCreators.fetchUserTokenRequest({
        phone: state.now.phone,
        otp,
        referral_code: referralCode,
        advId,
        uuid: uuId,
      });
      const asked = answerTo(store, request);
      // The page shows by itself that it waits, without the overlay over everything.
      dispatch(ActionCreators.hideProgressBar());
      const answer = await checks.of(asked);
      if (answer && !answer.access_token) state.set({ isChecking: false, problem: problemOfCheck(answer) });
    },

    /** Opens the sheet. */
    noneClicked: () => state.set({ phone: '', step: 'number' }),

    hideEnterNumberVisible: () => state.set({ phone: '', step: 'start' }),

    mobilevalidate: (text: string) => state.set({ phone: phoneAfter(text, state.now.phone) }),

    /** With a number that the phone itself knows. It goes out as the phone writes it. */
    callGetOtp(number: string): void {
      state.set({ phone: phoneAfter(number, '') });
      getOtp(OtpKind.SMS, number);
    },

    /** Back to the number, which is still there. */
    closeOTPModal(): void {
      // A code that comes now is nobody's.
      if (!isIos) UtilityManager.getOTP(ignore);
      leave();
      lastTap = 0;
      state.set({ isChecking: false, problem: NO_PROBLEM, step: 'number' });
      dispatch(ActionCreators.clearOTPResult());
      dispatch(ActionCreators.clearUserTokenResult());
    },
  };
}

function ignore(): void {}

function confirmation(message: string) {
  return {
    message,
    snackbarStyle: { backgroundColor: Colors.lightBlack },
    textStyle: { color: Colors.white, fontSize: FontSize.regular },
  };
}
