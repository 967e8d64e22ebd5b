// What support reads to find a fault: a file that begins with who and which phone, and goes on with the screens that
// were opened, what failed, and API calls where the service asks for them. It travels at the next start after a
// failure, or when it has grown long, and begins anew.
import { sha256 } from '@/platform/digest';
import { files } from '@/platform/files';
import { exchange } from '@/platform/httpClient';
import { readRemoteValue } from '../config/remoteConfig';
import { settings } from '../config/settings';
import type { UserTokenResult } from '../records/session';
import { session, setHashCrash } from '../state/session';
import { UserDataHolder } from '../UserDataHolder';
import { withoutSecrets } from './withoutSecrets';

type Entry = Record<string, unknown>;

export const LOG_FILE = 'kelvo_log.txt';
const UPLOAD_LIMIT_MS = 60_000;

/** The log's size in bytes when it was last looked at. */
export let filedetail: { size: number } | undefined;

let last: Promise<unknown> = Promise.resolve();

/** One after another, so that every entry stands where it was written. What fails must never matter to the app. */
function inTurn<T>(task: () => Promise<T>): Promise<T | null> {
  const done = last.then(task).catch((failure) => {
    console.warn('Debug log:', failure);
    return null;
  });
  last = done;
  return done;
}

/** Notes something for whoever looks into a fault. */
export function writeLogsNew(entry: Entry): void {
  const text = textOf(entry);
  if (text) inTurn(() => add(text));
}

/** Sends the log, with this entry as its last, and begins a new one. */
export async function uploadLogFile(entry: Entry | null = null): Promise<void> {
  const user = session.userTokenData;
  const text = entry && textOf(entry);
  const log = await inTurn(async () => {
    await add(text);
    return files.read(LOG_FILE);
  });
  if (log === null) return;

  const status = await send(log, user);
  await deleteFile(LOG_FILE);
  if (status === 200) setHashCrash();
}

export function checkSize(): Promise<unknown> {
  return inTurn(async () => {
    const size = await files.size(LOG_FILE);
    if (size !== null) filedetail = { size };
  });
}

/** The whole log as JSON records with a comma between them. */
export function readData(): Promise<string | null> {
  return inTurn(async () => ((await files.exists(LOG_FILE)) ? files.read(LOG_FILE) : null));
}

export function deleteFile(name: string): Promise<unknown> {
  return inTurn(() => files.remove(name));
}

/** Nothing when a secret may be left in it. */
function textOf(entry: Entry): string | null {
  try {
    const text = JSON.stringify(withoutSecrets(entry));
    return withoutSecrets(text) === undefined ? null : text;
  } catch (failure) {
    console.warn('Debug log:', failure);
    return null;
  }
}

async function add(text: string | null): Promise<void> {
  if (!(await files.exists(LOG_FILE))) await files.append(LOG_FILE, JSON.stringify(header()));
  if (text) await files.append(LOG_FILE, `,${text}`);
}

function header() {
  const { name, phone, user_id, zone_polygon_id } = session.userTokenData ?? {};
  const { advId, uuId, versionCode } = UserDataHolder.userData;
  return { name, phone, user_id, advId, uuId, versionCode, zone_polygon_id, time_stamp: Date.now() };
}

/** The HTTP status; none when nothing was answered. */
async function send(log: string, user: UserTokenResult | null): Promise<number | undefined> {
  const name = `${user?.user_id || UserDataHolder.userData.uuId || ''}${Date.now()}`;
  const phone = String(user?.phone?.[0] || settings.fallbackPhone);
  const time = Date.now();
  try {
    const form = new FormData();
    form.append(name, new Blob([log], { type: 'text/json' }), `${name}.txt`);
    form.append('otp_salt', JSON.stringify(await signature(time, phone)));
    form.append('phone', phone);
    form.append('user_id', String(user?.user_id || 1233));
    form.append('hasCrash', session.hasCrash);
    form.append('time_stamp', String(time));
    const request = { method: 'POST', headers: { Accept: 'multipart/form-data' }, body: form };
    return (await exchange(settings.logUpload, request, UPLOAD_LIMIT_MS)).status;
  } catch {
    return undefined;
  }
}

/** None when the service has taken its salt away. */
async function signature(time: number, phone: string): Promise<string | null> {
  const builtIn = { key: settings.otpSalt };
  const { key } = readRemoteValue<{ key?: string }>('otp_salt_key', builtIn);
  if (!key) return null;
  return sha256(`${time}_${key}_${phone}`);
}
