/*
 * Draws a white rounded card with a heading row, a dashed rule and the caller's children below it.
 * The head keeps a height of at least 52 even when there is no title or aside.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DashedRule } from '@/components/marks/DashedRule';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';

interface SectionProps {
  title?: string;
  /** Beside the title. */
  aside?: ReactNode;
  children: ReactNode;
}

export function Section({ title, aside, children }: SectionProps) {
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <View style={styles.bar} />
        <NoScaleText value={title} style={styles.title} />
        {aside}
      </View>
      <DashedRule />
      {children}
    </View>
  );
}

/**
 * The bar is out of the row's flow, so it takes no gap. Its left of -16 cancels the card's 16 of
 * side padding and puts it on the card's edge.
 */
const styles = StyleSheet.create({
  card: { paddingHorizontal: 16, borderRadius: 16, backgroundColor: Colors.white },
  head: { minHeight: 52, flexDirection: 'row', alignItems: 'center', gap: 8 },
  bar: {
    position: 'absolute',
    left: -16,
    width: 4,
    height: 20,
    borderTopRightRadius: 4,
    borderBottomRightRadius: 4,
    backgroundColor: Colors.frogGreen,
  },
  title: { flexShrink: 1, ...text('bold', 'medium') },
});
