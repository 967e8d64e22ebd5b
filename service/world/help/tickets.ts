// Complaints of customers: about products, about a whole order, and anything else that support looks into.
import { isDeepStrictEqual } from 'node:util';
import { packItems } from '../../../src/core/cart/packItems.ts';
import type { IssueData, ItemIssueEntry } from '../../../src/core/records/help.ts';
import { DAY, hourOf, hourText } from '../days.ts';
import { remembered, rememberedFor } from '../memory.ts';
import { move } from '../money/ledger.ts';
import { rupees, sumOf } from '../money/rupees.ts';
import { type Order, refundedFor, stageOf } from '../orders/order.ts';
import { ordersOf } from '../orders/orders.ts';
import type { Customer } from '../people/customers.ts';
import { scenario } from '../scenario.ts';
import { itemIssues, MISSING, orderIssues, refundedAtOnce } from './issues.ts';

/** On WhatsApp, without the country code. */
export const SUPPORT_PHONE = '9000000100';

/** Products can be complained about for so long after they came. */
const ITEM_DAYS = 2;

export interface Ticket {
  id: number;
  /** A 'case' has no form: the customer has told it in own words. */
  kind: 'item' | 'order' | 'case';
  orderId?: number;
  at: number;
  items: ItemIssueEntry[];
  /** Of an order's issue, or of the topic and the question that a case is about. */
  issue?: number;
  topic?: number;
  images: string[];
  description: string;
  /** What went back to the wallet. */
  refunds: Refund[];
  resolved: boolean;
  /** The customer has taken it back. */
  withdrawn?: boolean;
  /** Somebody will call. */
  callBack?: boolean;
  /** Support has tried to call, in vain. */
  notReached?: boolean;
  note?: string;
  /** From 1, bad, to 3, great. */
  feedback?: { face: number; text: string };
}

export interface Refund {
  part: OrderedPart;
  issue: string;
  amount: number;
}

/** A product of an order as a complaint names it: those of a pack one by one. */
export interface OrderedPart {
  id: number;
  productId: number;
  name: string;
  picture: string;
  unit: string;
  packs: number;
  /** Rupees for all packs, as they were paid. */
  paid: number;
  /** The pack that it came in. */
  packId: number;
  isDeal: boolean;
  subscribed?: string;
  /** Rupees that were paid back since it weighed less. */
  weightRefund?: number;
}

const nextId = remembered(() => ({ id: 52_001 }));

/** Newest first. */
export const ticketsOf = rememberedFor(earlierTickets);

export const ticketOf = (customer: Customer, id: unknown): Ticket | undefined =>
  ticketsOf(customer).find((ticket) => ticket.id === Number(id));

export const ticketFor = (customer: Customer, order: Order, kind: string): Ticket | undefined =>
  ticketsOf(customer).find((ticket) => ticket.orderId === order.id && ticket.kind === kind);

/** Somebody still has to look into it. */
export const isOpen = ({ resolved, withdrawn }: Ticket): boolean => !resolved && !withdrawn;

export const canReportItems = (order: Order): boolean =>
  stageOf(order) === 'delivered' && Date.now() - order.arrivesAt < ITEM_DAYS * DAY;

const OPENS = 7;
const CLOSES = 22;
/** "7 AM to 10 PM" */
export const SUPPORT_HOURS = `${hourText(OPENS)} to ${hourText(CLOSES)}`;

export const supportIsOpen = (): boolean =>
  typeof scenario.now.supportOpen === 'boolean'
    ? scenario.now.supportOpen
    : hourOf(Date.now()) >= OPENS && hourOf(Date.now()) < CLOSES;

export function partsOf({ lines }: Order): OrderedPart[] {
  return lines.flatMap(({ product, packs, total, reward, subscribed, short }): OrderedPart[] => {
    const { id, prod_id, name, small_image_id: picture = '', pack_qt: unit = '' } = product;
    const isDeal = Boolean(product.is_flash_deal);
    const inside = packItems(product);
    if (inside.length === 0) {
      const paid = total - reward;
      return [{ id, productId: prod_id, name, picture, unit, packs, paid, packId: 0, isDeal, subscribed }];
    }
    return inside.map((part, index) => ({
      id: id * 10_000 + part.prod_id!,
      productId: part.prod_id!,
      name: part.name ?? '',
      picture: part.small_image_id ?? '',
      unit: part.pack_qt ?? '',
      packs,
      paid: rupees((part.price ?? 0) * packs),
      packId: id,
      isDeal,
      weightRefund: index === 0 ? short?.refund : undefined,
    }));
  });
}

/**
 * One complaint of each kind for an order: a later one replaces it until it is resolved. Then only the very same one is
 * answered, since it comes again when its answer was lost. Nothing comes of one that names nothing of the order.
 */
export function raiseTicket(customer: Customer, order: Order, data: Partial<IssueData>): Ticket | undefined {
  const kind = Array.isArray(data.issue_details) ? 'item' : 'order';
  const before = ticketFor(customer, order, kind);
  const about = detailsOf(order, data.issue_details);
  if (!about) return undefined;
  if (before?.resolved) return isDeepStrictEqual(before.items, about.items) ? before : undefined;
  const ticket = before && !before.withdrawn ? before : newTicket(kind);
  if (ticket !== before) ticketsOf(customer).unshift(ticket);
  Object.assign(ticket, about, { orderId: order.id, description: String(data.description ?? '') });
  if (kind === 'item') payBack(customer, order, ticket);
  return ticket;
}

function detailsOf(
  order: Order,
  details: IssueData['issue_details'] | undefined,
): Partial<Ticket> | undefined {
  if (Array.isArray(details)) {
    const parts = partsOf(order);
    const items = details.filter((entry) => parts.some(({ id }) => id === entry?.item_id));
    return items.length > 0 ? { items } : undefined;
  }
  const issue = orderIssues.find(({ id }) => id === details?.issue_id)?.id;
  return issue ? { issue, images: (details?.images ?? []).map(String) } : undefined;
}

export const refundOf = ({ refunds }: Pick<Ticket, 'refunds'>): number =>
  sumOf(refunds, ({ amount }) => amount);

/** What each product is to bring back. */
function refundsDue(order: Order, items: ItemIssueEntry[]): Refund[] {
  return items.flatMap((entry) => {
    const part = partsOf(order).find(({ id }) => id === entry.item_id);
    const issue = itemIssues.find(({ id }) => id === entry.issue_id);
    if (!part || !issue || !refundedAtOnce.includes(issue.id)) return [];
    const packs = Math.min(Math.max(1, Number(entry.quantity) || 1), part.packs);
    const share = issue.ask_percentage_question
      ? Math.min(Math.max(0, Number(entry.issue_per) || 0), 100)
      : 100;
    const paid = rupees((part.paid / part.packs) * packs);
    // How much of it was bad is a guess, which needs no paise.
    const amount = share === 100 ? paid : Math.round(paid * (share / 100));
    return [{ part, issue: issue.title, amount }];
  });
}

/**
 * Never more than was paid: reward money or a lower weight may have made a product cheaper than its parts, and a coupon
 * the order cheaper than its products.
 */
function leftToRefund(order: Order, paid: Refund[], part: OrderedPart): number {
  const lineOf = ({ id, packId }: OrderedPart) => packId || id;
  const { total, reward, short } = order.lines.find(({ product }) => product.id === lineOf(part))!;
  const refunds = paid.filter((refund) => lineOf(refund.part) === lineOf(part));
  const ofLine = total - reward - (short?.refund ?? 0) - refundOf({ refunds });
  const ofOrder = order.cash + order.mealCard - refundedFor(order) - refundOf({ refunds: paid });
  return rupees(Math.min(ofLine, ofOrder));
}

/** Nothing is paid back twice: a complaint that is corrected upwards brings what is missing. */
function payBack(customer: Customer, order: Order, ticket: Ticket): void {
  const due = refundsDue(order, ticket.items);
  for (const refund of due) {
    const { part } = refund;
    // Also by a complaint that was taken back.
    const paid = ticketsOf(customer).flatMap(({ orderId, refunds }) => (orderId === order.id ? refunds : []));
    const before = refundOf({ refunds: paid.filter((earlier) => earlier.part.id === part.id) });
    const amount = rupees(Math.min(refund.amount - before, leftToRefund(order, paid, part)));
    if (amount <= 0) continue;
    const remark = `Refund for ${part.name}`;
    const cause = `ticket:${order.id}:${part.id}:${before}`;
    const isPaid = move(customer, { wallet: 'cash', amount, remark, cause, orderId: order.id });
    if (isPaid) ticket.refunds.push({ ...refund, amount });
  }
  ticket.resolved = due.length === ticket.items.length;
}

/** Nothing when the same case is still open. */
export function raiseCase(
  customer: Customer,
  about: Pick<Ticket, 'orderId' | 'topic' | 'issue' | 'description'>,
): Ticket | undefined {
  const own = ticketsOf(customer);
  const isThere = own.some(
    (ticket) =>
      ticket.kind === 'case' &&
      isOpen(ticket) &&
      ticket.orderId === about.orderId &&
      ticket.topic === about.topic &&
      ticket.issue === about.issue,
  );
  if (isThere) return undefined;
  const ticket = { ...newTicket('case', about.description), ...about };
  own.unshift(ticket);
  return ticket;
}

/** When everything that came is reported as missing, the order did not come at all. */
export function isNotDelivered(order: Order, items: ItemIssueEntry[]): boolean {
  return partsOf(order).every(({ id, packs }) =>
    items.some((entry) => entry.item_id === id && entry.issue_id === MISSING && entry.quantity >= packs),
  );
}

function newTicket(kind: Ticket['kind'], description = ''): Ticket {
  const id = nextId.now.id++;
  return { id, kind, at: Date.now(), items: [], images: [], description, refunds: [], resolved: false };
}

/** Somebody with a long history has complained before. */
function earlierTickets(customer: Customer): Ticket[] {
  if (customer.hasManyTickets) return manyTickets(customer);
  const [, , late, torn] = (customer.orders ?? 0) > 20 ? ordersOf(customer) : [];
  if (!late || !torn) return [];
  return [
    {
      ...newTicket('order', `Nobody rang the bell, and it came at ${hourText(9)}.`),
      orderId: late.id,
      issue: 1,
      at: late.arrivesAt + DAY / 8,
      notReached: true,
    },
    {
      ...newTicket('order'),
      orderId: torn.id,
      issue: 3,
      at: torn.arrivesAt + DAY / 24,
      resolved: true,
      note: 'We are sorry. We have asked your partner to pack soft fruits on top.',
    },
  ];
}

/** Every second one is solved, and some of these were rated. There was a good month between them. */
function manyTickets(customer: Customer): Ticket[] {
  const orders = ordersOf(customer);
  return [...orders.slice(1, 7), ...orders.slice(14, 20)].map((order, index) => ({
    ...newTicket('order', index % 3 === 0 ? 'Nobody rang the bell.' : ''),
    orderId: order.id,
    issue: 1 + (index % 4),
    at: order.arrivesAt + DAY / 24,
    resolved: index % 2 === 1,
    withdrawn: index === 4,
    note: index % 2 === 1 ? 'We are sorry. We have talked to your partner.' : undefined,
    feedback: index % 4 === 3 ? { face: 1 + (index % 3), text: '' } : undefined,
  }));
}
