// The meal card is paid on a page of its own, whose last address tells how it went.
import { showDialog } from '@/components/overlays';
import { goBack } from '@/core/navigation';
import { selectCommonConstant, selectRemoteConstants } from '@/store';
import { type Gateway, oopsOf, report, tell } from './Gateway';
import { openPage } from './openPage';

/**
 * The service's data is the address of the page itself, so no id is known until the page ends, and
 * idOf has only an empty text to give.
 */
export const sodexo: Gateway<string> = {
  idOf: () => '',

  async pay(address, { visit }) {
    const texts = selectCommonConstant(visit.store.getState());
    report('Sodexo transaction initiate');
    const end = await openPage<SodexoEnd>(visit, {
      title: texts.webviewPayment || 'Go Back',
      address,
      endAt: sodexoEndAt,
      left: 'left',
      broken: 'broken',
    });
    report('Sodexo transaction close');
    // The customer closed the page, so there is nothing to tell or ask.
    if (end === 'left') return null;
    if (end === 'cancelled') {
      const message = texts.paymentCancelByUser || 'Payment procesing cancelled by user';
      return tell(texts.oopsText || 'Oops', message);
    }
    if (end === 'unnamed') return oopsOf(visit);
    if (end === 'broken') {
      // A page that failed to load is told of here, in a dialog whose button goes back, so null is
      // returned and no second message follows.
      const { head, body, button_txt } = selectRemoteConstants(visit.store.getState()).payment_fail ?? {};
      const buttons = [{ text: button_txt || 'Ok', onPress: goBack }];
      showDialog({ title: head || 'OOPS!', message: body || 'Try Again', buttons, mustAnswer: true });
      return null;
    }
    // An address that stops at ?q= gives an empty id, and so no question.
    return end.id ? { ask: end.id, refreshesWallet: true, staysLocked: true } : null;
  },
};

type SodexoEnd = { id: string } | 'cancelled' | 'unnamed' | 'left' | 'broken';

/**
 * Cancel is tested first, since such an address may hold the word success too. Success and failure
 * are treated alike: '/success?q=T1' and '/failure?q=T1' both give the id T1, cut 3 characters
 * after the start of '?q='. Without '?q=' the end is 'unnamed'.
 */
export function sodexoEndAt(address: string): SodexoEnd | undefined {
  if (address.includes('cancel')) return 'cancelled';
  if (!address.includes('success') && !address.includes('failure')) return undefined;
  const start = address.indexOf('?q=');
  return start < 0 ? 'unnamed' : { id: address.slice(start + 3) };
}
