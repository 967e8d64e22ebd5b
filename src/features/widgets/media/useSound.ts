import { useState } from 'react';
import type { WidgetSettings } from '@/core/records/feed';

/** Whether a widget's videos are mute, and the way to change that. It starts as the feed wishes. */
export function useSound({ play_video_sound }: WidgetSettings): [isMuted: boolean, flip: () => void] {
  const [isFlipped, setFlipped] = useState(false);
  return [Boolean(play_video_sound) === isFlipped, () => setFlipped(!isFlipped)];
}
