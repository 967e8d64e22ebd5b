// What can go wrong, in the help centre's words. Icons are file names below the content host's "images/".
import type { ItemIssueOption, OrderIssueOption } from '../../../src/core/records/help.ts';
import { FREE_DELIVERY_FROM, MINIMUM_ORDER } from '../orders/charges.ts';
import { DELIVERY_HOURS } from '../shop/slots.ts';

/**
 * Tickets keep these ids as `issue_id`, and ticketViews.ts looks the titles up again each time a
 * ticket is shown. Giving an id to another issue would therefore rename what older tickets say,
 * and removing one leaves them without a title. The lists of ids below refer to these numbers as
 * well. `percentage_question` and `percentage_arr` go together with `ask_percentage_question`, and
 * `image_ct` with `image_required`.
 */
export const itemIssues: ItemIssueOption[] = [
  {
    id: 1,
    title: 'Not fresh',
    sub_issues: [
      { id: 1, title: 'Overripe' },
      { id: 2, title: 'Rotten' },
      { id: 3, title: 'Dry or wilted' },
    ],
    ask_percentage_question: true,
    percentage_question: 'How much of it is not fresh?',
    percentage_arr: [25, 50, 75, 100],
    image_required: true,
    image_ct: 3,
  },
  {
    id: 2,
    title: 'Weighs less',
    sub_issues: [],
    ask_percentage_question: true,
    percentage_question: 'How much is missing?',
    percentage_arr: [10, 25, 50],
  },
  { id: 3, title: 'Missing', sub_issues: [] },
  { id: 4, title: 'Wrong item', sub_issues: [], image_required: true, image_ct: 2 },
];

/** These are paid back at once; somebody looks into the others. */
export const refundedAtOnce = [1, 2, 3];
/**
 * Has to stay equal to the id of "Missing" in `itemIssues`, where the number is written out again.
 * It is also among `refundedAtOnce`.
 */
export const MISSING = 3;

/** What came in a pack is weighed again from its photos. */
export const packIssues = itemIssues.map((issue) => ({ ...issue, picture_required: issue.id === 2 }));

/**
 * Used as the id in the list below, so the constant and the option cannot drift apart.
 */
export const NOT_DELIVERED = 2;

/**
 * These ids are counted apart from those of `itemIssues`: 3 is "Poor packing" here but "Missing"
 * there. An issue number means nothing until the ticket's `kind` says which list to search, which
 * is why `aboutOf` looks at the kind first.
 */
export const orderIssues: OrderIssueOption[] = [
  { id: 1, title: 'Late delivery', text_required: true },
  { id: NOT_DELIVERED, title: 'Not delivered' },
  { id: 3, title: 'Poor packing', picture_required: true },
  { id: 4, title: 'Something else', text_required: true },
];

/**
 * The `type` under which `entryOf` offers `partnerTopic` on an order. It is not a key of `topics`,
 * so looking it up there finds nothing.
 */
export const PARTNER = 'partner';

/**
 * Questions of all topics share this shape. Those in `topics` come with an answer; those chosen on
 * an order have none, so code that reads `answer` must allow for its absence.
 */
interface Question {
  /**
   * Unique across all topics, not just within one, because ticketViews.ts joins every topic's
   * questions into a single list and takes the first match. It must also differ from the topics'
   * own ids, as `aboutOf` compares it with a ticket's topic too. The numbers in use keep to this
   * by putting a digit behind the topic's id: 12 has 121, 122 and 123.
   */
  id: number;
  question: string;
  answer?: string;
}

/**
 * Makes the compiler refuse an entry of the general questions that has no answer.
 */
type Answer = Required<Question>;

/** What a case is about, by the `issue_type` that the app sends back. */
export interface Topic {
  /** `case_config_id` of its cases. */
  id: number;
  title: string;
  /**
   * Becomes the subtitle of the topic's link.
   */
  note: string;
  /**
   * The file name alone; `linkTo` turns it into a whole address.
   */
  icon: string;
  questions: Question[];
}

/** Chosen on an order. */
export const partnerTopic: Topic = {
  id: 11,
  title: 'Delivery partner',
  note: 'How the delivery went',
  icon: 'help_partner.svg',
  questions: [
    { id: 111, question: 'Rang too early' },
    { id: 112, question: 'Was not polite' },
    { id: 113, question: 'Did not follow my instructions' },
    { id: 114, question: 'Asked for more money' },
  ],
};

/**
 * A ticket made from one of these questions can carry the question's number as its topic: with
 * topic 122, `aboutOf` finds "My coupon was not applied". With topic 12 it would find no question
 * and fall back to its general text.
 */
export const paymentTopic: Topic = {
  id: 12,
  title: 'Payment',
  note: 'Charges, coupons and refunds',
  icon: 'help_payment.svg',
  questions: [
    { id: 121, question: 'I was charged twice' },
    { id: 122, question: 'My coupon was not applied' },
    { id: 123, question: 'My refund has not come' },
  ],
};

/** What no other topic is about. */
export const OTHER_TOPIC = 31;

/** Without an order. */
export const topics: Record<string, Topic> = {
  wallet: {
    id: 21,
    title: 'Wallet and refunds',
    note: 'Recharges, balance, reward money',
    icon: 'help_payment.svg',
    questions: [
      {
        id: 211,
        question: 'I recharged, but my balance is the same',
        answer:
          'Most recharges arrive at once, a few take up to 30 minutes. If your bank took the money and it is not here after that, tell us and we will find it.',
      },
      {
        id: 212,
        question: 'How do I use my reward money?',
        answer:
          'Products with a yellow price can be paid partly with reward money. It is used automatically when you order.',
      },
      {
        id: 213,
        question: 'When do I get my refund?',
        answer: 'Refunds reach your wallet as soon as we approve them, mostly within a minute.',
      },
    ],
  },
  subscription: {
    id: 22,
    title: 'Subscriptions',
    note: 'Pause, change or stop',
    icon: 'help_subscription.svg',
    questions: [
      {
        id: 221,
        question: 'How do I pause a subscription?',
        answer: 'Open Subscriptions in the menu, tap Pause on the product and choose the days.',
      },
      {
        id: 222,
        question: 'Why did my subscription not come today?',
        answer:
          'We skip a delivery when your wallet balance is too low. Recharge before midnight to get the next one.',
      },
    ],
  },
  membership: {
    id: 23,
    title: 'Daily membership',
    note: 'Plans, free items and refunds',
    icon: 'help_membership.svg',
    questions: [
      {
        id: 231,
        question: 'What do I get every day?',
        answer:
          'A share of free fruits and vegetables with each order. The membership page shows how much is left today.',
      },
      {
        id: 232,
        question: 'Can I end my membership early?',
        answer: 'Yes. We refund the remaining days to your wallet.',
      },
    ],
  },
  account: {
    id: 24,
    title: 'My account',
    note: 'Number, address and app',
    icon: 'help_account.svg',
    questions: [
      {
        id: 241,
        question: 'How do I change my address?',
        answer: 'Open Delivery address in the menu and tap Change. We will deliver your next order there.',
      },
      {
        id: 242,
        question: 'How do I change my mobile number?',
        answer: 'Write to us from your current number, and we will move your account.',
      },
    ],
  },
};

/**
 * Hours and amounts are filled in from the constants that are imported above, once, when the
 * module loads. Other rules are written out in words and have to be changed by hand: the 2 days
 * for reporting, for example, stand here and again in the `delivered` notice of helpPages.ts.
 * `customerFaq` puts its own entries behind these and goes on with 7 and 8, so a new entry here
 * needs an id that is free in both lists.
 */
export const faq: Answer[] = [
  {
    id: 1,
    question: 'When do you deliver?',
    answer: `Every morning, ${DELIVERY_HOURS}. Order by midnight to get it the next day.`,
  },
  {
    id: 2,
    question: 'Is there a minimum order?',
    answer: `Yes, ₹${MINIMUM_ORDER}. Delivery is free on orders of ₹${FREE_DELIVERY_FROM} or more.`,
  },
  {
    id: 3,
    question: 'Where do your fruits and vegetables come from?',
    answer:
      'From farms that we know by name. Tap the tractor on a product to see where it grew and when it was picked.',
  },
  {
    id: 4,
    question: 'How can I pay?',
    answer:
      'By UPI, card, net banking or meal card. You recharge your wallet, and every order is paid from it.',
  },
  {
    id: 5,
    question: 'What if something is not fresh?',
    answer:
      'Tell us in the Help Center within 2 days of delivery, with a photo. We will refund it to your wallet.',
  },
  {
    id: 6,
    question: 'Do you deliver to my area?',
    answer: 'Open Where we deliver in the menu to see all cities and areas.',
  },
];

/** For those who have an account. */
export const customerFaq: Answer[] = [
  ...faq,
  {
    id: 7,
    question: 'Can I cancel an order?',
    answer:
      'Yes, until your delivery partner leaves the shop. Open the order and tap Cancel. You get an instant refund.',
  },
  {
    id: 8,
    question: 'How do I earn with my neighbours?',
    answer:
      'Share your code from Refer and earn. When a neighbour signs up with it, you both get reward money.',
  },
];
