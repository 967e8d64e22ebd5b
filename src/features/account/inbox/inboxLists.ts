// The messages of the inbox, live and over: what becomes of the lists. Home adds what comes in at any moment, so each
// new list is made of what the store holds just then.
import { ActionCreators, type InboxMessage, type Store } from '@/store';

const MOST_LIVE = 30;
const MOST_EXPIRED = 15;

export type Tab = 'All' | 'Expired';

export const isOver = ({ expiryTime }: InboxMessage, now = Date.now()): boolean =>
  Boolean(expiryTime && expiryTime <= now);

/** The tab has been opened: what is over by now moves, and what is too old goes. */
export function tidy({ getState, dispatch }: Store, tab: Tab): void {
  const { notificationData: live, expireNotificationData: expired } = getState().appReducer;
  if (tab === 'Expired') {
    if (expired.length > MOST_EXPIRED) {
      dispatch(ActionCreators.setExpireNotificationList(expired.slice(0, MOST_EXPIRED)));
    }
    return;
  }
  const now = Date.now();
  const over = live.filter((message) => isOver(message, now));
  if (over.length === 0 && live.length <= MOST_LIVE) return;
  const known = new Set(expired.map(({ sentTime }) => sentTime));
  const moved = over.filter(({ sentTime }) => !known.has(sentTime));
  const left = live.filter((message) => !isOver(message, now));
  dispatch(ActionCreators.setNotificationList(left.slice(0, MOST_LIVE)));
  dispatch(
    ActionCreators.setExpireNotificationList(
      [...expired, ...moved].sort((one, other) => other.sentTime - one.sentTime),
    ),
  );
}

/** Opens a message, which counts as read from then on, or closes it. At most one is open. */
export function toggleMessage({ getState, dispatch }: Store, tab: Tab, sentTime: number): void {
  const { notificationData, expireNotificationData } = getState().appReducer;
  const isLive = tab === 'All';
  const list = (isLive ? notificationData : expireNotificationData).map((message) => {
    if (message.sentTime === sentTime) return { ...message, isRead: true, isExpended: !message.isExpended };
    // The others stay the records that they are, and aren't drawn again.
    return message.isExpended ? { ...message, isExpended: false } : message;
  });
  dispatch(
    isLive ? ActionCreators.setNotificationList(list) : ActionCreators.setExpireNotificationList(list),
  );
}

/** "Today, 9:05 pm", or "9:05 pm,3-7-2023". */
export function sentText(sentTime: number, now = new Date()): string {
  const sent = new Date(sentTime);
  const minutes = String(sent.getMinutes()).padStart(2, '0');
  const time = `${sent.getHours() % 12 || 12}:${minutes} ${sent.getHours() < 12 ? 'am' : 'pm'}`;
  if (sent.toDateString() === now.toDateString()) return `Today, ${time}`;
  return `${time},${sent.getDate()}-${sent.getMonth() + 1}-${sent.getFullYear()}`;
}
