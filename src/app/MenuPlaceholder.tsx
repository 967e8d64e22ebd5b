import { StyleSheet } from 'react-native';
import { SkeltonComponent } from '@/components/pages/SkeltonComponent';
import { Colors } from '@/core/look/Colors';

/** Stands where a part of the menu will be. */
export function MenuPlaceholder({ height }: { height: number }) {
  return (
    <SkeltonComponent
      height={height}
      backgroundColor={Colors.appBgColor}
      shimmerColor={Colors.white}
      style={styles.place}
    />
  );
}

const styles = StyleSheet.create({ place: { borderRadius: 14 } });
