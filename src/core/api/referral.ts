// Refer and earn.
import type {
  ActiveEarningsInfo,
  NextOrderEarningsInfo,
  ReferHomeInfo,
  RewardSchemeEligibility,
} from '../records/referral';
import { ApiEndpoints } from './ApiEndpoints';
import { get } from './call';
import type { Caller, Id, Token } from './types';

export const referAndEarnNewApi = (token: Token) => get<ReferHomeInfo>(ApiEndpoints.referAndEarnHome, token);

export const activeReferListApi = (token: Token) =>
  get<ActiveEarningsInfo>(ApiEndpoints.activeReferList, token);

/** Rewards that wait for the next order. */
export const nextOrderReferListApi = (token: Token) =>
  get<NextOrderEarningsInfo>(ApiEndpoints.nextOrderReferList, token);

export const orderSuccessReferPopUpApi = ({ accessToken, orderId }: Caller & { orderId: Id }) =>
  get<RewardSchemeEligibility>(ApiEndpoints.orderSuccessReferPopUp, accessToken, { order_id: orderId });
