import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { LottieProps } from './Lottie';
import { wantsLessMotion } from './lessMotion';
import { fetchPlayer } from './lottiePlayer';

export function Lottie({ source, loop = true, onAnimationFinish, style }: LottieProps) {
  const box = useRef<View>(null);
  const finish = useRef(onAnimationFinish);
  finish.current = onAnimationFinish;

  useEffect(() => {
    let gone = false;
    let stop = () => {};
    fetchPlayer()
      .then((player) => {
        if (gone) return;
        const isStill = wantsLessMotion();
        const animation = player.loadAnimation({
          container: box.current as unknown as Element,
          loop,
          autoplay: !isStill,
          // The player writes into the file it plays, and the store's records are frozen.
          ...('uri' in source ? { path: String(source.uri) } : { animationData: structuredClone(source) }),
        });
        // As many pictures as the file has: more of them would keep a slow phone from answering taps.
        animation.setSubframe(false);
        animation.addEventListener('complete', () => finish.current?.());
        if (isStill) {
          animation.addEventListener('DOMLoaded', () => {
            animation.goToAndStop(animation.totalFrames - 1, true);
            if (!loop) finish.current?.();
          });
        }
        stop = () => animation.destroy();
      })
      .catch((error) => console.warn('No animation:', error));
    return () => {
      gone = true;
      stop();
    };
  }, [source, loop]);

  return <View ref={box} style={style} />;
}
