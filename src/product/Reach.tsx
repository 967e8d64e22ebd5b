import { StyleSheet, View } from 'react-native';

/** Inside a button that is drawn small: takes the taps around it too, so that a thumb finds 44 points. */
export function Reach({ beside = 0 }: { beside?: number }) {
  return <View style={[styles.reach, { left: -beside, right: -beside }]} />;
}

const styles = StyleSheet.create({
  reach: { position: 'absolute', top: -7, bottom: -7 },
});
