export interface TapCoverProps {
  x: number;
  y: number;
  reach: number;
}

/** A phone's buttons hear of no touch that a view around them has taken: nothing need lie above them. */
export function TapCover(_: TapCoverProps) {
  return null;
}
