import { useEffect, useState } from 'react';
import { watchKeyboard } from '@/platform/keyboard';

export function useIsKeyboardUp(): boolean {
  const [isUp, setUp] = useState(false);
  useEffect(() => watchKeyboard((height) => setUp(height > 0)), []);
  return isUp;
}
