// What the app may show and do, as the server has it.
import type { AppConfig } from '../records/config';
import type { TooltipData } from '../records/referral';
import { ApiEndpoints } from './ApiEndpoints';
import { get, given } from './call';
import { getDefaultAdvId } from './headers';
import type { Caller, Id, Token } from './types';

export const fetchAppLaunchConfig = (token: Token, { advId, uuId }: { advId?: string; uuId?: string }) =>
  get<AppConfig>(ApiEndpoints.appLaunchConfigEP, token, {
    advId: advId || getDefaultAdvId(),
    uuid: uuId || 'not_generated',
  });

/** The texts of the walkthrough at the first launch. */
export const tooltipData = (token: Token) => get<TooltipData>(ApiEndpoints.tooltipEP, token);

export const fetchConsumerDetails = ({ accessToken, society_obj_id }: Caller & { society_obj_id?: Id }) =>
  get(ApiEndpoints.fetchConsumerDetailsEndPoint, accessToken, given({ society_obj_id }));
