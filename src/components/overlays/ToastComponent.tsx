import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import * as Animated from '@/platform/animated';
import { saidAtOnce } from '@/platform/saidAtOnce';
import { ActionCreators, useAppDispatch } from '@/store';
import { NoScaleText } from '../texts/NoScaleText';
import { useHeld } from './useHeld';
import { useToastPlace } from './useToastPlace';

const PHASE_MS = 1000;
/** Of the network's banner too. */
export const BANNER_BOTTOM = 80;
const evenly = (part: number) => part;

/** A short text that fades in at the bottom, stays a moment and fades out. */
export function ToastComponent() {
  const dispatch = useAppDispatch();
  const held = useHeld('snackBar');
  const place = useToastPlace(BANNER_BOTTOM);
  const [time] = useState(() => new Animated.Value(0));
  const opacity = time.interpolate({ inputRange: [0, 1, 2, 3], outputRange: [0, 1, 1, 0] });
  // The first one counts, also when it has nothing to say.
  const toast = held.find(Boolean);

  useEffect(() => {
    if (!held.find(Boolean)?.message) return;
    time.setValue(0);
    const motion = Animated.timing(time, {
      toValue: 3,
      duration: 3 * PHASE_MS,
      easing: evenly,
      onlyFades: true,
    });
    motion.start();
    const end = setTimeout(() => dispatch(ActionCreators.hideSnackBar()), 3 * PHASE_MS);
    return () => {
      motion.stop();
      clearTimeout(end);
    };
  }, [held, time, dispatch]);

  if (!toast?.message) return null;
  return (
    <Animated.View
      {...saidAtOnce}
      pointerEvents="none"
      style={[bannerStyles.box, place, toast.error && styles.error, toast.snackbarStyle, { opacity }]}
    >
      <NoScaleText value={toast.message} numberOfLines={4} style={[bannerStyles.text, toast.textStyle]} />
    </Animated.View>
  );
}

/** The network banner has the toast's place and shape. */
export const bannerStyles = StyleSheet.create({
  box: {
    position: 'absolute',
    left: 10,
    right: 10,
    minHeight: 50,
    maxHeight: 100,
    borderRadius: 5,
    justifyContent: 'center',
    backgroundColor: Colors.yellowBright,
  },
  text: {
    paddingHorizontal: 10,
    paddingVertical: 5,
    ...text('regular', 13, Colors.black),
    letterSpacing: 1,
    lineHeight: 20,
  },
});

const styles = StyleSheet.create({ error: { backgroundColor: Colors.pinkffa29d } });
