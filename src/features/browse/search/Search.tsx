// The search: what the shop offers before anything is typed, and from the second letter on what was found.
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsKeyboardUp } from '@/components/fields/useIsKeyboardUp';
import type { ScreenProps } from '@/core/navigation';
import { useWatched } from '@/core/state/watched';
import { ViewCartStrip } from '@/features/cart';
import { hideKeyboard } from '@/platform/keyboard';
import { useAppStore } from '@/store';
import { CardPopups } from '../shared/CardPopups';
import { SuggestUsPage } from '../suggestUs/SuggestUsPage';
import { Results } from './Results';
import { SearchBar } from './SearchBar';
import { SearchFeed } from './SearchFeed';
import { isSearchable, type SearchVisit, visitSearch } from './SearchVisit';

export function Search({ navigation }: ScreenProps<'Search'>) {
  const store = useAppStore();
  const [search] = useState(() => visitSearch(store));
  const isSearching = useWatched(search.state, ({ text }) => isSearchable(text));
  const isInVain = useIsInVain(search);
  useEffect(() => search.leave, [search]);

  const goBackHome = () => {
    navigation.goBack();
    hideKeyboard();
    search.clear();
  };
  return (
    <View style={styles.page}>
      <SearchBar search={search} navigation={navigation} goBackHome={goBackHome} />
      {!isSearching ? (
        <SearchFeed search={search} />
      ) : isInVain ? (
        <SuggestUsPage goBackHome={goBackHome} />
      ) : (
        <Results search={search} />
      )}
      <WayToCart />
      <CardPopups />
    </View>
  );
}

/** Above a keyboard it would cover what is typed into. */
function WayToCart() {
  return useIsKeyboardUp() ? null : <ViewCartStrip isFromSearch />;
}

/** The shop has nothing like it, and doesn't know what else could have been meant. */
function useIsInVain({ state }: SearchVisit): boolean {
  const results = useWatched(state, (now) => now.results);
  const isEmpty = useWatched(results.state, ({ items }) => items.length === 0);
  const knowsNothing = useWatched(
    state,
    ({ asked, answered, suggestions }) =>
      answered === asked && answered.chips.length === 0 && suggestions?.length === 0,
  );
  return isEmpty && knowsNothing;
}

const styles = StyleSheet.create({ page: { flex: 1 } });
