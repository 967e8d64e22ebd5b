// A browser has no splash screen, and tells neither numbers nor text messages.

export async function hideSplash(): Promise<void> {}

export async function advertisingId(): Promise<string> {
  return '';
}

export async function pickedNumber(): Promise<string> {
  return '';
}

export async function nextMessage(): Promise<string> {
  return '';
}
