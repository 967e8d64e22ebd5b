// A browser's splash is part of the page (public/index.html). It tells neither numbers nor text messages.

/** The first screen covers it already, but it would go on moving. */
export async function hideSplash(): Promise<void> {
  document.getElementById('splash')?.remove();
}

export async function advertisingId(): Promise<string> {
  return '';
}

export async function pickedNumber(): Promise<string> {
  return '';
}

export async function nextMessage(): Promise<string> {
  return '';
}
