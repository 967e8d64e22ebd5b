import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** A browser keeps the page clear of the phone's edges by itself, and takes the bar's colour from public/index.html. */
export function SafeArea({ children }: { children: ReactNode }) {
  return <View style={styles.fill}>{children}</View>;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
