/*
 * Ties the account screens' names to functions that load them. Each load imports its module when
 * it is called and hands back the named component, so a screen's code isn't run before it is
 * wanted. A renamed export or moved module has to be changed here too.
 */
import type { Routes } from '@/core/navigation';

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
  AppInbox: { load: async () => (await import('./inbox/AppInboxScreen')).AppInboxScreen },
  MySavings: { load: async () => (await import('./savings/MySavings')).MySavings },
  Tnc: {
    load: async () => (await import('./terms/TermsAndConditionsComponent')).TermsAndConditionsComponent,
  },
  Profile: { load: async () => (await import('./profile/Profile')).Profile },
  AccountDelete: {
    load: async () => (await import('./profile/AccountDelete')).AccountDelete,
    reloadsToHome: true,
  },
  CashWallet: { load: async () => (await import('./wallet/CashWallet')).CashWallet },
  CashWalletHistory: {
    load: async () => (await import('./wallet/CashWalletHistory')).CashWalletHistory,
    // The id follows the redirection param, so two different values give two different ids.
    getId: (params) => params.redirection,
    reloadsToHome: true,
  },
  RewardWallet: { load: async () => (await import('./rewards/RewardWallet')).RewardWallet },
  RewardWalletHistory: {
    load: async () => (await import('./rewards/RewardWalletHistory')).RewardWalletHistory,
  },
};
