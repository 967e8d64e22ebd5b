import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { Colors } from '@/core/Colors';
import { FontFamily } from '@/core/Fonts';
import { nativeDriver } from '@/platform/nativeDriver';
import { ActionCreators, useAppDispatch } from '@/store';
import { NoScaleText } from '../NoScaleText';
import { useHeld } from './useHeld';

const PHASE_MS = 1000;

/** A short text that fades in at the bottom, stays a moment and fades out. */
export function ToastComponent() {
  const dispatch = useAppDispatch();
  const held = useHeld('snackBar');
  const [opacity] = useState(() => new Animated.Value(0));
  // The first one counts, also when it has nothing to say.
  const toast = held.find(Boolean);

  useEffect(() => {
    if (!held.find(Boolean)?.message) return;
    const fade = (toValue: number) =>
      Animated.timing(opacity, {
        toValue,
        duration: PHASE_MS,
        useNativeDriver: nativeDriver,
        isInteraction: false,
      });
    opacity.setValue(0);
    const motion = Animated.sequence([fade(1), Animated.delay(PHASE_MS), fade(0)]);
    motion.start();
    const end = setTimeout(() => dispatch(ActionCreators.hideSnackBar()), 3 * PHASE_MS);
    return () => {
      motion.stop();
      clearTimeout(end);
    };
  }, [held, opacity, dispatch]);

  if (!toast?.message) return null;
  return (
    <Animated.View
      role="alert"
      pointerEvents="none"
      style={[bannerStyles.box, toast.error && styles.error, toast.snackbarStyle, { opacity }]}
    >
      <NoScaleText value={toast.message} numberOfLines={4} style={[bannerStyles.text, toast.textStyle]} />
    </Animated.View>
  );
}

/** The network banner has the toast's place and shape. */
export const bannerStyles = StyleSheet.create({
  box: {
    position: 'absolute',
    bottom: 80,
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
    fontFamily: FontFamily.regular,
    fontSize: 13,
    letterSpacing: 1,
    lineHeight: 20,
    color: Colors.black,
  },
});

const styles = StyleSheet.create({ error: { backgroundColor: Colors.pinkffa29d } });
