// The name and the referral code of a new customer, and what comes of them.
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { COMMON_ERROR } from '@/core/AppTexts';
import { navigateOnBannerClick } from '@/core/actionRouters';
import { AnalyticsEvent, type EventData, MOE_EVENT } from '@/core/analytics/AnalyticsEvent';
import { applyNewReferral, newReferralPost, referralCancelApi } from '@/core/api/signIn';
import { navigate } from '@/core/navigation';
import { createNewest } from '@/core/newest';
import type { ReferralSubmitted } from '@/core/records/referral';
import { ActionCreators, selectAccessToken, selectPricingZoneId, useAppStore } from '@/store';
import type { ReferralModalProps } from './ReferralModal';
import { NOT_CHECKED, readCheck, SHORTEST_CODE } from './referralCheck';

/**
 * Holds the fields of the sheet and its two ways out, `submit` and `close`. The check of a code
 * only informs: `submit` sends the code whatever `check` says.
 */
export function useReferral({ name: givenName = '', hideReferralModal }: ReferralModalProps) {
  const { dispatch, getState } = useAppStore();
  // Of the link that opened the app.
  const [{ referralCode, referalCodeProdId }] = useState(() => getState().appReducer);
  const [name, setName] = useState(givenName);
  const [code, setCode] = useState(referralCode ?? '');
  // A code from the link shows its field at once; otherwise `openCode` wants a name first.
  const [isCodeOpen, setCodeOpen] = useState(Boolean(referralCode));
  const [check, setCheck] = useState(NOT_CHECKED);
  const [isNameMissed, setNameMissed] = useState(false);
  const [failure, setFailure] = useState('');
  // A ref changes at once, where state would wait for the next render, so a quick second tap is
  // stopped as well.
  const isSending = useRef(false);
  const [isClosed, setClosed] = useState(false);

  useEffect(() => report('Referral Code screen view'), []);

  // The menu, which knows the name, may come later than this sheet.
  useEffect(() => setName((typed) => typed || givenName), [givenName]);

  const [newest] = useState(createNewest);
  // As an effect event it sees the latest name, yet typing a name starts no new check; only a
  // change of `code` does.
  const askAbout = useEffectEvent(async (typed: string) => {
    const accessToken = selectAccessToken(getState());
    const answer = await newest.of(applyNewReferral({ accessToken, code: typed, name }));
    // Without an answer the last check stays.
    if (!answer) return;
    if (answer.is_valid) report('Referral code ');
    setCheck(readCheck(answer));
  });
  useEffect(() => {
    if (code.length >= SHORTEST_CODE) askAbout(code);
    // React calls this before the effect runs for the next code and when the sheet goes, so it
    // comes between one question and the next.
    return newest.drop;
  }, [code, newest]);

  const refreshFeed = () => dispatch(ActionCreators.shouldRefreshFeed());

  /** `leadsOn`: the service may open the next screen. */
  const submit = async (leadsOn: boolean) => {
    // Set before the early return, so a missing name is marked even while a request is under way.
    setNameMissed(!name);
    if (!name || isSending.current) return;
    isSending.current = true;
    setFailure('');
    report('Referral Code Screen Submit', { referral_code: kindOf(code, referralCode) });
    // Comes before the answer, so the feed is told to refresh even if the submission fails.
    refreshFeed();
    const accessToken = selectAccessToken(getState());
    const body = { name, referral_code: code, referral_flow: false, prod_id: referalCodeProdId };
    const answer = await newReferralPost({ accessToken, body });
    // Released whatever the outcome, so the customer can try again after a failure.
    isSending.current = false;
    if (answer.success) finish(answer.data, leadsOn);
    else setFailure(answer.error?.message || COMMON_ERROR);
  };

  // A success may come without `data`: then there is no coupon and no tooltip, and
  // `hideReferralModal` gets undefined.
  const finish = (data: ReferralSubmitted['data'] = {}, leadsOn: boolean) => {
    const accessToken = selectAccessToken(getState());
    const { show_tool_tip, tool_tip_data = null } = data;
    // A `coupon_code` counts only when the service has applied it; with `coupon_auto_applied`
    // false it is ignored.
    const coupon = data.coupon_auto_applied ? data.coupon_code : undefined;
    dispatch(ActionCreators.fetchWalletDetailRequest(accessToken));
    if (show_tool_tip) dispatch(ActionCreators.setTooltipData(tool_tip_data));
    // `openMembership` passes false because it opens a screen itself; the service's action would
    // open another.
    if (leadsOn) {
      navigateOnBannerClick({
        accessToken,
        actionId: data.action_id,
        amountToPay: data.recharge_amount,
        coupon,
        isFromReferral: true,
        isOfferApplied: data.hide_wallet_coupon,
        pricing_zone_id: selectPricingZoneId(getState()),
      });
    }
    hideReferralModal(show_tool_tip);
  };

  const close = async () => {
    if (isClosed) return;
    // It is never set back, so `close` works once. The sheet can show that it is closing while the
    // request still runs.
    setClosed(true);
    report('Referral Code Screen Cancelled');
    refreshFeed();
    const accessToken = selectAccessToken(getState());
    // A missing product goes as 0 here, while `submit` sends it as it is.
    const body = { name, referral_code: code, prod_id: referalCodeProdId || 0 };
    const { success, show_tool_tip, tool_tip_data = null } = await referralCancelApi({ accessToken, body });
    // The sheet goes even when the request fails; wallet and tooltip are then left alone.
    if (!success) return hideReferralModal(true);
    dispatch(ActionCreators.fetchWalletDetailRequest(accessToken));
    hideReferralModal(show_tool_tip);
    if (show_tool_tip) dispatch(ActionCreators.setTooltipData(tool_tip_data));
  };

  return {
    name,
    code,
    check,
    isCodeOpen,
    nameError: !name && (isNameMissed || isCodeOpen),
    failure,
    isClosed,
    close,

    typeName(text: string) {
      // Spaces at the start are dropped, so a name of nothing but spaces becomes '' and counts as
      // missing.
      setName(text.trimStart());
      setNameMissed(false);
    },

    typeCode(text: string) {
      setCode(text);
      // A code that gets too short loses its result at once. A longer one keeps the former result
      // until the next answer replaces it.
      if (text.length < SHORTEST_CODE) setCheck(NOT_CHECKED);
    },

    openCode() {
      if (name) setCodeOpen(true);
      else setNameMissed(true);
    },

    submit: () => submit(true),

    /** From the bubble of a membership's code. */
    openMembership() {
      // Not awaited: the membership's screen opens without waiting for the answer.
      submit(false);
      navigate('Lumenova');
    },
  };
}

/**
 * These events share the name `MOE_EVENT`; what happened stands in `eventName`.
 */
function report(eventName: string, data?: EventData): void {
  AnalyticsEvent(MOE_EVENT, null, { eventName, ...data });
}

/** 0 none, 2 the one of the link, 1 another one. */
function kindOf(code: string, linked: string | null): number {
  if (!code) return 0;
  // Compared exactly: with `AB12` in the link, a typed `ab12` gives 1. Without a link any code
  // gives 1.
  return code === linked ? 2 : 1;
}
