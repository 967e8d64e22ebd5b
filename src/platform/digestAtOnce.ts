import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';

/** As lower-case hexadecimal digits, the form in which requests are signed. */
export function sha256AtOnce(text: string): string {
  return bytesToHex(sha256(utf8ToBytes(text)));
}
