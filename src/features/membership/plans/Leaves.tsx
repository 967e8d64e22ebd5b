import { StyleSheet, View } from 'react-native';
import { MEMBERSHIP_URL } from '@/core/config/LaterUrls';
import type { MembershipDetails } from '@/core/records/membership';
import * as Animated from '@/platform/animated';
import { Picture } from '@/platform/Picture';

interface LeavesProps {
  pictures: NonNullable<MembershipDetails['parallax_images']>;
  offset: Animated.Value;
}

const PLACES = [
  { top: 178, left: 0 },
  { top: 33, right: 0 },
  { top: 299, right: 0 },
  { top: 700, left: 0 },
];

/** They lie behind the sections, and rise a little faster than these. */
export function Leaves({ pictures, offset }: LeavesProps) {
  const translateY = offset.interpolate({ inputRange: [-1, 0, 550, 551], outputRange: [0, 0, -250, -250] });
  return (
    <View aria-hidden pointerEvents="none" style={StyleSheet.absoluteFill}>
      {PLACES.map((place, index) => {
        const picture = pictures[index];
        if (!picture) return null;
        const { name, width, height } = picture;
        return (
          <Animated.View key={index} style={[styles.leaf, place, { transform: [{ translateY }] }]}>
            <Picture source={MEMBERSHIP_URL + name} placeholder={false} style={{ width, height }} />
          </Animated.View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({ leaf: { position: 'absolute' } });
