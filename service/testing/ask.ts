// For tests: asks the API as the app does, without a network between them.
import { createHash } from 'node:crypto';
import type { Answered } from '../../src/core/records/answer.ts';
import type { UserTokenResult } from '../../src/core/records/session.ts';
import { createRouter, loadHandlers } from '../router.ts';
import { REMOTE_SALT } from '../signature.ts';
import { DEMO_CODE } from '../world/people/people.ts';

const route = createRouter(await loadHandlers());

export interface Question {
  token?: string;
  query?: Record<string, string>;
  body?: object;
}

/** `ask('GET cons/faq/faqs/v1/')`; the answer has the HTTP status beside its own fields. */
export async function ask<T extends object = object>(
  call: string,
  { token, query = {}, body }: Question = {},
): Promise<T & Answered & { status: number }> {
  const [method = '', path = ''] = call.split(' ');
  const reply = await route({
    method,
    path: `/api/${path}`,
    query,
    headers: { host: 'service', ...(token && { 'access-token': token }) },
    body: Buffer.from(body ? JSON.stringify(body) : ''),
  });
  return { ...JSON.parse(String(reply.body)), status: reply.status ?? 200 };
}

export const sha256 = (text: string): string => createHash('sha256').update(text).digest('hex');

export function askForCode(phone: string, timestamp = Date.now(), salt = REMOTE_SALT): Promise<Answered> {
  const otp_salt = sha256(`${timestamp}_${salt}_${phone}`);
  return ask('POST cons/consumer/otp/secure/v3/', { body: { phone, is_voice_otp: 0, timestamp, otp_salt } });
}

export const enterCode = (phone: string, otp = DEMO_CODE): Promise<UserTokenResult> =>
  ask('POST cons/registration/submit/otp/v3/', { body: { phone, otp } });

/** The access token of somebody who has just signed in. */
export async function tokenOf(phone: string): Promise<string> {
  await askForCode(phone);
  return (await enterCode(phone)).access_token!;
}
