// The paid daily membership.
import type {
  CancelMembershipPreview,
  MembershipActivation,
  MembershipDetails,
  MembershipLedgerData,
} from '../records/membership';
import { ApiEndpoints } from './ApiEndpoints';
import { get, getOnce, post } from './call';
import type { Caller, Id, Point, Token } from './types';

/**
 * Nothing is left out here: without a plan or a point, the query is
 * `?plan_id=&latitude=&longitude=`.
 */
export const fetchMembershipApiCall = ({
  accessToken,
  plan_id,
  latitude,
  longitude,
}: Caller & Point & { plan_id?: Id | null }) =>
  get<{ data: MembershipDetails }>(ApiEndpoints.fetchMembershipApi, accessToken, {
    plan_id,
    latitude,
    longitude,
  });

/**
 * A missing `plan_id` disappears from the JSON, so the body is then `{}`. The POST isn't repeated
 * by itself.
 */
export const activateMembershipApiCall = ({ accessToken, body }: Caller & { body: { plan_id?: Id } }) =>
  post<MembershipActivation>(ApiEndpoints.activateMembershipApi, accessToken, body);

export const fetchMembershipLedgerApiCall = (token: Token) =>
  get<{ data: MembershipLedgerData }>(ApiEndpoints.membershipLedger, token);

/**
 * Only reads what cancelling would mean; `cancelDailyMembership` is the call that carries it out.
 */
export const fetchCancelMembershipPreview = (token: Token) =>
  get<{ data: CancelMembershipPreview }>(ApiEndpoints.cancelDailyMembershipPreviewEP, token);

/**
 * Sent once, with no repeats. The mapping id is optional, and without it the body is `{}`.
 */
export const cancelDailyMembership = (token: Token, body: { membership_mapping_id?: Id }) =>
  post<{ data: { response_text: string } }>(ApiEndpoints.cancelDailyMembershipEP, token, body);

/** Hides the feed's advert with 1, brings it back with 0. */
export const toggleMembershipWgt = ({ accessToken, closeClicked }: Caller & { closeClicked: 0 | 1 }) =>
  getOnce(ApiEndpoints.toggleMembershipWgtEP, accessToken, { close_clicked: closeClicked });
