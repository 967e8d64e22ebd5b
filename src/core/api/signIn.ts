// Signing in and up, the customer's name, and leaving.
import type { ReferralCancelled, ReferralCheck, ReferralSubmitted } from '../records/referral';
import type { AccountDeletion, LoginData, UserOtpResult, UserTokenResult } from '../records/session';
import { ApiEndpoints } from './ApiEndpoints';
import { get, post, put, remove } from './call';
import type { Caller, Id, Token } from './types';

export interface OtpBody {
  phone: string;
  /** How the code travels: 0 text message, 1 voice call, 2 WhatsApp. */
  is_voice_otp: number;
  timestamp: number;
  otp_salt: string;
}

interface TokenBody {
  phone: string;
  otp: string;
  /** Only whoever comes by a neighbour's link has one. */
  referral_code: string | null;
  advId?: string | null;
  uuid?: string | null;
}

export const loginScreenData = () => get<LoginData>(ApiEndpoints.loginScreenApi, null);

export const fetchUserOTP = (body: OtpBody) => post<UserOtpResult>(ApiEndpoints.fetchOTPEndPoint, null, body);

export const fetchUserToken = (body: TokenBody) =>
  post<UserTokenResult>(ApiEndpoints.fetchTokenEndPoint, null, body);

export const applyNewReferral = ({ accessToken, code, name }: Caller & { code: string; name: string }) =>
  get<ReferralCheck>(ApiEndpoints.newLoginReferralEndPoint, accessToken, { referral_code: code, name });

export const newReferralPost = ({
  accessToken,
  body,
}: Caller & { body: { name: string; referral_code: string; referral_flow: boolean; prod_id: Id | null } }) =>
  post<ReferralSubmitted>(ApiEndpoints.newLoginReferralEndPoint, accessToken, body);

export const referralCancelApi = ({
  accessToken,
  body,
}: Caller & { body: { name: string; referral_code: string; prod_id: Id } }) =>
  post<ReferralCancelled>(ApiEndpoints.referralCancel, accessToken, body);

export const nameSavePost = (token: Token, body: { name: string }) =>
  post(ApiEndpoints.saveName, token, body);

export const logoutApiCall = (token: Token) => remove(ApiEndpoints.logoutApi, token);

export const fetchDeleteData = (token: Token) => get<AccountDeletion>(ApiEndpoints.accoutDeleteApi, token);

/** `delete_action` is the chosen reason's place in the list, from 1. */
export const deleteAccount = ({
  accessToken,
  dt,
}: Caller & { dt: { mark_delete: number; delete_action: number } }) =>
  put(ApiEndpoints.accoutDeleteApi, accessToken, dt);
