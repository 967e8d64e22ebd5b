import { neededCode } from './newBuild';

/** The browser's own, where it has one: over https, and on the machine that serves the page. */
export async function sha256(text: string): Promise<string> {
  if (!crypto.subtle) return (await neededCode(import('./digestAtOnce'))).sha256AtOnce(text);
  const digest = await crypto.subtle.digest('SHA-256', new TextEncoder().encode(text));
  return Array.from(new Uint8Array(digest), (byte) => byte.toString(16).padStart(2, '0')).join('');
}
