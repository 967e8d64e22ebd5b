import type { SyntheticEvent } from 'react';
import type { TapCoverProps } from './TapCover';

/** Takes the taps around a point. What lies below still follows the finger and the wheel. */
export function TapCover({ x, y, reach }: TapCoverProps) {
  return (
    <div
      style={{ position: 'fixed', left: x - reach, top: y - reach, width: 2 * reach, height: 2 * reach }}
      onTouchStart={giveWay}
      onTouchEnd={comeBack}
      onTouchCancel={comeBack}
      onWheel={giveWay}
    />
  );
}

/** The browser looks for a list to move when the first movement comes, and finds the one below. */
function giveWay({ currentTarget }: SyntheticEvent<HTMLElement>): void {
  currentTarget.style.pointerEvents = 'none';
}

function comeBack(event: SyntheticEvent<HTMLElement>): void {
  // No click follows.
  event.preventDefault();
  event.currentTarget.style.pointerEvents = '';
}
