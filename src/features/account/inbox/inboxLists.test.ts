/*
 * Checks the inbox lists against a real store: a test fills them through actions, calls the
 * function under test and reads the lists back. Lists are mostly compared by their sentTime
 * values, which identify messages. The texts for dates are checked with a fixed present moment, so
 * they don't depend on the day of the run.
 */
import { beforeEach, expect, test } from 'vitest';
import { ActionCreators, type InboxMessage, type Store } from '@/store';
import { newStore } from '@/testing/app';
import { sentText, tidy, toggleMessage } from './inboxLists';

let store: Store;
/**
 * Without an expiryTime a message is never over, so a test has to give one to those that should
 * move.
 */
const message = (sentTime: number, fields: Partial<InboxMessage> = {}) =>
  ({ sentTime, expiryTime: null, isRead: false, isExpended: false, ...fields }) as InboxMessage;
/**
 * A function, because each change puts a new list in the store; a list read earlier would stay as
 * it was.
 */
const live = () => store.getState().appReducer.notificationData;
const expired = () => store.getState().appReducer.expireNotificationData;
const times = (list: InboxMessage[]) => list.map(({ sentTime }) => sentTime);

beforeEach(async () => {
  store = await newStore({ access_token: 'token' });
});

test('what is over moves to its place among the others, once, and keeps that it was read', () => {
  const over = { expiryTime: 1, isRead: true };
  // An expiryTime of 1 is a millisecond into 1970, long past. Messages 8, 7 and 6 leave the live
  // list, but 7 is already among the expired and isn't added twice. The read mark is checked on 8,
  // which comes first after sorting.
  const list = [message(9), message(8, over), message(7, over), message(6, over), message(5)];
  store.dispatch(ActionCreators.setNotificationList(list));
  store.dispatch(ActionCreators.setExpireNotificationList([message(7), message(1)]));
  tidy(store, 'All');
  expect([times(live()), times(expired()), expired()[0].isRead]).toEqual([[9, 5], [8, 7, 6, 1], true]);
});

test('only the newest fifteen that are over stay', () => {
  // Sent times run from 50 down to 33; the first fifteen end at 36.
  store.dispatch(
    ActionCreators.setExpireNotificationList(Array.from({ length: 18 }, (_, i) => message(50 - i))),
  );
  tidy(store, 'Expired');
  expect([expired().length, expired().at(-1)?.sentTime]).toEqual([15, 36]);
});

test('one message is open at a time; the others stay the records that they are', () => {
  const [first, second, third] = [message(3), message(2), message(1)];
  store.dispatch(ActionCreators.setNotificationList([first, second, third]));
  toggleMessage(store, 'All', 3);
  toggleMessage(store, 'All', 2);
  expect(live()).toMatchObject([{ isRead: true, isExpended: false }, { isRead: true, isExpended: true }, {}]);
  // Compares identity, not content: a copy of the untouched message would fail here and would make
  // its card draw again.
  expect(live()[2]).toBe(third);
  toggleMessage(store, 'All', 2);
  expect(live()[1].isExpended).toBe(false);
});

test.each([
  [new Date(2023, 6, 3, 0, 7), 'Today, 12:07 am'],
  [new Date(2023, 6, 3, 12, 30), 'Today, 12:30 pm'],
  [new Date(2023, 5, 3, 21, 5), '9:05 pm,3-6-2023'],
])('%s reads as "%s"', (sent, text) => {
  // The present is 3 July 2023, 23:00, as months count from 0 in Date. The last row has month 5,
  // which is June and reads as 6.
  expect(sentText(sent.getTime(), new Date(2023, 6, 3, 23))).toBe(text);
});
