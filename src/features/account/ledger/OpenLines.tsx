/*
 * Draws the lines of a ledger's open entry, or a spinner or a retry button until they are there.
 * It watches the ledger's single open state, so it belongs inside the row whose entry is open.
 */
import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { NoScalePressableText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { useWatched } from '@/core/state/watched';
import type { Ledger } from './createLedger';

interface OpenLinesProps<Entry, Line> {
  ledger: Ledger<Entry, Line>;
  /**
   * The results are returned as an array, so each needs a key.
   */
  renderLine: (line: Line, index: number) => ReactNode;
}

/** What is behind the entry that is open. */
export function OpenLines<Entry, Line>({ ledger, renderLine }: OpenLinesProps<Entry, Line>) {
  const { id, lines, hasFailed } = useWatched(ledger.open, (now) => now);
  // An empty array is truthy too: an entry without lines draws nothing, not an endless spinner.
  // Only null means that they haven't come.
  if (lines) return lines.map(renderLine);
  return (
    <View style={styles.place}>
      {hasFailed ? (
        <NoScalePressableText
          value="Try again"
          onPress={() => id !== null && ledger.show(id)}
          style={styles.button}
          textStyle={styles.buttonText}
        />
      ) : (
        <ActivityIndicator accessibilityLabel="Loading" color={Colors.frogGreen} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  button: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 24 },
  buttonText: text('bold', 'small', Colors.cadmiumGreen),
});
