// One exchange over HTTP with a time limit, told the same way on every platform.

export const NETWORK_LOST = 'Network request failed';
export const TIMED_OUT = 'Request timed out';

interface HttpRequest {
  method: string;
  headers: Record<string, string>;
  body: string | FormData | null;
  cache?: 'no-store';
}

interface HttpAnswer {
  status: number;
  text: string;
}

/** Fails with one of the two messages above. The limit, in ms, holds until the whole answer has arrived. */
export async function exchange(url: string, request: HttpRequest, limit: number): Promise<HttpAnswer> {
  const attempt = new AbortController();
  const timer = setTimeout(() => attempt.abort(), limit);
  try {
    const answer = await fetch(url, { ...request, headers: headersOf(request), signal: attempt.signal });
    const text = await answer.text();
    // A phone takes what had arrived by then for the whole text.
    if (attempt.signal.aborted) throw new Error(TIMED_OUT);
    return { status: answer.status, text };
  } catch {
    throw new Error(attempt.signal.aborted ? TIMED_OUT : NETWORK_LOST);
  } finally {
    clearTimeout(timer);
  }
}

/** Only the platform knows the boundary between a form's parts, and tells it in a type of its own. */
function headersOf({ headers, body }: HttpRequest): Record<string, string> {
  if (!(body instanceof FormData)) return headers;
  return Object.fromEntries(
    Object.entries(headers).filter(([name]) => name.toLowerCase() !== 'content-type'),
  );
}
