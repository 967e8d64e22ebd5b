/*
 * Lays a bar over the top of the page whose ground and title fade in as the page scrolls, while
 * the back button stays in sight throughout. The opacity is worked out from the scroll offset and
 * the height of the picture, and one value drives both the ground and the title. A press on the
 * title goes through `TestersDoor` to `showsLog`, which opens the network log until it is closed
 * again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { NetWorkLoggerModal } from '@/components/testers/NetWorkLoggerModal';
import { TestersDoor } from '@/components/testers/TestersDoor';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { COMMON_HEADER_HEIGHT } from '@/core/look/sizes';
import { navigate } from '@/core/navigation';
import * as Animated from '@/platform/animated';
import { Icon } from '@/platform/Icon';

interface MembershipHeaderProps {
  screenName: string;
  /** How far down the page is. */
  offset: Animated.Value;
  /** The bar is there once half of the picture is gone; without a picture there is none. */
  artHeight: number;
}

export function MembershipHeader({ screenName, offset, artHeight }: MembershipHeaderProps) {
  const [showsLog, setShowsLog] = useState(false);
  const half = artHeight / 2;
  // With a picture of 200, `half` is 100: an offset of 50 gives 0.5, and from 100 on it is 1. The
  // outer points repeat their neighbours' outputs, so the line is flat at both ends and a pull
  // below 0 or a long scroll stays within 0 and 1. A height of 0 would put two points on the same
  // offset, hence the plain 0.
  const opacity = half
    ? offset.interpolate({ inputRange: [-1, 0, half, half + 1], outputRange: [0, 0, 1, 1] })
    : 0;
  return (
    <View pointerEvents="box-none" style={styles.place}>
      <Animated.View pointerEvents="none" style={[StyleSheet.absoluteFill, styles.ground, { opacity }]} />
      <Touchable accessibilityLabel="Back" onPress={() => navigate('Home')} style={styles.back}>
        <View style={styles.circle}>
          <Icon name="back" size={20} color={Colors.black6} />
        </View>
      </Touchable>
      <Animated.View style={[styles.title, { opacity }]}>
        <TestersDoor role="heading" onPress={() => setShowsLog(true)}>
          <NoScaleText numberOfLines={1} value={screenName} style={styles.text} />
        </TestersDoor>
      </Animated.View>
      <NetWorkLoggerModal visible={showsLog} onClose={() => setShowsLog(false)} />
    </View>
  );
}

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    height: COMMON_HEADER_HEIGHT,
  },
  ground: { borderBottomWidth: 1, borderColor: Colors.whiteSeven, backgroundColor: Colors.white },
  back: { width: 52, height: 44, alignItems: 'center', justifyContent: 'center' },
  circle: {
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
  },
  title: { flex: 1, paddingRight: 16 },
  text: { ...text('medium', 'medium'), lineHeight: 20 },
});
