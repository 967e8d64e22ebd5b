// The pin stands in the middle of the map. It lifts while the map moves below it, and lands again with a shadow.
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Drawing } from '@/components/media/Drawing';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { paragraph, text } from '@/core/look/Fonts';
import { useWatched } from '@/core/state/watched';
import * as Animated from '@/platform/animated';
import pin from '@/res/images/map_pin.webp';
import type { MapVisit } from './MapVisit';

const LIFT_MS = 160;

export function Pin({ visit }: { visit: MapVisit }) {
  // Until the map has been sent somewhere, its middle is no point and a pin would mark nothing.
  const isShown = useWatched(visit.state, ({ view }) => view !== undefined);
  const isMoving = useWatched(visit.state, (state) => state.isMoving);
  const society = useWatched(visit.state, ({ place }) => place?.society?.name);
  // 0 is landed and 1 is lifted. Made once and kept, because a new value in a redraw would lose a
  // motion that is under way.
  const [height] = useState(() => new Animated.Value(0));

  useEffect(() => {
    // Timing sets out from the present height. A map that comes to rest halfway through the lift
    // lets the pin sink from there, without a jump.
    const motion = Animated.timing(height, { toValue: isMoving ? 1 : 0, duration: LIFT_MS });
    motion.start();
    // Ends the old motion before the next one begins, and when the pin goes away.
    return () => motion.stop();
  }, [isMoving, height]);

  // Stands below the hooks, since React needs the same hooks in the same order at each drawing.
  if (!isShown) return null;
  // Negative is upwards. At a height of 0.5 the pin is 7 above its place and the shadow has 0.75
  // of its size.
  const lift = height.interpolate({ inputRange: [0, 1], outputRange: [0, -14] });
  const shadow = height.interpolate({ inputRange: [0, 1], outputRange: [1, 0.5] });
  // The labels and the picture lie over the map; without "none" they would catch the touches meant
  // to move it.
  return (
    <View pointerEvents="none" style={styles.tip}>
      <Animated.View style={[styles.shadow, { transform: [{ scale: shadow }] }]}>
        <View style={styles.ellipse} />
      </Animated.View>
      <Animated.View style={[styles.pin, { transform: [{ translateY: lift }] }]}>
        {!isMoving && (
          <View style={styles.words}>
            <NoScaleText value="Order will be delivered here" style={styles.title} />
            <NoScaleText value="Move pin to exact location" style={styles.hint} />
            <View style={styles.arrow} />
          </View>
        )}
        <Drawing source={pin} style={styles.picture} />
      </Animated.View>
      {!isMoving && society ? <NoScaleText value={society} numberOfLines={1} style={styles.society} /> : null}
    </View>
  );
}

/**
 * Both sizes are used again in the styles below to place things around the tip, so change them
 * here and not there.
 */
const PIN = 60;
const SHADOW = 8;

/**
 * The shadow starts 4 above the tip, half its height, and so is centred on it; stretched by 2.8 it
 * is 22.4 wide. The picture's margin of -1.8 lets its empty lower edge hang below the tip. The
 * arrow is a square turned by 45 degrees, half hidden behind the words, so that its lower corner
 * looks like a pointer.
 */
const styles = StyleSheet.create({
  // A point: what belongs to the pin is placed around its tip.
  tip: { position: 'absolute', top: '50%', left: 0, right: 0, height: 0, alignItems: 'center' },
  shadow: { position: 'absolute', top: -SHADOW / 2 },
  ellipse: {
    width: SHADOW,
    height: SHADOW,
    borderRadius: SHADOW / 2,
    transform: [{ scaleX: 2.8 }],
    backgroundColor: 'rgba(0, 0, 0, 0.28)',
  },
  pin: { position: 'absolute', bottom: 0, alignItems: 'center' },
  // There is a little room below the tip.
  picture: { width: PIN, height: PIN, marginBottom: -0.03 * PIN },
  words: {
    marginBottom: 8,
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 8,
    alignItems: 'center',
    backgroundColor: Colors.blackDark,
  },
  title: paragraph('bold', 'small', Colors.white),
  hint: paragraph('regularItalic', 'xSmall', Colors.white),
  arrow: {
    position: 'absolute',
    bottom: -4,
    width: 10,
    height: 10,
    transform: [{ rotate: '45deg' }],
    backgroundColor: Colors.blackDark,
  },
  society: {
    position: 'absolute',
    top: 8,
    maxWidth: 220,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: Colors.darkSkyBlueTwo,
    ...text('medium', 'small', Colors.blackDark),
    backgroundColor: Colors.white,
  },
});
