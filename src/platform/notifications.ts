/** Only Android's own version has something to ask: see notifications.android.ts. */
export async function askToNotify(): Promise<void> {}
