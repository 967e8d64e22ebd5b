/** The customer's wallets: balances, ledgers, and what was saved. */

/** Balances that the whole app reads. */
export interface WalletDetail {
  balance: number;
  /** The reward wallet. */
  bonus_balance: number;
  /** The meal card. */
  sodexo_balance: number;
}

export interface CashWalletInfo {
  /** Over all wallets. */
  balance: number;
  balance_info: WalletBalanceEntry[];
}

export interface WalletBalanceEntry {
  name?: string;
  value?: number;
  start_color?: string;
  end_color?: string;
  ledger_param: LedgerKind;
  ledger_title?: string;
}

/** The cash wallet and the meal card. */
export type LedgerKind = 'kelvo_wallet' | 'sodexo_wallet';

/** `added_by` of a refund for a difference in weight: its lines can be asked for. */
export const WEIGHT_REFUND = 4200000;

export interface CashLedgerEntry {
  date: string;
  time: string;
  debit: number;
  credit: number;
  /** After the entry. */
  balance: number;
  remark: string;
  added_by: number;
  order_id: number;
  showIcon?: boolean;
}

export interface LedgerPage<Entry> {
  ledger_data: Entry[];
  is_next: boolean;
}

export interface WeightRefundLine {
  desc: string;
  amount: number;
}

export interface RewardWalletInfo {
  balance_info: {
    name?: string;
    value?: number;
    reward_transaction_exist?: boolean;
    start_color?: string;
    end_color?: string;
    /** `REFER_AND_EARN_URL`, as the next one. */
    marketing_banner?: string;
    thumbnail?: string;
    video_link?: string;
  };
  reward_expiry_info?: { big_string?: string; small_string?: string; string_2?: string };
}

/** Stands at the top of its answer, beside `success`. */
export interface RewardPageInfo {
  reward_savings?: { big_string?: string; small_string?: string };
  reward_earning?: { title?: string; body?: { title?: string; body?: string }[] };
  /** `icon` is a whole address. */
  reward_availing?: { title?: string; body?: { icon?: string; title?: string; body?: string[] }[] };
}

/** One credit of the reward wallet and what became of it. */
export interface RewardLedgerEntry {
  id: number;
  reward: number;
  entry_time: string;
  used: number;
  unused: number;
  expired_flag: boolean;
  expiry_slot: string;
  remark?: string;
}

export interface RewardDebitLine {
  amount_string: string;
  order_string: string;
}

/** The savings screen: its tabs and banner. Fields stand beside `success`, pictures come from `SAVING_IMG`. */
export interface SavingScreen {
  screen_header_text?: string;
  /** Tabs 0 and 1 list orders, the others months. */
  nav_bar?: { id: number; text: string }[];
  see_more?: string;
  screen_bg_img?: string;
  show_banner?: boolean;
  banner_img?: string;
  action_details?: {
    banner_action_id?: number;
    /** A product, or a category. */
    banner_additional_details?: number | { id: number; sub_cat?: number };
    url?: string;
  };
}

/** One tab of it, or one month. */
export interface SavingList<Row> {
  total_saving?: string;
  save_text?: string;
  saving_tiles?: SavingTile[];
  order_header_text?: string;
  saving_header_text?: string;
  saving_list?: Row[];
}

interface SavingTile {
  id?: number;
  text: string;
  value?: string;
  img?: string;
}

export interface SavingOrderRow {
  order_id: string;
  order_date: string;
  order_amount: string;
  saving_amount: string;
  /** The row can be opened. */
  dropdown: boolean;
  savings?: SavingTile[];
}

export interface SavingMonthRow {
  month_name: string;
  monthly_saving: string;
  order_count: string;
  /** Sent back as `month`. */
  month_slot: number;
}
