import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { SkeltonComponent } from './SkeltonComponent';

/** Keeps the place of a block that is being fetched. */
export function GhostLoader({ height, style }: { height: number; style?: StyleProp<ViewStyle> }) {
  return <SkeltonComponent height={height} style={[styles.block, style]} />;
}

const styles = StyleSheet.create({ block: { marginTop: 18, borderRadius: 8 } });
