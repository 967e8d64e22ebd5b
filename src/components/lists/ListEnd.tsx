// Below the rows of a list that comes page by page: more is on its way, or has to be asked for again.
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { COMMON_ERROR } from '@/core/config/AppTexts';
import { Colors } from '@/core/look/Colors';
import { paragraph } from '@/core/look/Fonts';
import type { Page, Pages } from '@/core/state/pages';
import { useWatched } from '@/core/state/watched';
import { Button } from '../buttons/Button';
import { NoScaleText } from '../texts/NoScaleText';

export function ListEnd({ pages }: { pages: Pick<Pages<Page>, 'state' | 'more'> }) {
  const { hasNext, status, isPaused, message } = useWatched(pages.state, (now) => now);
  if (!hasNext) return null;
  return (
    <View style={styles.place}>
      {status === 'failed' ? (
        <>
          {!isPaused && <NoScaleText value={message || COMMON_ERROR} numberOfLines={2} style={styles.text} />}
          <Button
            outlined
            text={isPaused ? 'Show more' : 'Try again'}
            onPress={pages.more}
            style={styles.button}
          />
        </>
      ) : (
        <ActivityIndicator accessibilityLabel="Loading" size="small" color={Colors.greyBlack} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Of one height, or the list would take the change for a new end, and ask again by itself for ever.
  place: { height: 102, alignItems: 'center', gap: 8, paddingTop: 16, paddingHorizontal: 16 },
  text: { ...paragraph('regular', 'small', Colors.greyishBrownFive), textAlign: 'center' },
  button: { minWidth: 160 },
});
