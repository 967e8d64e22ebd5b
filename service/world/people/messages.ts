// Push messages, as the vendor's phones keep them for the app: flat records of text.
import { DAY, dayAfter, HOUR, hoursText } from '../days.ts';
import { remembered } from '../memory.ts';

/** Fields that are left out are empty. */
export interface PushMessage {
  title: string;
  body: string;
  /** What a tap opens. */
  actionId?: number;
  coupon?: string;
  /** When it was sent, and when it ends. */
  sentAt?: number;
  expiresAt?: number;
  /** Said in place of the day once it has ended. */
  timeString?: string;
  subscriptionId?: number;
  planType?: number;
  title_color?: string;
}

/** At the same moments however often the service starts: the app knows a message by its time. */
function firstMessages(now = Date.now()): PushMessage[] {
  const today = dayAfter(now);
  return [
    {
      title: 'Picked the evening before',
      body: 'Our growers pick when the day is cooling down, and we test every batch at night. Order before midnight, and it is with you in the morning.',
      sentAt: today - 14 * HOUR,
    },
    {
      title: '₹100 cashback on your next recharge',
      body: 'Add ₹1000 to your wallet and get ₹100 in your reward wallet instantly.',
      actionId: 10,
      sentAt: today - DAY - 9 * HOUR,
      expiresAt: today + 3 * DAY,
      timeString: 'Offer ended',
      title_color: '#006838',
    },
    {
      title: '₹20 off your next order',
      body: 'Use the code FRESH20 in a cart of ₹199 or more.',
      coupon: 'FRESH20',
      sentAt: today - 2 * DAY - 6 * HOUR,
      expiresAt: today + 5 * DAY,
      timeString: 'Offer ended',
    },
    {
      title: 'See what you have saved',
      body: 'All that you have saved with us, month by month.',
      actionId: 30,
      sentAt: today - 3 * DAY - 5 * HOUR,
    },
    {
      title: 'An hour of happy prices',
      body: `Everything for salads costs less, ${hoursText(17, 18)}.`,
      actionId: 12,
      sentAt: today - 4 * DAY - 7 * HOUR,
      expiresAt: today - 4 * DAY - 6 * HOUR,
      timeString: 'Ended',
    },
  ];
}

const sent = remembered<PushMessage[]>(() => []);

/** To everybody. */
export function push(message: PushMessage): void {
  sent.now.push({ sentAt: Date.now(), ...message });
}

/** What has been sent since then, each as JSON text. */
export function messagesSince(after: number): string[] {
  return [...firstMessages(), ...sent.now]
    .filter(({ sentAt = 0 }) => sentAt > after)
    .map(({ sentAt, expiresAt, ...message }) =>
      JSON.stringify({
        ...Object.fromEntries(Object.entries(message).map(([field, value]) => [field, String(value)])),
        'google.sent_time': sentAt,
        ...(expiresAt && { expiryTime: String(expiresAt) }),
        app_inbox: 'true',
      }),
    );
}
