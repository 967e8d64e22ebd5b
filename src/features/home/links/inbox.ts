// Files the push messages that the phone has saved into the lists of the app inbox.
import { pushedMessages } from '@/core/pushMessages';
import { os } from '@/platform/os';
import { UtilityManager } from '@/platform/utilityManager';
import { ActionCreators, type InboxMessage, type Store, selectAccessToken, selectUser } from '@/store';
import type { HomeVisit } from '../HomeVisit';

const MOST_LIVE = 30;
const MOST_EXPIRED = 15;

type SavedMessage = Record<string, string | undefined>;

export async function takeInboxMessages({ store }: HomeVisit): Promise<void> {
  const state = store.getState();
  const user = selectUser(state);
  if (!user?.access_token || !state.appReducer.showAppInbox?.[os]) return;
  UtilityManager.getSharedPreferenceValues((saved) => {
    if (fileMessages(store, saved)) UtilityManager.clearSharedPreference();
  });

  const { notificationData, expireNotificationData } = state.appReducer;
  const newest = Math.max(0, ...[...notificationData, ...expireNotificationData].map((one) => one.sentTime));
  const pushed = await pushedMessages(user.user_id ?? 0, newest);
  if (selectAccessToken(store.getState()) === user.access_token) fileMessages(store, pushed);
}

/** Says whether at least one of them is listed now. */
function fileMessages({ getState, dispatch }: Store, saved: string): boolean {
  const { notificationData, expireNotificationData } = getState().appReducer;
  const before = { live: notificationData, expired: expireNotificationData };
  const { live, expired, hasTaken } = sortIn(saved, before, Date.now());
  if (live !== before.live) dispatch(ActionCreators.setNotificationList(live));
  if (expired !== before.expired) dispatch(ActionCreators.setExpireNotificationList(expired));
  return hasTaken;
}

interface Lists {
  live: InboxMessage[];
  expired: InboxMessage[];
}

/** `hasTaken`: at least one of the saved messages is listed now. */
export function sortIn(saved: string, before: Lists, now: number): Lists & { hasTaken: boolean } {
  let { live, expired } = before;
  let hasTaken = false;
  for (const message of messagesOf(saved)) {
    const entry = entryOf(message);
    if (!entry) continue;
    const isIn = (list: InboxMessage[]) => list.some(({ sentTime }) => sentTime === entry.sentTime);
    if (!entry.expiryTime || entry.expiryTime >= now) {
      live = withEntry(live, entry, MOST_LIVE);
      hasTaken ||= isIn(live);
    } else {
      expired = withEntry(expired, entry, MOST_EXPIRED);
      hasTaken ||= isIn(expired);
    }
  }
  return { live, expired, hasTaken };
}

/** The newest first. */
function withEntry(list: InboxMessage[], entry: InboxMessage, most: number): InboxMessage[] {
  if (list.some(({ sentTime }) => sentTime === entry.sentTime)) return list;
  return [...list, entry].sort((a, b) => b.sentTime - a.sentTime).slice(0, most);
}

function messagesOf(saved: string): SavedMessage[] {
  const texts = parsed(saved);
  if (!Array.isArray(texts)) return [];
  return texts.map(parsed).filter((message): message is SavedMessage => {
    if (typeof message !== 'object' || message === null) return false;
    return ['true', '1'].includes(String((message as SavedMessage).app_inbox));
  });
}

/** Nothing when a field is damaged. */
function entryOf(message: SavedMessage): InboxMessage | undefined {
  const numbers = [
    message.actionId,
    message.expiryTime,
    message.subscriptionId,
    message.planType,
    // The second is what iPhones call it.
    message['google.sent_time'] ?? message.sentTime,
  ].map(numberOf);
  if (numbers.includes(Number.NaN)) return undefined;
  const [actionId, expiryTime, subscriptionId, planType, sentTime] = numbers;
  return {
    actionId: actionId ?? null,
    title: message.title ?? '',
    subTitle: message.body ?? '',
    expiryTime: expiryTime ?? null,
    timeString: message.timeString || 0,
    sentTime: sentTime ?? 0,
    coupon: message.coupon ?? '',
    subscriptionId: subscriptionId ?? null,
    planType: planType ?? null,
    isRead: false,
    isExpended: false,
    title_color: message.title_color ?? '',
  };
}

function numberOf(text: string | undefined): number | null {
  return text ? Number(text) : null;
}

function parsed(text: unknown): unknown {
  try {
    return JSON.parse(String(text));
  } catch {
    return undefined;
  }
}
