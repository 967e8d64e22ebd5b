/*
 * Exercises the subscription routes, from a request to the stored plans and the wallet. Typically
 * a test takes a token for a phone number, asks for a preview, sends it back to save the plan, and
 * reads the effect from the cards, the balance or `coming`, which gives the packs for a day.
 * Strings such as '3010101' hold these packs, one digit a day. When a change touches a delivery
 * that is already packed, it is first refused with a question; the same body sent again with the
 * key from the question's second button confirms it, for a charge.
 */
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import {
  type RechargeStrip,
  type SubscriptionAnswer,
  type SubscriptionList,
  type SubscriptionTypeInfo,
  ValidationActionId,
} from '../../src/core/records/subscription.ts';
import { ask, tokenOf } from '../testing/ask.ts';
import { balances } from '../testing/shopping.ts';
import { DAY, dayAfter, dayText, HOUR, slotOf, timeOfSlot, weekdayOf } from '../world/days.ts';
import {
  coming,
  type Plan,
  planned,
  subscribe,
  subscriptionsOf,
  subscriptionTo,
} from '../world/members/subscriptions.ts';
import { resetWorld } from '../world/memory.ts';
import { move } from '../world/money/ledger.ts';
import { customerOfPhone } from '../world/people/customers.ts';
import { scenario } from '../world/scenario.ts';
import { productOf } from '../world/shop/catalogueOffers.ts';
import { deliveriesAt } from '../world/shop/slots.ts';

// The tests share phone numbers and change plans directly, so each must start from a fresh world.
// Those that need packed deliveries set or delete the flag themselves.
beforeEach(() => {
  resetWorld();
  // Whatever the hour is.
  scenario.now.packed = false;
});

const MILK = 5010; // ₹32 with a subscription
const BLUEBERRIES = 4130; // ₹249, from farther away
/**
 * The zeros mean that nothing has been chosen yet. The preview fills them in, from a running plan
 * if there is one, otherwise with one pack daily from the next delivery.
 */
const fresh = { subscription_type: 0, start_date: 0, prod_id: MILK, quantity: 0, days: [] };

const preview = (token: string, body: object) =>
  ask<SubscriptionTypeInfo & { success: boolean }>('POST kelvosubscription/type/info/new/v1/', {
    token,
    body,
  });
/**
 * A refusal comes back as an ordinary answer with `success` false and an `error`, so a test has to
 * check `success` itself.
 */
const send = (token: string, path: string, body: object) =>
  ask<SubscriptionAnswer & { success: boolean }>(`POST kelvosubscription/${path}`, { token, body });
const cards = async (token: string) =>
  (await ask<SubscriptionList>('GET kelvosubscription/mysubscriptions/list/v1/', { token })).card_info!;

test.each<[string, Omit<Plan, 'from'>, string]>([
  ['daily', { type: 1, quantity: 2, days: [] }, '2222222222'],
  ['alternate days', { type: 3, quantity: 1, days: [] }, '1010101010'],
  ['once a week', { type: 4, quantity: 3, days: [] }, '3000000300'],
  [
    'own days',
    {
      type: 2,
      quantity: 1,
      days: [
        { day: 7, quantity: 4 },
        { day: 1, quantity: 1 },
      ],
    },
    '0041000004',
  ],
])('a plan of %s', (_, plan, expected) => {
  // A Friday.
  const from = timeOfSlot(270101);
  // One digit a day, from Friday on. In the last row day 7 is Sunday and day 1 Monday, so four
  // packs fall on index 2, one on index 3, and four again on index 9. Quantities must stay below
  // ten for the string to be readable.
  const days = Array.from({ length: 10 }, (__, day) => planned({ ...plan, from }, from + day * DAY));
  expect(days.join('')).toBe(expected);
  // A plan brings nothing before its first day.
  expect(planned({ ...plan, from }, from - DAY)).toBe(0);
});

test('a subscription from the first look to its end', async () => {
  const token = await tokenOf('9000000013');
  const tomorrow = deliveriesAt()[0].id;
  const first = await preview(token, fresh);
  // The estimate is for a week: 7 × ₹32 is ₹224. Nothing is to be paid because the wallet holds
  // that much. The item id 0 tells that there is no subscription yet.
  expect(first).toMatchObject({ subscription_type: 1, quantity: 1, start_date: tomorrow, subs_item_id: 0 });
  expect(first.estimated_price_info).toMatchObject({ to_pay: 0, estimated_amount: '₹224' });
  // Saving takes the preview's own fields back, but the first day travels as `next_order_date`.
  const plan = { ...first, prod_id: MILK, next_order_date: first.start_date, screen_type: 5 };
  expect((await send(token, 'activate/new/v1/', plan)).success).toBe(true);

  const [card] = await cards(token);
  const { subs_item_id, next_order_quantity, current_order_date } = card!.subscription_info;
  expect([next_order_quantity, current_order_date]).toEqual([1, tomorrow]);
  // Once the plan runs, a preview for the same product names it, so the next save changes it and
  // adds no second one.
  expect((await preview(token, fresh)).subs_item_id).toBe(subs_item_id);

  const more = { quantity: 3, item_id: subs_item_id, n_slot_id: tomorrow, screen_type: 2 };
  expect((await send(token, 'update/quant/v1/', more)).success).toBe(true);
  expect((await cards(token))[0]?.subscription_info.next_order_quantity).toBe(3);

  // Skipping one delivery is a pause that starts and ends on the same slot, marked as a quick
  // selection.
  const skip = {
    holiday_start_slot: tomorrow,
    holiday_end_slot: tomorrow,
    is_quick_selection: true,
    subs_item_id,
  };
  expect((await send(token, 'pause/v1/', skip)).success).toBe(true);
  expect((await cards(token))[0]?.subscription_info).toMatchObject({ show_quick_selection: false });
  // Resuming needs no dates, so both slots go back as 0.
  await send(token, 'resume/v1/', { ...skip, holiday_start_slot: 0, holiday_end_slot: 0 });
  expect((await cards(token))[0]?.subscription_info).toMatchObject({ show_quick_selection: true });

  const end = { subs_item_id, action_details: {}, screen_type: 6 };
  expect((await send(token, 'delete/v1/', end)).success).toBe(true);
  // Ending it twice is an error, not a silent success: the second request finds no such
  // subscription.
  expect(await send(token, 'delete/v1/', end)).toMatchObject({ success: false, error: { status_code: 404 } });
  expect(await cards(token)).toEqual([]);
});

test('the wallet must hold the first week', async () => {
  const token = await tokenOf('9000000011');
  const { estimated_price_info } = await preview(token, fresh);
  // The wallet holds ₹50, so ₹174 of the week's ₹224 is missing.
  expect(estimated_price_info?.to_pay).toBe(224 - 50);
  const plan = { ...fresh, subscription_type: 1, quantity: 1, next_order_date: deliveriesAt()[0].id };
  // The refusal must leave no half-made plan behind, which the empty list of cards proves.
  expect((await send(token, 'activate/new/v1/', plan)).success).toBe(false);
  expect(await cards(token)).toEqual([]);
});

test('nobody subscribes to fewer packs than one', async () => {
  const token = await tokenOf('9000000013');
  // Negative, zero and unreadable quantities all become one pack.
  for (const quantity of [-3, 0, 'many'])
    expect(await preview(token, { ...fresh, subscription_type: 4, quantity })).toMatchObject({ quantity: 1 });
});

test('the coming week asks for money that is missing, not for what a month has paid already', async () => {
  const missing = async (phone: string) => {
    const token = await tokenOf(phone);
    const path = 'GET kelvosubscription/insufficient_balance/strip/v1/';
    return (await ask<RechargeStrip>(path, { token })).recharge_info?.to_pay;
  };
  // Two packs at ₹32 and one at ₹46 make ₹110 a day, ₹770 for the week; the wallet holds ₹60, so
  // ₹710 is missing.
  expect(await missing('9000000080')).toBe(7 * (2 * 32 + 46) - 60);
  // This customer's month is paid already, so the coming week adds nothing to pay, neither in the
  // strip nor in the preview below.
  expect(await missing('9000000081')).toBe(0);
  const litre = { ...fresh, prod_id: 5011 };
  const { estimated_price_info } = await preview(await tokenOf('9000000081'), litre);
  expect(estimated_price_info).toMatchObject({ to_pay: 0, activate_button_txt: 'Save changes' });
});

test('another plan keeps the packs, and until it is saved the card tells what runs', async () => {
  // The request leaves the quantity at 0, and the two packs of the running daily plan are kept.
  // The chosen type is already 4, while the texts still describe what is saved.
  const weekly = await preview(await tokenOf('9000000001'), { ...fresh, subscription_type: 4 });
  expect(weekly).toMatchObject({ subscription_type: 4, quantity: 2 });
  expect(weekly).toMatchObject({ subscription_type_text: 'Daily', quantity_text: '2 packs' });
});

test('a delivery that is packed is given up only after a question, for its charge, once', async () => {
  scenario.now.packed = true;
  const token = await tokenOf('9000000001');
  const [milk] = await cards(token);
  const { subs_item_id } = milk!.subscription_info;
  const tomorrow = deliveriesAt()[0].day;
  const away = {
    holiday_start_slot: slotOf(tomorrow),
    holiday_end_slot: slotOf(tomorrow + 3 * DAY),
    is_quick_selection: false,
    subs_item_id,
  };
  // The pause covers tomorrow, which is packed, so it is not carried out yet. The question shows
  // the sum: ₹64 paid less ₹6 charge gives ₹58 back.
  const { error } = await send(token, 'pause/v1/', away);
  // Two packs for ₹64.
  expect(error?.preview_data).toMatchObject({
    amount_paid: '₹64',
    order_charges: '₹6',
    refund_amount: '₹58',
  });
  // Asking alone moves no money.
  expect((await balances(token)).balance).toBe(1500);
  const response_hash_key = error?.buttons?.[1]?.response_hash_key;
  // The confirmation is sent twice, as an app does that got no answer. Both succeed, but ₹6 is
  // taken once: 1500 becomes 1494, not 1488.
  for (let again = 0; again < 2; again++) {
    expect((await send(token, 'pause/v1/', { ...away, response_hash_key })).success).toBe(true);
  }
  expect((await balances(token)).balance).toBe(1494);
  expect((await cards(token))[0]?.subscription_info.holiday_paused_str).toContain('Paused');
});

test('late in the evening a plan is changed without a question, unless it changes what is packed', async () => {
  scenario.now.packed = true;
  const token = await tokenOf('9000000001');
  const [milk] = subscriptionsOf(customerOfPhone('9000000001')!);
  // Does what the app does: asks for a preview with the given choice and saves it as it came back.
  // The body is returned too, since confirming needs the same one with the key added.
  const save = async (more: object) => {
    const plan = await preview(token, { ...fresh, ...more });
    const body = { ...plan, next_order_date: plan.start_date, prod_id: MILK };
    return { body, answer: await send(token, 'activate/new/v1/', body) };
  };
  // Saving the plan unchanged touches nothing that is packed, so no question comes even though
  // tomorrow is packed.
  expect((await save({})).answer.success).toBe(true);
  const { body, answer } = await save({ quantity: 3 });
  // Three packs would change tomorrow's two, so there is a question; its second button, the one
  // that confirms, carries action 9.
  expect(answer.error?.buttons).toMatchObject([{ subs_action_id: 0 }, { subs_action_id: 9 }]);
  const { response_hash_key } = answer.error!.buttons![1]!;
  // The second time as after a lost answer.
  for (let again = 0; again < 2; again++) {
    expect((await send(token, 'activate/new/v1/', { ...body, response_hash_key })).success).toBe(true);
  }
  expect((await balances(token)).balance).toBe(1494);
  const [tomorrow, later] = deliveriesAt();
  // The packed delivery is given up, and the three packs start a day later.
  expect([tomorrow, later].map(({ day }) => coming(milk!, day))).toEqual([0, 3]);
  expect((await save({})).answer.success).toBe(true);
  // The button is one that the subscription's own page acts on, too.
  milk!.changed.clear();
  const end = await send(token, 'delete/v1/', { subs_item_id: milk!.id });
  // Ending the plan asks as well, but its confirming button carries action 3 and not the 9 of a
  // saved plan.
  expect(end.error?.buttons?.[1]?.subs_action_id).toBe(3);
});

/** Days are counted from tomorrow on. */
test.each<[string, object, { skipped?: number; away?: [number, number] }, string, string]>([
  ['more packs after a skipped day', { quantity: 3 }, { skipped: 0 }, '03333', '03333'],
  ['every other day after it', { subscription_type: 3 }, { skipped: 0 }, '02020', '02020'],
  ['more packs after a holiday', { quantity: 3 }, { away: [0, 2] }, '00033', '33333'],
  ['every other day after it', { subscription_type: 3 }, { away: [0, 2] }, '00020', '02020'],
  ['a first day that ends the holiday', { start_date: 1 }, { away: [0, 2] }, '02222', '02222'],
  ['a first day before the holiday', { start_date: 1 }, { away: [2, 3] }, '02002', '02222'],
])('%s, and when the holiday ends early', async (_, choice, { skipped, away }, expected, resumed) => {
  const token = await tokenOf('9000000001');
  const [milk] = subscriptionsOf(customerOfPhone('9000000001')!);
  // Five days from tomorrow on; the numbers in the table are indexes into this list.
  const days = Array.from({ length: 5 }, (__, ahead) => deliveriesAt()[0].day + ahead * DAY);
  // Both ends of a holiday belong to it: [0, 2] takes away three days.
  if (away) milk!.holiday = { from: days[away[0]]!, to: days[away[1]]! };
  // A skipped day is a changed day with 0 packs. Comparing with undefined matters, since the index
  // 0 is a valid day.
  if (skipped !== undefined) milk!.changed.set(slotOf(days[skipped]!), 0);
  const packs = () => days.map((day) => coming(milk!, day)).join('');

  const start_date = 'start_date' in choice ? slotOf(days[Number(choice.start_date)]!) : 0;
  const plan = await preview(token, { ...fresh, ...choice, start_date });
  // The preview must name the first day on which something really comes. In '00020' that is index
  // 3, the day after the holiday.
  expect(plan.start_date).toBe(slotOf(days[expected.search(/[1-9]/)]!));
  await send(token, 'activate/new/v1/', { ...plan, next_order_date: plan.start_date, prod_id: MILK });
  expect(packs()).toBe(expected);
  // Ending the holiday brings its days back in step with the saved plan: every other day, '00020'
  // becomes '02020', since index 3 already had a delivery and index 1 is two days before it.
  if (milk!.holiday) await send(token, 'resume/v1/', { subs_item_id: milk!.id });
  expect(packs()).toBe(resumed);
});

test('a first delivery joins the packed ones only after a question, for its charge, once', async () => {
  scenario.now.packed = true;
  const token = await tokenOf('9000000013');
  const plan = { ...fresh, subscription_type: 1, quantity: 2, next_order_date: deliveriesAt()[0].id };
  const { error } = await send(token, 'activate/new/v1/', plan);
  // The confirming action is 9, as for a changed plan, but the first button carries 6 here.
  expect(error?.buttons).toMatchObject([{ subs_action_id: 6 }, { subs_action_id: 9 }]);
  expect((await balances(token)).balance).toBe(500);
  // Seven own days with one pack each also include tomorrow, so this plan meets the question too,
  // now with 0 on its first button.
  const everyDay = Array.from({ length: 7 }, (_, index) => ({ day: index + 1, quantity: 1 }));
  const ownDays = await send(token, 'activate/new/v1/', { ...plan, subscription_type: 2, days: everyDay });
  expect(ownDays.error?.buttons).toMatchObject([{ subs_action_id: 0 }, { subs_action_id: 9 }]);
  const { response_hash_key } = error!.buttons![1]!;
  // The key is used with the very plan it was given for. The charge of ₹6 brings 500 down to 494.
  expect((await send(token, 'activate/new/v1/', { ...plan, response_hash_key })).success).toBe(true);
  expect((await balances(token)).balance).toBe(494);
});

test("after ten the card leaves tomorrow's packed delivery as it is, unless the customer pays for it", async () => {
  // Registered before the clock is changed, so the real one returns even if an expectation fails.
  onTestFinished(() => void vi.useRealTimers());
  // With the flag gone, the time of day decides whether tomorrow is packed.
  delete scenario.now.packed;
  const today = dayAfter(Date.now());
  // Faking `Date` alone leaves timers running, so waiting for answers still works.
  vi.useFakeTimers({ now: today + 21 * HOUR, toFake: ['Date'] });
  const token = await tokenOf('9000000001');
  const [milk] = subscriptionsOf(customerOfPhone('9000000001')!);
  const packs = () => [1, 2, 3].map((day) => coming(milk!, today + day * DAY)).join('');
  const choose = (quantity: number, day: number) =>
    send(token, 'update/quant/v1/', { quantity, item_id: milk!.id, n_slot_id: slotOf(today + day * DAY) });
  const resume = (more = {}) => send(token, 'resume/v1/', { subs_item_id: milk!.id, ...more });
  expect((await choose(3, 1)).success).toBe(true);

  vi.setSystemTime(today + 22 * HOUR);
  // At ten tomorrow is packed, and four packs are refused. Three are accepted, because that is
  // what was chosen before ten and nothing changes.
  expect((await choose(4, 1)).success).toBe(false);
  expect((await choose(3, 1)).success).toBe(true);
  expect(packs()).toBe('322');

  milk!.holiday = { from: today, to: today + 2 * DAY };
  // An ordinary resume cannot bring back tomorrow's delivery any more, so the answer names the day
  // after it and the packs read '022'.
  expect((await resume()).body).toContain(dayText(today + 2 * DAY));
  expect(packs()).toBe('022');
  // The quick resume asks for tomorrow itself. Until it is confirmed, nothing changes.
  const { error } = await resume({ is_quick_selection: true });
  expect(packs()).toBe('022');
  const { response_hash_key, subs_action_id } = error!.buttons![1]!;
  expect(subs_action_id).toBe(ValidationActionId.QUICK_RESUME_API);
  // The second time as after a lost answer.
  for (let again = 0; again < 2; again++) {
    expect((await resume({ is_quick_selection: true, response_hash_key })).success).toBe(true);
  }
  // Tomorrow comes back with the plan's two packs, not the three chosen earlier, and two
  // confirmations cost ₹6 once.
  expect(packs()).toBe('222');
  expect((await balances(token)).balance).toBe(1494);

  // After midnight day 2 is the next delivery, and it is not packed before ten, so it can be
  // changed freely.
  vi.setSystemTime(today + 24 * HOUR);
  expect((await choose(4, 2)).success).toBe(true);
  expect(packs()).toBe('242');
});

/** Every other day, with three packs on the next one. It is counted from tomorrow on. */
test.each<[string, string, object, string]>([
  ['keeps its days and the changed packs', '3010101', {}, '3010101'],
  ['keeps its days with other packs', '3010101', { quantity: 2 }, '2020202'],
  ['comes daily at once where some is on its way', '3010101', { subscription_type: 1 }, '3111111'],
  ['comes daily a day later where none is', '0301010', { subscription_type: 1 }, '0311111'],
])('what comes from farther away %s', async (_, before, choice, expected) => {
  const token = await tokenOf('9000000001');
  const customer = customerOfPhone('9000000001')!;
  // A daily pack at ₹249 needs 7 × 249 = ₹1743 for the week, more than the ₹1500 this customer
  // starts with.
  move(customer, { wallet: 'cash', amount: 1000, remark: 'Recharge', cause: 'test' });
  const days = Array.from({ length: 7 }, (__, ahead) => deliveriesAt()[0].day + ahead * DAY);
  const next = days[before.indexOf('3')]!;
  // Starting two days before the delivery marked 3 makes the every-other-day count land on it. For
  // '0301010' that is index 1, so the plan begins the day before tomorrow.
  subscribe(customer, productOf(BLUEBERRIES)!, { type: 3, quantity: 1, days: [], from: next - 2 * DAY });
  const blueberries = subscriptionTo(customer, BLUEBERRIES)!;
  blueberries.changed.set(slotOf(next), 3);
  const packs = () => days.map((day) => coming(blueberries, day)).join('');
  // Checks the setup itself, so that a failure further down is due to the saved choice.
  expect(packs()).toBe(before);
  const plan = await preview(token, { ...fresh, prod_id: BLUEBERRIES, ...choice });
  // Whatever is chosen, the first day offered is the delivery that comes next anyway.
  expect(plan.start_date).toBe(slotOf(next));
  const body = { ...plan, next_order_date: plan.start_date, prod_id: BLUEBERRIES };
  expect((await send(token, 'activate/new/v1/', body)).success).toBe(true);
  expect(packs()).toBe(expected);
});

test('what comes from farther away is back a day later when its holiday ends early', async () => {
  const token = await tokenOf('9000000001');
  const customer = customerOfPhone('9000000001')!;
  const days = Array.from({ length: 4 }, (_, ahead) => deliveriesAt()[0].day + ahead * DAY);
  subscribe(customer, productOf(BLUEBERRIES)!, { type: 1, quantity: 1, days: [], from: days[0]! - DAY });
  const blueberries = subscriptionTo(customer, BLUEBERRIES)!;
  // The three packs set for tomorrow must not come back with the holiday's end: the result below
  // starts with 0 and goes on with one pack a day.
  blueberries.changed.set(slotOf(days[0]!), 3);
  blueberries.holiday = { from: days[0]!, to: days[2]! };
  const { body } = await send(token, 'resume/v1/', { subs_item_id: blueberries.id });
  expect(body).toContain(dayText(days[1]!));
  expect(days.map((day) => coming(blueberries, day)).join('')).toBe('0111');
  const card = (await cards(token)).find(({ id }) => id === blueberries.id);
  expect(card?.subscription_info.next_order_date_str).toContain(dayText(days[1]!));
});

test("days of one's own that are changed before the first delivery move it", async () => {
  const token = await tokenOf('9000000013');
  // The first round creates the plan and the second changes it while nothing has been delivered,
  // so the next delivery must move from two days ahead to four.
  for (const ahead of [2, 4]) {
    const day = deliveriesAt()[0].day + ahead * DAY;
    // `weekdayOf` gives 0 for Sunday, while a plan counts it as 7. Both distances are shorter than
    // a week, so the next such weekday is `day` itself.
    const days = [{ day: weekdayOf(day) || 7, quantity: 1 }];
    expect((await send(token, 'activate/new/v1/', { ...fresh, subscription_type: 2, days })).success).toBe(
      true,
    );
    expect((await cards(token))[0]?.subscription_info.next_order_date_str).toContain(dayText(day));
  }
});

test('before a holiday that lies ahead, deliveries come and can be skipped', async () => {
  const token = await tokenOf('9000000001');
  const [milk] = subscriptionsOf(customerOfPhone('9000000001')!);
  const tomorrow = deliveriesAt()[0].day;
  milk!.holiday = { from: tomorrow + DAY, to: tomorrow + 3 * DAY };
  const shown = async () => (await cards(token))[0]?.subscription_info.show_quick_selection;
  // The holiday starts a day after the next delivery, which can therefore still be skipped; once
  // it starts with that delivery, there is nothing left to skip.
  expect(await shown()).toBe(true);
  milk!.holiday.from = tomorrow;
  expect(await shown()).toBe(false);
});

test('a pause that has begun can be made longer', async () => {
  const token = await tokenOf('9000000015');
  const [spinach] = subscriptionsOf(customerOfPhone('9000000015')!);
  const tomorrow = deliveriesAt()[0].day;
  const from = tomorrow - 3 * DAY;
  spinach!.holiday = { from, to: tomorrow };
  const days = (start: number, end: number) => ({
    holiday_start_slot: slotOf(start),
    holiday_end_slot: slotOf(end),
    subs_item_id: spinach!.id,
  });
  // Its first day lies in the past and cannot be moved further back. With the same first day, a
  // later end is accepted.
  expect((await send(token, 'pause/v1/', days(from - DAY, tomorrow))).success).toBe(false);
  expect((await send(token, 'pause/v1/', days(from, tomorrow + DAY))).success).toBe(true);
});
