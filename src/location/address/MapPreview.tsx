// A delivery point on a small map that keeps still.
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Coordinates } from '@/core/records/address';
import { AreaMap } from '@/platform/AreaMap';
import { Picture } from '@/platform/Picture';
import pin from '@/res/images/map_pin.webp';

/** From the upper edge to the lower one, in degrees. */
const SPAN = 0.01422;

/** It fills its place. A coordinate of 0 stands for none. */
export function MapPreview({ latitude, longitude }: Coordinates) {
  if (!latitude || !longitude) return <AreaMap />;
  return <Point latitude={latitude} longitude={longitude} />;
}

function Point(point: Coordinates) {
  const [view] = useState({ ...point, span: SPAN });
  return (
    <View pointerEvents="none" style={styles.map}>
      <AreaMap view={view} isMovable={false} />
      <Picture source={pin} fit="contain" placeholder={false} style={styles.pin} />
    </View>
  );
}

const PIN = 64;

const styles = StyleSheet.create({
  map: { flex: 1 },
  // Its tip is the point.
  pin: {
    position: 'absolute',
    top: '50%',
    left: '50%',
    width: PIN,
    height: PIN,
    marginTop: -PIN,
    marginLeft: -PIN / 2,
  },
});
