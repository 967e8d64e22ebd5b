// Plays animation files in a browser. It's fetched with the first of them. Its light build runs no code from inside a
// file.
import type { LottiePlayer } from 'lottie-web';
import { watchFinger } from './finger';

/** Its own types leave these out. */
type Player = LottiePlayer & { freeze(): void; unfreeze(): void };

let player: Player | undefined;

export async function fetchPlayer(): Promise<LottiePlayer> {
  const fetched = (await import('lottie-web/build/player/lottie_light')).default as Player;
  if (!player) watchFinger((isBusy) => (isBusy ? fetched.freeze() : fetched.unfreeze()));
  player = fetched;
  return player;
}
