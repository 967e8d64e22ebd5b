// A part of a screen that opens something for testers, and that nobody else can tap.
import type { ComponentProps } from 'react';
import { selectIsTester, useAppSelector } from '@/store';
import { Touchable } from './Touchable';

export function TestersDoor({ role, disabled, ...rest }: ComponentProps<typeof Touchable>) {
  const isOpen = useAppSelector(selectIsTester) && !disabled;
  return <Touchable {...rest} disabled={!isOpen} role={role ?? (isOpen ? 'button' : 'none')} />;
}
