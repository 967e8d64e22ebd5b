// Offers on recharges, what rewards are good for, and what was saved.
import { actionIdValue } from '../../src/core/config/AppConstants.ts';
import type {
  RewardPageInfo,
  SavingList,
  SavingMonthRow,
  SavingOrderRow,
  SavingScreen,
} from '../../src/core/records/wallet.ts';
import { type Handlers, signedIn } from '../api.ts';
import { picturesFor } from '../contentAddress.ts';
import { dateText, monthText, slotOf } from '../world/days.ts';
import { offerCards, rechargeVerdict } from '../world/money/offers.ts';
import { sumOf } from '../world/money/rupees.ts';
import {
  type Order,
  orderTotal,
  type Saving,
  savingsOf,
  stageOf,
  totalSaving,
} from '../world/orders/order.ts';
import { ordersOf } from '../world/orders/orders.ts';
import type { Customer } from '../world/people/customers.ts';
import { gainOf } from '../world/people/referralSchemes.ts';
import { counted, money } from '../world/texts.ts';

/** YYMM */
const monthOf = ({ placedAt }: Order): number => Math.floor(slotOf(placedAt) / 100);

const tabs = [
  { id: 0, text: 'This month' },
  { id: 1, text: 'Last month' },
  { id: 2, text: 'All months' },
  { id: 3, text: 'This year' },
  { id: 4, text: 'Last year' },
];
const PLACED = { id: 0, text: 'Orders', img: 'saving_orders.webp' };

const ordered = (customer: Customer): Order[] =>
  ordersOf(customer).filter((order) => stageOf(order) !== 'cancelled');

const savedOn = (orders: Order[]): number => sumOf(orders, totalSaving);

const tileOf = ({ text, amount, icon }: Saving) => ({ text, value: money(amount), img: icon });

function rowOf(order: Order): SavingOrderRow {
  const saved = totalSaving(order);
  return {
    order_id: `#${order.id}`,
    order_date: dateText(order.placedAt),
    order_amount: money(orderTotal(order)),
    saving_amount: money(saved),
    dropdown: saved > 0,
    savings: savingsOf(order).map(tileOf),
  };
}

function listOf<Row>(orders: Order[], rows: Row[]): SavingList<Row> {
  const sums = new Map<string, Saving>();
  for (const saving of orders.flatMap(savingsOf)) {
    sums.set(saving.text, { ...saving, amount: saving.amount + (sums.get(saving.text)?.amount ?? 0) });
  }
  const most = [...sums.values()].sort((one, other) => other.amount - one.amount).slice(0, 3);
  return {
    total_saving: money(savedOn(orders)),
    save_text: 'saved with Kelvo',
    saving_tiles: [
      { ...PLACED, value: String(orders.length) },
      ...most.map((saving, index) => ({ id: index + 1, ...tileOf(saving) })),
    ],
    order_header_text: 'ORDER',
    saving_header_text: 'SAVING',
    saving_list: rows,
  };
}

export const handlers: Handlers = {
  'GET cons/payment/wallet/promo_code/v1/': () => ({ data: offerCards() }),

  'POST cons/payment/wallet/coupon/v3/': (call) => {
    signedIn(call);
    return { ...rechargeVerdict(call.body.coupon_code, call.body.amount) };
  },

  'GET cons/payment/reward/page/info/v1/': (call) => {
    const customer = signedIn(call);
    const used = savingsOf({ lines: ordered(customer).flatMap(({ lines }) => lines) });
    const reward = used.find(({ text }) => text === 'Reward money')?.amount ?? 0;
    const picture = picturesFor(call);
    return {
      ...(reward > 0 && {
        reward_savings: { big_string: money(reward), small_string: 'saved with rewards' },
      }),
      reward_earning: {
        title: 'How to earn rewards',
        body: [
          { title: 'Recharge your wallet', body: 'Get up to ₹250 cashback on every recharge' },
          { title: 'Invite your neighbours', body: `Get ${gainOf(customer)} for each neighbour who joins` },
        ],
      },
      reward_availing: {
        title: 'How to use rewards',
        body: [
          {
            icon: picture('reward_look.webp'),
            title: 'Look for the yellow price',
            body: ['Products with a yellow price cost less when you have reward money.'],
          },
          {
            icon: picture('reward_order.webp'),
            title: 'Order as usual',
            body: ['Your reward money is used automatically.', 'What expires first is used first.'],
          },
        ],
      },
    } satisfies RewardPageInfo;
  },

  'GET cons/payment/saving/screen/data/v1/': (call) => {
    signedIn(call);
    return {
      screen_header_text: 'My Savings',
      nav_bar: tabs,
      see_more: 'See more',
      screen_bg_img: 'saving_ground.webp',
      show_banner: true,
      banner_img: 'saving_refer.webp',
      action_details: { banner_action_id: actionIdValue.ReferralComponent },
    } satisfies SavingScreen;
  },

  'GET cons/payment/life/saving/v1/': (call) => {
    const orders = ordered(signedIn(call));
    const months = [...new Set(orders.map(monthOf))];
    if (call.query.month !== undefined) {
      const those = orders.filter((order) => monthOf(order) === Number(call.query.month));
      return { ...listOf(those, those.map(rowOf)) };
    }
    const thisMonth = Math.floor(slotOf(Date.now()) / 100);
    const lastMonth = thisMonth % 100 === 1 ? thisMonth - 89 : thisMonth - 1;
    const tab = Number(call.query.screen_type);
    if (tab < 2) {
      const those = orders.filter((order) => monthOf(order) === (tab === 1 ? lastMonth : thisMonth));
      return { ...listOf(those, those.map(rowOf)) };
    }
    const thisYear = Math.floor(thisMonth / 100);
    const ofTab = (month: number) =>
      tab === 2 || Math.floor(month / 100) === (tab === 3 ? thisYear : thisYear - 1);
    const rows = months.filter(ofTab).map((month): SavingMonthRow => {
      const those = orders.filter((order) => monthOf(order) === month);
      return {
        month_name: monthText(those[0]!.placedAt),
        monthly_saving: money(savedOn(those)),
        order_count: counted(those.length, 'order'),
        month_slot: month,
      };
    });
    const those = orders.filter((order) => ofTab(monthOf(order)));
    return { ...listOf(those, rows) };
  },
};
