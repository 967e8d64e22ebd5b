import { StyleSheet } from 'react-native';
import { SkeltonComponent } from '@/components/SkeltonComponent';
import { Colors } from '@/core/Colors';

/** Keeps the place of a block that is being fetched. */
export function GhostLoader({ height }: { height: number }) {
  return <SkeltonComponent height={height} backgroundColor={Colors.whiteTen} style={styles.block} />;
}

const styles = StyleSheet.create({ block: { marginHorizontal: 6, marginVertical: 5, borderRadius: 16 } });
