import { StyleSheet } from 'react-native';

/** The ledger's three columns, above the list and in it. At the end there is room for the arrow. */
export const columns = StyleSheet.create({
  row: { flexDirection: 'row', paddingLeft: 16 },
  reward: { width: '30%' },
  used: { width: '20%' },
  left: { flex: 1 },
  arrow: { width: 44 },
});
