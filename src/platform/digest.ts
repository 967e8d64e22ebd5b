import { sha256 as digest } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';

/** As lower-case hexadecimal digits, the form in which requests are signed. */
export async function sha256(text: string): Promise<string> {
  return sha256AtOnce(text);
}

/** A browser can't do it. */
export function sha256AtOnce(text: string): string {
  return bytesToHex(digest(utf8ToBytes(text)));
}
