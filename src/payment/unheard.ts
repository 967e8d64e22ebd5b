// A payment that was handed to a partner, until the service has said how it ended. The app may be closed in between,
// the page reloaded, the answer lost: whoever pays next is asked about this one first, and nobody pays twice.
import { storage } from '@/platform/storage';

const KEY = 'unheardPayment';

export async function rememberPayment(transactionId: string): Promise<void> {
  // On a full disk the payment itself still goes on.
  await storage.set(KEY, transactionId).catch(() => {});
}

/** A later payment stays remembered. */
export async function forgetPayment(transactionId?: string): Promise<void> {
  if ((await unheardPayment()) === transactionId) await rememberPayment('');
}

export async function unheardPayment(): Promise<string | null> {
  return (await storage.get(KEY).catch(() => null)) || null;
}
