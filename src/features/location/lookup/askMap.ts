import { type Query, queryText } from '@/core/api/call';
import { exchange } from '@/platform/httpClient';

/** What a map vendor's web service answers; nothing when there is no answer. */
export async function askMap<Answer>(address: string, query: Query): Promise<Answer | undefined> {
  try {
    const request = { method: 'GET', headers: {}, body: null };
    const { status, text } = await exchange(address + queryText(query), request, 20_000);
    return status < 400 ? (JSON.parse(text) ?? undefined) : undefined;
  } catch {
    return undefined;
  }
}
