/** Only Android guards the folder where others find a file. */
export function needsStoragePermission(): boolean {
  return false;
}

export async function askForStorage(): Promise<'granted' | 'asked' | 'blocked'> {
  return 'granted';
}

export function openPhoneSettings(): void {}
