import { mayOpen } from './schemes';

// How long a browser may take to hand an address to another program.
const HAND_OVER_MS = 1500;

/**
 * Opens an address outside the app and tells whether something took it. Web addresses always pass; any other
 * scheme ("tel", "mailto", "whatsapp", "upi") only when the caller names it, never because a text says so.
 */
export async function openAddress(address: string, schemes: readonly string[] = []): Promise<boolean> {
  if (!mayOpen(address, schemes)) return false;
  // A browser drops line breaks from an address. WhatsApp's own page takes what its app takes, and leads there.
  const plain = address.replaceAll('\n', '%0A').replace(/^whatsapp:\/\//i, 'https://api.whatsapp.com/');
  if (!/^https?:/i.test(plain)) return handOver(plain);
  const page = window.open(plain, '_blank');
  if (page) page.opener = null;
  return page !== null;
}

/** A browser opens another page only within a few seconds of a tap. */
export const mayOpenNow = (): boolean => navigator.userActivation?.isActive ?? true;

/** A browser doesn't tell, so the customer may try. */
export async function canOpenAddress(_address: string): Promise<boolean> {
  return true;
}

/** A browser doesn't say whether a program took the address, but the page loses focus when one did. */
function handOver(address: string): Promise<boolean> {
  return new Promise((resolve) => {
    const end = (taken: boolean) => {
      clearTimeout(timer);
      window.removeEventListener('blur', onBlur);
      resolve(taken);
    };
    const onBlur = () => end(true);
    const timer = setTimeout(end, HAND_OVER_MS, false);
    window.addEventListener('blur', onBlur);
    window.location.href = address;
  });
}
