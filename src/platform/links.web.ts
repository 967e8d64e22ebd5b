import { takeStartLink } from './back.web';

/** Tells once of the address that the page was opened with, if it says more than where a screen is. */
export function onAddress(listener: (address: string) => void): void {
  const address = takeStartLink();
  if (address) listener(address);
}

/** A page has one window, and ends with it. */
export function startWindow(): void {}
