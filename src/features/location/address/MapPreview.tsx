// A delivery point on a small map that keeps still.
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Drawing } from '@/components/media/Drawing';
import { screenHeight } from '@/core/look/sizes';
import type { Coordinates } from '@/core/records/address';
import { AreaMap } from '@/platform/AreaMap';
import pin from '@/res/images/map_pin.webp';
import { STREETS } from '../lookup/providers';

/** It fills its place. A coordinate of 0 stands for none. */
export function MapPreview({ latitude, longitude }: Coordinates) {
  if (!latitude || !longitude) return <AreaMap />;
  return <Point latitude={latitude} longitude={longitude} />;
}

function Point(point: Coordinates) {
  const [view] = useState({ ...point, span: STREETS });
  return (
    <View pointerEvents="none" style={styles.window}>
      <View style={styles.map}>
        <AreaMap view={view} isMovable={false} />
      </View>
      <Drawing source={pin} style={styles.pin} />
    </View>
  );
}

const PIN = 64;
const MAP = screenHeight * 0.8;

const styles = StyleSheet.create({
  window: { flex: 1, overflow: 'hidden' },
  // Higher than its window: in a low one, too, streets can be told apart.
  map: { position: 'absolute', top: '50%', left: 0, right: 0, height: MAP, marginTop: -MAP / 2 },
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
