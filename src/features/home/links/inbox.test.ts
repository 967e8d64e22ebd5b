import { expect, test } from 'vitest';
import type { InboxMessage } from '@/store';
import { sortIn } from './inbox';

const NOW = 1000;
const message = (sent: number, fields: object = {}) =>
  JSON.stringify({ title: `sent ${sent}`, 'google.sent_time': sent, app_inbox: 'true', ...fields });
const iPhoneMessage = (sent: number) =>
  message(sent, { 'google.sent_time': undefined, sentTime: String(sent) });
const saved = (...messages: string[]) => JSON.stringify(messages);
const listed = (...times: number[]) => times.map((sentTime) => ({ sentTime, title: 'old' }) as InboxMessage);
const times = (list: InboxMessage[]) => list.map(({ sentTime }) => sentTime);

test.each<[string, string, number[], number[], boolean]>([
  ['newest first', saved(message(5), message(9, { app_inbox: 1 })), [9, 7, 5], [], true],
  ['all that an iPhone saves', saved(iPhoneMessage(8), iPhoneMessage(9)), [9, 8, 7], [], true],
  ['none twice', saved(message(7)), [7], [], true],
  ['not meant for the inbox', saved(message(8, { app_inbox: 'false' })), [7], [], false],
  ['lives until its last moment', saved(message(8, { expiryTime: '1000' })), [8, 7], [], true],
  ['expired', saved(message(8, { expiryTime: '999' })), [7], [8], true],
  ['"0" never expires', saved(message(8, { expiryTime: '0' })), [8, 7], [], true],
  ['a damaged field, and the next one', saved(message(8, { planType: 'x' }), message(9)), [9, 7], [], true],
  ['damaged messages', saved('{', 'null'), [7], [], false],
  ['no list', 'nothing', [7], [], false],
])('%s', (_, text, live, expired, hasTaken) => {
  const lists = sortIn(text, { live: listed(7), expired: [] }, NOW);
  expect([times(lists.live), times(lists.expired), lists.hasTaken]).toEqual([live, expired, hasTaken]);
});

test('the inbox keeps the newest thirty; what finds no place stays with the phone', () => {
  const live = listed(...Array.from({ length: 30 }, (_, index) => 100 - index));
  const lists = sortIn(saved(message(1)), { live, expired: [] }, NOW);
  expect([times(lists.live), lists.hasTaken]).toEqual([times(live), false]);
  expect(times(sortIn(saved(message(101)), { live, expired: [] }, NOW).live).slice(-1)).toEqual([72]);
});
