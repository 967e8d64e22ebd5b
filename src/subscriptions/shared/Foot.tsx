import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/core/Colors';

interface FootProps {
  /** Takes no taps: they were meant for what stood there before. */
  isWaiting?: boolean;
  children: ReactNode;
}

/** The buttons that lead on, always within the thumb's reach. */
export function Foot({ isWaiting, children }: FootProps) {
  return <View style={[styles.foot, isWaiting && styles.waiting]}>{children}</View>;
}

const styles = StyleSheet.create({
  foot: {
    flexDirection: 'row',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderTopWidth: 1,
    borderColor: Colors.whiteSeven,
    backgroundColor: Colors.white,
  },
  waiting: { pointerEvents: 'none' },
});
