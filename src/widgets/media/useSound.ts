import { useEffect, useState } from 'react';
import type { WidgetSettings } from '@/core/records/feed';

/** Whether a widget's videos are mute, and the way to change that. It starts as the feed wishes. */
export function useSound({ play_video_sound }: WidgetSettings): [isMuted: boolean, flip: () => void] {
  const [isMuted, setMuted] = useState(true);
  useEffect(() => setMuted(!play_video_sound), [play_video_sound]);
  return [isMuted, () => setMuted(!isMuted)];
}
