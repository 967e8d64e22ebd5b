// The push vendor's account isn't part of this build. One address hands out what it would bring to the phone by itself.
import { exchange } from '@/platform/httpClient';
import { settings } from './config/settings';

/** What was sent to a user since then: the JSON text of a list of JSON texts, empty when it can't be had. */
export async function pushedMessages(userId: number, after: number): Promise<string> {
  const address = `${settings.pushMessages}?user_id=${userId}&after=${after}`;
  try {
    const { text } = await exchange(address, { method: 'GET', headers: {}, body: null }, 10_000);
    return text;
  } catch {
    return '';
  }
}
