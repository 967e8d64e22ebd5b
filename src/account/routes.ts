/*
 * Ties the account screens to their loaders. They share one, which imports its component only when
 * it is called.
 */
import type { Routes } from '@/core/navigation';

const onItsWay = async () => (await import('@/components/OnItsWay')).OnItsWay;

/**
 * The union makes the compiler ask for an entry for each name. CashWalletHistory takes its id from
 * redirection, where TransactionCard puts the wallet's ledger_param.
 */
export const accountRoutes: Routes<
  | 'AppInbox'
  | 'MySavings'
  | 'Tnc'
  | 'Profile'
  | 'AccountDelete'
  | 'CashWallet'
  | 'CashWalletHistory'
  | 'RewardWallet'
  | 'RewardWalletHistory'
> = {
  AppInbox: { load: onItsWay },
  MySavings: { load: onItsWay },
  Tnc: { load: onItsWay },
  Profile: { load: onItsWay },
  AccountDelete: { load: onItsWay, reloadsToHome: true },
  CashWallet: { load: onItsWay },
  CashWalletHistory: { load: onItsWay, getId: (params) => params.redirection, reloadsToHome: true },
  RewardWallet: { load: onItsWay },
  RewardWalletHistory: { load: onItsWay },
};
