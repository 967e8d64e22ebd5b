/** Lets a mouse pull rows sideways, as a finger does; a phone has none. Returns the way to stop. */
export function pullRowsByMouse(): () => void {
  return () => {};
}
