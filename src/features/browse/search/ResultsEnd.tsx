// Below the results, or in their place.
import { StyleSheet } from 'react-native';
import { TryAgain } from '@/components/pages/TryAgain';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { useWatched } from '@/core/state/watched';
import { CardsPlaceholder } from '../shared/CardsPlaceholder';
import { ListFoot } from '../shared/ListFoot';
import { useLostPage } from '../shared/useLostPage';
import type { SearchVisit } from './SearchVisit';

export function ResultsEnd({ search }: { search: SearchVisit }) {
  const results = useWatched(search.state, (state) => state.results);
  const isWaiting = useWatched(
    search.state,
    ({ asked, answered, suggestions }) => asked !== answered || suggestions === null,
  );
  const { items, status, message } = useWatched(results.state, (now) => now);
  useLostPage(results, search.tryAgain);
  if (items.length > 0) return <ListFoot pages={results} />;
  if (status === 'failed') return <TryAgain message={message} onPress={search.tryAgain} />;
  if (isWaiting) return <CardsPlaceholder />;
  return <NoScaleText value="Nothing was found." style={styles.nothing} />;
}

const styles = StyleSheet.create({
  nothing: { padding: 32, ...text('medium', 'medium', Colors.greyishBrownFive), textAlign: 'center' },
});
