/*
 * Lays its children on a white rounded ground; the caller's style comes last, so it can override
 * the padding or any other default.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '@/core/look/Colors';

/** The ground of a section. */
export function Card({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) {
  return <View style={[styles.card, style]}>{children}</View>;
}

const styles = StyleSheet.create({
  card: { padding: 16, borderRadius: 12, backgroundColor: Colors.white },
});
