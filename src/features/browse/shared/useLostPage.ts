import { useNetworkReturn } from '@/components/pages/useNetworkReturn';
import type { Page, Pages } from '@/core/state/pages';

/** Asks for a lost page once the network is back: for the first one by `reload`. */
export function useLostPage({ state, more }: Pick<Pages<Page>, 'state' | 'more'>, reload: () => void): void {
  useNetworkReturn(() => {
    const { status, items } = state.now;
    if (status === 'failed') (items.length > 0 ? more : reload)();
  });
}
