// Everything that the app can ask of its service. An operation resolves to an `ApiResponse`, also when it went wrong.
// A screen imports an operation from its own file, and so brings no others along.
export { ApiEndpoints } from './ApiEndpoints';
export * from './cart';
export * from './config';
export * from './feed';
export {
  getDefaultAdvId,
  getUUID,
  getVersionCode,
  getVersionName,
  saveuserIdCallback,
  setUniqueId,
  setVersionCode,
  setVersionName,
} from './headers';
export * from './helpCentre';
export { feedApi, fetchFlashDealShareDataRequest, fetchNormalProduct, getSearchFeedId } from './home';
export * from './location';
export * from './membership';
export * from './orders';
export * from './products';
export * from './referral';
export * from './signIn';
export * from './subscriptions';
export type { ApiError, ApiResponse, Caller, Id, Token } from './types';
export * from './wallet';
