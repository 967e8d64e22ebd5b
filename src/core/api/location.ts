// Where the customer wants the delivery, and who delivers there.
import type {
  AddressSaveBody,
  Degrees,
  GeohashAnswer,
  GeohashSaveBody,
  LocationResponse,
  NearbySocieties,
  ProbableAgentInfo,
  ServiceAreas,
  SocietyCorrection,
  TowerData,
} from '../records/address';
import { ApiEndpoints } from './ApiEndpoints';
import { get, getOnce, given, post, put } from './call';
import type { Caller, Id, Token } from './types';

/** What the service remembers of a point, so that no map has to be asked. */
export const fetchGeohashLocation = (token: Token, latitude: Degrees, longitude: Degrees, is_mmi = 0) =>
  get<GeohashAnswer>(ApiEndpoints.fetchLocationApi, token, { latitude, longitude, is_mmi });

/**
 * Writes to the path that `fetchGeohashLocation` reads, and without a token. The point is sent
 * twice, in the body and again in the address: a body for 1 and 2 goes to
 * `?latitude=1&longitude=2`.
 */
export const setGeohashLocation = (body: GeohashSaveBody) =>
  post(ApiEndpoints.fetchLocationApi, null, body, { latitude: body.latitude, longitude: body.longitude });

/**
 * `is_mmi` is sent even when the caller leaves it out, as `is_mmi=0`.
 */
export const fetchSocietyAndPolygon = (token: Token, latitude: Degrees, longitude: Degrees, is_mmi = 0) =>
  get<NearbySocieties>(ApiEndpoints.fetchSocietyApi, token, { latitude, longitude, is_mmi });

export const fetchTower = (token: Token, society_id: Id) =>
  get<TowerData>(ApiEndpoints.fetchTowerApi, token, { society_id });

export const fetchSocietyCorrection = (token: Token) =>
  get<SocietyCorrection>(ApiEndpoints.fetchSocietyCorrectionApi, token);

export const societyCorrectionPost = ({
  accessToken,
  body,
}: Caller & { body: { screen: number; action: number } }) =>
  post(ApiEndpoints.societyCorrectionPostApi, accessToken, body);

/**
 * A society outranks a locality: given `s1` and `Hebbal`, only `societyObjId=s1` is sent. With
 * neither, `given` drops the empty key and only the point and the flag remain.
 */
export const getAgentForLocation = ({
  accessToken,
  latitude,
  longitude,
  societyObjId,
  locality,
  via_address_correction_popup,
}: Caller & {
  latitude: Degrees;
  longitude: Degrees;
  societyObjId?: Id | null;
  locality?: string | null;
  /**
   * Sent in every case, as 1 or 0; leaving it out means 0.
   */
  via_address_correction_popup?: boolean;
}) =>
  get<{ data: ProbableAgentInfo }>(ApiEndpoints.probableAgentEndPoint, accessToken, {
    latitude,
    longitude,
    ...given(societyObjId ? { societyObjId } : { locality }),
    via_address_correction_popup: via_address_correction_popup ? 1 : 0,
  });

/**
 * A GET by method, but it assigns a partner, so `getOnce` keeps it from being repeated.
 */
export const autoPartnerAssign = (token: Token) => getOnce(ApiEndpoints.autoPartnerAssignmentEndPoint, token);

/**
 * Takes the same body type as `saveCompleteAddress`, but with another path and method: POST here,
 * PUT there. Neither is repeated by itself.
 */
export const saveUserLocation = ({ accessToken, body }: Caller & { body: AddressSaveBody }) =>
  post<LocationResponse>(ApiEndpoints.saveAddressEndPoint, accessToken, body);

export const saveCompleteAddress = ({ accessToken, body }: Caller & { body: AddressSaveBody }) =>
  put(ApiEndpoints.saveCompleteAddressEndPoint, accessToken, body);

/**
 * Without a city the bare path is asked; with city 3 it becomes `?city_id=3`.
 */
export const fetchSectors = ({ accessToken, city_id }: Caller & { city_id?: Id }) =>
  get<ServiceAreas>(ApiEndpoints.fetchSectorsEndPoint, accessToken, given({ city_id }));

/**
 * Without an agent the key is left out altogether instead of being sent empty.
 */
export const fetchFeedbackContent = ({ accessToken, agent_id }: Caller & { agent_id?: Id }) =>
  get(ApiEndpoints.fetchFeedbackContentEndPoint, accessToken, given({ agent_id }));

/** Confirms the change to another partner when the record names one; otherwise it is a complaint about ours. */
export const fetchSubmitFeedback = ({ accessToken, data }: Caller & { data: { agent_id?: Id } }) =>
  post(
    data.agent_id ? ApiEndpoints.fetchConfirmChangePartnerEP : ApiEndpoints.fetchSubmitFeedbackEndPoint,
    accessToken,
    data,
  );
