// The name and the referral code of a new customer, and what comes of them.
import { openBanner } from '@/components/shared/openBanner';
import { reportEvent } from '@/core/analytics/AnalyticsEvent';
import { applyNewReferral, newReferralPost, referralCancelApi } from '@/core/api/signIn';
import { COMMON_ERROR } from '@/core/config/AppTexts';
import { navigate } from '@/core/navigation';
import type { ReferralSubmitted } from '@/core/records/referral';
import { createNewest } from '@/core/state/newest';
import { watched } from '@/core/state/watched';
import { ActionCreators, type Store, selectAccessToken } from '@/store';
import type { ReferralModalProps } from './ReferralModal';
import { NOT_CHECKED, readCheck, SHORTEST_CODE } from './referralCheck';

export function createReferralVisit(store: Store, done: ReferralModalProps['hideReferralModal']) {
  const { dispatch, getState } = store;
  // Of the link that opened the app.
  const { referralCode: linked, referalCodeProdId } = getState().appReducer;
  const state = watched({
    name: '',
    code: linked ?? '',
    check: NOT_CHECKED,
    isCodeOpen: Boolean(linked),
    isNameMissed: false,
    /** Why nothing was sent. */
    failure: '',
    isClosed: false,
  });
  const checks = createNewest();
  let isSending = false;

  const refreshFeed = () => dispatch(ActionCreators.shouldRefreshFeed());

  async function checkCode(): Promise<void> {
    checks.drop();
    const { name, code } = state.now;
    if (code.length < SHORTEST_CODE) return;
    const accessToken = selectAccessToken(getState());
    const answer = await checks.of(applyNewReferral({ accessToken, code, name }));
    if (!answer) return;
    if (answer.is_valid) reportEvent('Referral code ');
    state.set({ check: readCheck(answer) });
  }

  /** `leadsOn`: the service may open the next screen. */
  async function submit(leadsOn: boolean): Promise<void> {
    const { name, code } = state.now;
    state.set({ isNameMissed: !name });
    if (!name || isSending) return;
    isSending = true;
    state.set({ failure: '' });
    reportEvent('Referral Code Screen Submit', { referral_code: kindOf(code, linked) });
    refreshFeed();
    const accessToken = selectAccessToken(getState());
    const body = { name, referral_code: code, referral_flow: false, prod_id: referalCodeProdId };
    const answer = await newReferralPost({ accessToken, body });
    isSending = false;
    if (answer.success) finish(answer.data, leadsOn);
    else state.set({ failure: answer.error?.message || COMMON_ERROR });
  }

  function finish(data: ReferralSubmitted['data'] = {}, leadsOn: boolean): void {
    const accessToken = selectAccessToken(getState());
    const { show_tool_tip, tool_tip_data = null } = data;
    const coupon = data.coupon_auto_applied ? data.coupon_code : undefined;
    dispatch(ActionCreators.fetchWalletDetailRequest(accessToken));
    if (show_tool_tip) dispatch(ActionCreators.setTooltipData(tool_tip_data));
    if (leadsOn) {
      openBanner(store, {
        actionId: data.action_id,
        amountToPay: data.recharge_amount,
        coupon,
        isFromReferral: true,
        isOfferApplied: data.hide_wallet_coupon,
      });
    }
    done(show_tool_tip);
  }

  return {
    state,

    /** Returns the way to end it. */
    open(): () => void {
      reportEvent('Referral Code screen view');
      void checkCode();
      return checks.drop;
    },

    /** Without a word of the customer's own. */
    suggestName(name: string): void {
      if (!state.now.name) state.set({ name });
    },

    typeName: (text: string) => state.set({ name: text.trimStart(), isNameMissed: false }),

    typeCode(code: string): void {
      state.set({ code });
      if (code.length < SHORTEST_CODE) state.set({ check: NOT_CHECKED });
      void checkCode();
    },

    openCode: () => state.set(state.now.name ? { isCodeOpen: true } : { isNameMissed: true }),

    submit: () => void submit(true),

    /** From the bubble of a membership's code. */
    openMembership(): void {
      void submit(false);
      navigate('Lumenova');
    },

    async close(): Promise<void> {
      if (state.now.isClosed) return;
      state.set({ isClosed: true });
      reportEvent('Referral Code Screen Cancelled');
      refreshFeed();
      const accessToken = selectAccessToken(getState());
      const { name, code } = state.now;
      const body = { name, referral_code: code, prod_id: referalCodeProdId || 0 };
      const { success, show_tool_tip, tool_tip_data = null } = await referralCancelApi({ accessToken, body });
      if (!success) return done(true);
      dispatch(ActionCreators.fetchWalletDetailRequest(accessToken));
      done(show_tool_tip);
      if (show_tool_tip) dispatch(ActionCreators.setTooltipData(tool_tip_data));
    },
  };
}

/** 0 none, 2 the one of the link, 1 another one. */
function kindOf(code: string, linked: string | null): number {
  if (!code) return 0;
  return code === linked ? 2 : 1;
}
