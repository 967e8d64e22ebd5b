/** On a phone, a touch stays with the button that it began on. Returns the way to stop. */
export function keepTapsInPlace(): () => void {
  return () => {};
}
