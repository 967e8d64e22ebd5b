// Who is calling, as every call to the API tells it.
import { buildNumber, deviceId } from '@/platform/deviceInfo';
import { isIos, os } from '@/platform/os';
import { UserDataHolder } from '../UserDataHolder';
import type { Token } from './types';

type Headers = Record<string, string>;

/**
 * Shared by the whole app and filled by the setters below. Headers are built anew for each call,
 * so a value set now is sent from the next request on.
 */
const identity = { versionCode: 0, versionName: '', uniqueId: '' };

/**
 * Unlike the two setters below, this one also takes an empty value: 0 makes `getHeaders` fall back
 * on the build number.
 */
export function setVersionCode(code: number): void {
  identity.versionCode = code;
}

/**
 * An empty name is ignored, so it can't wipe out one that is already known.
 */
export function setVersionName(name: string): void {
  if (name) identity.versionName = name;
}

export function setUniqueId(id: string): void {
  if (id) identity.uniqueId = id;
}

export function getVersionCode(): number {
  return identity.versionCode;
}

export function getVersionName(): string {
  return identity.versionName;
}

export function getUUID(): string {
  return UserDataHolder.userData.uuId || 'not_generated';
}

/** Stands in for an advertising id that the phone doesn't give. */
export function getDefaultAdvId(): string {
  return isIos ? '11111111-1111-1111-1111-111111111111' : '22222222-2222-2222-2222-222222222222';
}

/** The phone's answer to saving the user's id. */
export function saveuserIdCallback(id?: string | null): void {
  UserDataHolder.savedUserdIdInPrefs = id || '';
}

/**
 * A version code of 0 means it hasn't been set yet; the build number then takes its place.
 */
export function getHeaders(token?: Token): Headers {
  return {
    'Content-type': 'application/json; charset=UTF-8',
    Accept: 'application/json',
    ...identityHeaders(identity.versionCode || buildNumber, token),
  };
}

/**
 * Has no build number to fall back on: until `setVersionCode` has run, the version sent is `0`.
 */
export function getMultipartHeader(token?: Token): Headers {
  return { 'Content-Type': 'multipart/form-data', ...identityHeaders(identity.versionCode, token) };
}

/**
 * The part both kinds of header share. An empty or null token adds no `access-token` key at all,
 * instead of an empty one.
 */
function identityHeaders(version: number | string, token: Token): Headers {
  return {
    'app-client': os,
    'app-version': String(version),
    'unique-id': identity.uniqueId,
    device_id: deviceId,
    uuid: getUUID(),
    advId: UserDataHolder.userData.advId || getDefaultAdvId(),
    ...(token && { 'access-token': token }),
  };
}
