// Payments that were handed to a partner, until the money has come. The app may be closed in between, the page reloaded,
// the answer lost, or the bank take its time: whoever pays next is asked about these first, and nobody pays twice.
import { storage } from '@/platform/storage';

const KEY = 'unheardPayment';
/** No answer tells a payment that has failed from one that is still open, so the oldest has to go at some time. */
const MOST = 3;

export async function rememberPayment(transactionId: string): Promise<void> {
  // The meal card's payment gets its name only at its end.
  if (!transactionId) return;
  const others = await othersThan(transactionId);
  await keep([...others, transactionId].slice(-MOST));
}

export async function forgetPayment(transactionId?: string): Promise<void> {
  await keep(await othersThan(transactionId));
}

export async function unheardPayments(): Promise<string[]> {
  const kept = await storage.get(KEY).catch(() => null);
  return kept ? kept.split(' ') : [];
}

const othersThan = async (transactionId?: string) =>
  (await unheardPayments()).filter((one) => one !== transactionId);

/** On a full disk the payment itself still goes on. */
const keep = (payments: string[]) => storage.set(KEY, payments.join(' ')).catch(() => {});
