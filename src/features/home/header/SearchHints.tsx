// What can be searched for: one hint after the other moves through the search box while Home is in front.
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { useWatched } from '@/core/state/watched';
import * as Animated from '@/platform/animated';
import { selectCommonConstant, useAppSelector } from '@/store';
import type { HomeVisit } from '../HomeVisit';

const HEIGHT = 40;
const MOVE_MS = 350;
const NO_HINTS: string[] = [];

export function SearchHints({ home }: { home: HomeVisit }) {
  const hints = useAppSelector(({ appReducer }) => appReducer.appConfig?.search_data ?? NO_HINTS);
  const wait = useAppSelector(({ appReducer }) =>
    Number.parseInt(String(appReducer.appConfig?.searchbar_timer || 2500), 10),
  );
  const placeholder = useAppSelector(selectCommonConstant).placeholder || 'Search';
  const isInFocus = useWatched(home.state, (state) => state.isInFocus);
  const [step, setStep] = useState(0);
  const [shift] = useState(() => new Animated.Value(0));

  useEffect(() => {
    shift.setValue(0);
    if (!isInFocus || !wait || hints.length < 2) return;
    const move = Animated.timing(shift, { toValue: -HEIGHT, duration: MOVE_MS });
    const timer = setTimeout(
      () => move.start(({ finished }) => finished && setStep(step + 1)),
      wait - MOVE_MS,
    );
    return () => {
      clearTimeout(timer);
      move.stop();
    };
  }, [step, hints, wait, isInFocus, shift]);

  if (hints.length === 0) return <NoScaleText value={placeholder} numberOfLines={1} style={styles.alone} />;
  return (
    <View style={styles.window}>
      <Animated.View style={{ transform: [{ translateY: shift }] }}>
        <NoScaleText value={hints[step % hints.length]} numberOfLines={1} style={styles.hint} />
        <NoScaleText value={hints[(step + 1) % hints.length]} numberOfLines={1} style={styles.hint} />
      </Animated.View>
    </View>
  );
}

const hint = text('regular', 'regular', Colors.greyBlack);

const styles = StyleSheet.create({
  window: { flex: 1, height: HEIGHT, overflow: 'hidden' },
  hint: { ...hint, height: HEIGHT, lineHeight: HEIGHT },
  alone: { ...hint, flex: 1 },
});
