// What the reward wallet's screen shows: two answers, each for a part of it, asked for once.
import { getRewardPageInfo, getRewardWalletInfo } from '@/core/api/wallet';
import type { RewardPageInfo, RewardWalletInfo } from '@/core/records/wallet';
import { watched } from '@/core/state/watched';
import { type Store, selectAccessToken } from '@/store';

interface RewardWalletState {
  /** Null until the service has told it. */
  wallet: RewardWalletInfo | null;
  walletFailed: boolean;
  page: RewardPageInfo | null;
  pageFailed: boolean;
}

export function createRewardWalletVisit(store: Store) {
  const state = watched<RewardWalletState>({
    wallet: null,
    walletFailed: false,
    page: null,
    pageFailed: false,
  });
  const accessToken = selectAccessToken(store.getState());

  async function loadWallet(): Promise<void> {
    state.set({ walletFailed: false });
    const { success, data } = await getRewardWalletInfo(accessToken);
    state.set(success ? { wallet: data ?? { balance_info: {} } } : { walletFailed: true });
  }

  async function loadPage(): Promise<void> {
    state.set({ pageFailed: false });
    const answer = await getRewardPageInfo(accessToken);
    state.set(answer.success ? { page: answer } : { pageFailed: true });
  }

  return {
    state,
    /** Asks for what isn't there yet. */
    load(): void {
      if (!state.now.wallet) void loadWallet();
      if (!state.now.page) void loadPage();
    },
  };
}
