import { sha256 as digest256, sha512 as digest512 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';

/** As lower-case hexadecimal digits, the form in which requests are signed. */
export function sha256(text: string): string {
  return bytesToHex(digest256(utf8ToBytes(text)));
}

export function sha512(text: string): string {
  return bytesToHex(digest512(utf8ToBytes(text)));
}
