// What becomes of the debug log when Home opens: whether it is sent, and whether API calls are noted from now on.
import { versionName } from '@/platform/deviceInfo';
import { type LoggingKeys, session } from '../state/session';
import { filedetail, uploadLogFile } from './debugLog';

/** What the last failure left in the store, and how to forget it. */
interface LastCrash {
  record: { hasCrash?: boolean } | false;
  forget: () => void;
}

/** `config` holds the remote values that an earlier run has kept, each as JSON text. Call `checkSize` before. */
export function checkLoggingCondition(config: { logging_keys?: string }, crash: LastCrash): void {
  const rules = rulesOf(config);
  const isLong = (filedetail?.size ?? 0) / 1000 > (rules?.max_file_size ?? Number.POSITIVE_INFINITY);
  if (isLong || rules?.delete_file) uploadLogFile();
  else checkCrashAndSendLog(crash);

  session.logData = rules;
  if (rules && wantsCalls(rules)) session.canWriteLog = true;
}

function checkCrashAndSendLog({ record, forget }: LastCrash): void {
  if (record === false || !record.hasCrash) return;
  session.hasCrash = '1';
  uploadLogFile();
  forget();
}

function rulesOf({ logging_keys }: { logging_keys?: string }): LoggingKeys | null {
  try {
    return JSON.parse(logging_keys ?? 'null');
  } catch {
    return null;
  }
}

function wantsCalls({ globally_enabled, user_id = [], app_version = [] }: LoggingKeys): boolean {
  const isForVersion = app_version.length === 0 || app_version.includes(versionName);
  const user = session.userTokenData?.user_id;
  return (
    isForVersion && (globally_enabled || (user !== undefined && user_id.map(String).includes(String(user))))
  );
}
