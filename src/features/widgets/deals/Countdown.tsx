import { useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { everySecond } from '@/core/clock';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { hoursMinutesSeconds } from './dealTime';

interface CountdownProps {
  /** Milliseconds since 1970. */
  endsAt: number;
  /** After the time. */
  word: string;
}

/** The time left, to the second. It alone is drawn again when it changes, and it goes when it is over. */
export function Countdown({ endsAt, word }: CountdownProps) {
  const left = useSyncExternalStore(everySecond, () => Math.ceil((endsAt - Date.now()) / 1000));
  if (left <= 0) return null;
  return (
    <View style={styles.pill}>
      <NoScaleText value={hoursMinutesSeconds(left)} style={styles.time} />
      <NoScaleText value={` ${word}`} style={styles.word} />
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'baseline',
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 4,
    backgroundColor: Colors.violetBlue,
  },
  // All digits of one width, or the pill would tremble.
  time: { ...text('bold', 'small', Colors.white), fontVariant: ['tabular-nums'] },
  word: text('bold', 'xSmall', Colors.white),
});
