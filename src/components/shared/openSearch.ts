import { getSearchFeedId } from '@/core/api/home';
import type { Point } from '@/core/api/types';
import { navigate } from '@/core/navigation';
import { ActionCreators, type Store, selectAccessToken } from '@/store';

/** Opens the search at once. The service names the feed that it begins with. */
export async function openSearch(store: Store, point?: Point): Promise<void> {
  const asked = getSearchFeedId({ accessToken: selectAccessToken(store.getState()), ...point });
  navigate('Search');
  const { mini_feed_id = store.getState().feedReducer.searchFeedId ?? null } = await asked;
  store.dispatch(ActionCreators.setsearchFeedId(mini_feed_id));
}
