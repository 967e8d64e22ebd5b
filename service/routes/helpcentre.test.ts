/*
 * Runs the help centre routes through `ask` and checks both what they answer and what they do to
 * the customer's cash balance. Before each test the world is reset and a fresh token is fetched,
 * so tickets and refunds of one test don't reach the next. The token is shared by the whole
 * module: `raise` and the direct calls read it when they send, and a test speaks as another
 * customer by replacing it. Many tests follow one pattern: read the balance, raise a complaint on
 * parts of the order, then compare the balance and the pages that describe the ticket.
 */
import { beforeEach, expect, test } from 'vitest';
import {
  type CaseEligibility,
  type CaseHandoff,
  type HelpDashboard,
  type HelpTicketDetail,
  type HelpTicketList,
  type ItemIssueEntry,
  type OrderNotDelivered,
  type TicketForm,
  type TicketRaised,
  type TicketRefund,
  WIDGET,
} from '../../src/core/records/help.ts';
import { ask, tokenOf } from '../testing/ask.ts';
import { MISSING } from '../world/help/issues.ts';
import { partsOf } from '../world/help/tickets.ts';
import { resetWorld } from '../world/memory.ts';
import { balance } from '../world/money/ledger.ts';
import { rupees } from '../world/money/rupees.ts';
import { ordersOf } from '../world/orders/orders.ts';
import { customerOfPhone } from '../world/people/customers.ts';
import { scenario } from '../world/scenario.ts';

const PHONE = '9000000001';

type Data<T> = { data: T };

let token: string;
beforeEach(async () => {
  resetWorld();
  token = await tokenOf(PHONE);
});

/**
 * Looked up anew at each use instead of being kept, since the reset before each test would leave a
 * stored record out of date.
 */
const customer = () => customerOfPhone(PHONE)!;
const lastOrder = () => ordersOf(customer())[0]!;
const entry = (item_id: number, issue_id: number, more: Partial<ItemIssueEntry> = {}): ItemIssueEntry => ({
  item_id,
  issue_id,
  sub_issue_id: 0,
  images: [],
  quantity: 1,
  issue_per: 0,
  ...more,
});
/**
 * The kind of complaint follows from the shape of the details: a list is sent as `item`, anything
 * else, even `undefined`, as `order`. The order defaults to the newest one of PHONE, whoever the
 * token belongs to, so a test with another customer has to pass the order id itself.
 */
const raise = (issue_details: unknown, order_id = lastOrder().id) => {
  const type = Array.isArray(issue_details) ? 'item' : 'order';
  const body = { order_id, type, help_centre: 1, issue_details, description: 'Sad' };
  return ask<TicketRaised>('POST cons/ticket/raise/v1/', { token, body });
};

test('a product that is not fresh is paid back by its share, once', async () => {
  const before = balance(customer(), 'cash');
  const part = partsOf(lastOrder())[0]!;
  // `paid` covers all packs of the part while the entry claims one pack, so the price is first
  // divided by the packs. The 0.5 matches `issue_per: 50`. With 80 paid for 2 packs, the refund is
  // 40 * 0.5 = 20.
  const expected = Math.round((part.paid / part.packs) * 0.5);
  const halfBad = () => raise([entry(part.id, 1, { issue_per: 50 })]);
  const ticket = await halfBad();
  expect(ticket).toMatchObject({ success: true, is_eligible: true });
  expect(balance(customer(), 'cash')).toBe(before + expected);
  // Sent again, since the answer was lost, it has the same one.
  expect(await halfBad()).toEqual(ticket);
  // Another issue on the same part is not a repeat of the first request, so it is refused, and the
  // balance below must not have moved.
  expect((await raise([entry(part.id, 2)])).success).toBe(false);
  expect(balance(customer(), 'cash')).toBe(before + expected);

  const query = { ticket_id: String(ticket.ticket_id) };
  const refund = await ask<Data<TicketRefund>>('GET cons/ticket/refund/amount/v1/', { token, query });
  expect(refund.data.issues).toMatchObject([{ prod_name: part.name, refund_amount: expected }]);
});

test('a complaint that is changed pays what is missing, tells what was paid, and pays nothing twice', async () => {
  const before = balance(customer(), 'cash');
  const [first, second] = partsOf(lastOrder());
  // Somebody has to look at a wrong item, so the ticket stays open.
  const wrong = entry(second!.id, 4);
  // Both entries are sent each time, because a change carries the whole complaint and not just the
  // part that differs. Only `issue_per` of the first part varies.
  const notFresh = (issue_per: number) => raise([entry(first!.id, 1, { issue_per }), wrong]);
  const paid = rupees(first!.paid / first!.packs);
  await notFresh(50);
  expect(balance(customer(), 'cash') - before).toBe(Math.round(paid / 2));
  // The second answer tops the refund up from half to the full price. The third claims only 25
  // percent, less than was already paid, so it neither pays nor takes anything back.
  await notFresh(100);
  const { ticket_id } = await notFresh(25);
  expect(rupees(balance(customer(), 'cash') - before)).toBe(paid);

  const query = { ticket_id: String(ticket_id), ticket_type: 'ticket' };
  const refund = await ask<Data<TicketRefund>>('GET cons/ticket/refund/amount/v1/', { token, query });
  // The `<` after the amount is where the markup around it goes on, and it keeps ₹45 from matching
  // ₹450. The two payments are listed one by one, and the second is the remainder and not half
  // again: with 45 paid, the first is 23 and the second 22.
  expect(refund.data).toMatchObject({
    refund_msg: expect.stringContaining(`₹${paid}<`),
    issues: [{ refund_amount: Math.round(paid / 2) }, { refund_amount: rupees(paid - Math.round(paid / 2)) }],
  });
  const detail = await ask<Data<HelpTicketDetail>>('GET helpcentre/case/ticket/detail/v1/', { token, query });
  // The page shows the sum of both payments for the first part. The wrong item has no amount yet,
  // so it has a text instead.
  expect(detail.data.items).toMatchObject([
    { refund_amount: `₹${paid}` },
    { refund_text: 'We are looking into it' },
  ]);
  // Taking the ticket back must not wipe out what was paid for the part. Otherwise the same
  // complaint, raised anew, would bring the full price a second time.
  await ask('DELETE cons/ticket/raise/v1/', { token, query });
  await notFresh(100);
  expect(rupees(balance(customer(), 'cash') - before)).toBe(paid);
});

test('an answer on one page about a solution is the same answer on the other', async () => {
  const part = partsOf(lastOrder())[0]!;
  const { ticket_id } = await raise([entry(part.id, MISSING)]);
  const order_id = lastOrder().id;
  // One query serves both routes, so it carries the ticket id as well as the type. The first value
  // comes from the order's form, the second from the ticket's page.
  const onBothPages = async () => {
    const query = { ticket_id: String(ticket_id), ticket_type: 'ticket', type: 'item' };
    const form = await ask<Data<TicketForm>>(`GET cons/ticket/raise/v2/${order_id}/`, { token, query });
    const detail = await ask<Data<HelpTicketDetail>>('GET helpcentre/case/ticket/detail/v1/', {
      token,
      query,
    });
    return [form.data.ticket_details?.feedback_value, detail.data.feedback];
  };
  // The two pages count differently. Without an answer the form has `null` and the detail page 0;
  // from then on the detail page is one higher, so 0 on the form is 1 there, and 1 is 2.
  expect(await onBothPages()).toEqual([null, 0]);
  await ask('POST cons/ticket/feedback/v1/', { token, body: { order_id, type: 'item', value: 0 } });
  expect(await onBothPages()).toEqual([0, 1]);
  const data = { feedback: 2, feedback_text: '()' };
  // This route names the ticket, while the one above names order and type. Both must write to the
  // same answer, and the later one wins.
  await ask('POST helpcentre/case/feedback/v1/', { token, body: { ticket_id, data } });
  expect(await onBothPages()).toEqual([1, 2]);
});

test('no complaint brings back more than the order cost', async () => {
  const before = balance(customer(), 'cash');
  const order = lastOrder();
  // Each part is reported with far more packs and a far higher share than there can be, to show
  // that both are limited.
  await raise(partsOf(order).map(({ id }) => entry(id, 2, { quantity: 999, issue_per: 999 })));
  const back = balance(customer(), 'cash') - before;
  // Without this check a refusal would pass too, as a refund of 0 is also no more than the order
  // cost.
  expect(back).toBeGreaterThan(0);
  expect(back).toBeLessThanOrEqual(order.cash + order.mealCard);
});

test('a missing pack brings back what it cost, less what its weight has brought back', async () => {
  const rekha = customerOfPhone('9000000110')!;
  // The token has to change before `raise` is called, or the order would be asked for in the name
  // of PHONE.
  token = await tokenOf(rekha.phone);
  const order = ordersOf(rekha)[0]!;
  const { product, total, short } = order.lines.at(-1)!;
  const before = balance(rekha, 'cash');
  // One order line can consist of several parts with the same `packId`. All of them are reported,
  // since `total` is the price of the whole line.
  const parts = partsOf(order).filter(({ packId }) => packId === product.id);
  await raise(
    parts.map(({ id }) => entry(id, MISSING)),
    order.id,
  );
  // The refund for short weight is already in the balance read before. If a line cost 100 and 8
  // came back for its weight, the missing pack brings 92.
  expect(balance(rekha, 'cash') - before).toBe(total - short!.refund);
});

test.each([
  ['nothing', []],
  ['a product of another order', [entry(1, 1)]],
  ['no records', [null, 7]],
  ['no issue', undefined],
  ['an unknown issue', { issue_id: 99 }],
])('%s is no complaint', async (_, details) => {
  // A refusal is an ordinary answer with status 200, and only `success` tells it apart. The lists
  // go out as item complaints, the last two rows as order issues.
  expect(await raise(details)).toMatchObject({ status: 200, success: false });
});

test('an order issue stays open, can be changed, and is found again', async () => {
  const order = lastOrder();
  const { ticket_id } = await raise({ issue_id: 4, images: [] });
  // A second issue for the same order changes the open ticket instead of adding one: the id stays,
  // and the form below shows issue 1 in place of 4.
  expect((await raise({ issue_id: 1, images: [] })).ticket_id).toBe(ticket_id);
  const form = await ask<Data<TicketForm>>(`GET cons/ticket/raise/v2/${order.id}/`, {
    token,
    query: { type: 'order' },
  });
  expect(form.data).toMatchObject({
    issue_items: [{ issue_id: 1 }],
    ticket_details: { issue_type: 'order', status: 'Pending', description: 'Sad' },
  });
  // Only order and kind are given here, so the ticket must be found without its id.
  const query = { order_id: String(order.id), issue_type: 'order' };
  const eligible = await ask<Data<CaseEligibility>>('GET helpcentre/case/item/eligible/v1/', {
    token,
    query,
  });
  expect(eligible.data).toMatchObject({ ticket_found: true, ticket: { id: ticket_id } });
});

test('old products are not taken back, and an order of which nothing came did not come', async () => {
  // Orders come newest first, which `lastOrder` relies on as well.
  const [last, earlier] = ordersOf(customer());
  const eligible = async (id: number) => {
    const query = { order_id: String(id), issue_type: 'item' };
    return (await ask<Data<CaseEligibility>>('GET helpcentre/case/item/eligible/v1/', { token, query })).data;
  };
  expect((await eligible(last!.id)).is_eligible).toBe(true);
  expect(await eligible(earlier!.id)).toMatchObject({
    is_eligible: false,
    email: { btn_txt: 'Write to us' },
  });

  // Every pack of every part has to be named as missing. Leaving out one part, as `slice(1)` does
  // below, is enough for the answer to be false.
  const missing = partsOf(last!).map(({ id, packs }) => entry(id, MISSING, { quantity: packs }));
  const notDelivered = async (items: ItemIssueEntry[]) => {
    const body = { issue_type: 'item', items, order_id: last!.id };
    return (await ask<OrderNotDelivered>('POST helpcentre/case/ond/v1/', { token, body })).is_ond;
  };
  expect([await notDelivered(missing), await notDelivered(missing.slice(1))]).toEqual([true, false]);
});

test('a case is handed to a chat while somebody is there, else to a call, and not raised twice', async () => {
  const body = { action: 1, description: 'Where is it?', case_config_id: 21, case_config_item_id: 213 };
  const create = () => ask<Data<CaseHandoff>>('POST helpcentre/case/v1/', { token, body });
  scenario.now.supportOpen = true;
  expect((await create()).data.chat).toMatchObject({ is_eligible: true, whatsapp_number: '9000000100' });
  // The same body a second time meets the open ticket and gets the refusal with code 7080, which
  // brings its own popup text.
  expect((await create()).error).toMatchObject({ code: 7080, callback: { title: expect.any(String) } });

  // The answer to a new case holds no ticket id, so the test takes it from the list. Slot 0 has
  // the youngest tickets.
  const list = await ask<HelpTicketList>('GET helpcentre/case/list/v1/', {
    token,
    query: { n_slot_id: '0' },
  });
  const [ticket] = list.data!;
  expect(ticket).toMatchObject({ issue_title: 'When do I get my refund?', status: { title: 'Open' } });
  scenario.now.supportOpen = false;
  // The action is the same 1 that led to a chat above. Only `supportOpen` has changed, so that
  // alone turns the answer into a call.
  const change = { ticket_type: ticket!.ticket_type, ticket_id: ticket!.id, data: { action: 1, status: 2 } };
  const answer = await ask<Data<CaseHandoff>>('PUT helpcentre/case/v1/', { token, body: change });
  expect(answer.data).toMatchObject({ chat: { is_eligible: false }, callback: { btn_txt: 'Okay' } });
  const query = { ticket_id: String(ticket!.id), ticket_type: 'ticket' };
  const detail = await ask<Data<HelpTicketDetail>>('GET helpcentre/case/ticket/detail/v1/', { token, query });
  expect(detail.data.req_recv?.is_eligible).toBe(true);

  // Once it was taken back, nobody calls, and it may be raised again.
  const dashboard = async () => {
    const own = { token, query: { widget_type: '1' } };
    return (await ask<HelpDashboard>('GET helpcentre/case/dashboard/v1/', own)).widgets?.map(
      ({ type }) => type,
    );
  };
  // The widget has to be there before the ticket is taken back, or its absence afterwards would
  // prove nothing.
  expect(await dashboard()).toContain(WIDGET.CallBackRequestWidget);
  await ask('DELETE cons/ticket/raise/v1/', { token, query });
  expect(await dashboard()).not.toContain(WIDGET.CallBackRequestWidget);
  expect((await create()).success).toBe(true);
});

test('all tickets are offered once there is one', async () => {
  const offered = async () => {
    const { widgets } = await ask<HelpDashboard>('GET helpcentre/case/dashboard/v1/', {
      token,
      query: { widget_type: '2' },
    });
    return widgets?.some(({ type }) => type === WIDGET.AllTicketWidget);
  };
  // If the answer had no widgets, this would be `undefined` and fail, so the page must exist even
  // before the first ticket.
  expect(await offered()).toBe(false);
  await raise({ issue_id: 4, images: [] });
  expect(await offered()).toBe(true);
});

test('a stranger sees neither order nor ticket', async () => {
  const { ticket_id } = await raise({ issue_id: 4, images: [] });
  const order = lastOrder().id;
  token = await tokenOf('9000000011');
  const query = { ticket_id: String(ticket_id) };
  const calls = [
    `cons/ticket/raise/v2/${order}/`,
    'helpcentre/case/ticket/detail/v1/',
    'cons/ticket/refund/amount/v1/',
  ];
  // The ids are real ones of another customer. The first route takes the order from its path, the
  // others the ticket from the query.
  for (const call of calls) expect((await ask(`GET ${call}`, { token, query })).success).toBe(false);
  expect((await raise({ issue_id: 4 }, order)).success).toBe(false);
});
