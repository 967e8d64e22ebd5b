// A part of a screen that opens something for testers, and is like any other for everybody else.
import type { ReactNode } from 'react';
import { type Role, type StyleProp, View, type ViewStyle } from 'react-native';
import { selectIsTester, useAppSelector } from '@/store';
import { Touchable } from '../buttons/Touchable';

interface TestersDoorProps {
  role?: Role;
  isLocked?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

export function TestersDoor({ isLocked, onPress, ...rest }: TestersDoorProps) {
  const isTester = useAppSelector(selectIsTester);
  return isTester && !isLocked ? <Touchable onPress={onPress} {...rest} /> : <View {...rest} />;
}
