import { StyleSheet } from 'react-native';

/** The ledger's four columns, above the list and in it. Sums stand under each other, digit by digit. */
export const columns = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: 16, gap: 4 },
  date: { flex: 1 },
  sum: { flex: 1, textAlign: 'right', fontVariant: ['tabular-nums'] },
});
