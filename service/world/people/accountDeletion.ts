import type { AccountDeletion } from '../../../src/core/records/session.ts';

/** The three steps by which a customer leaves. */
export const accountDeletion: AccountDeletion = {
  screen1: {
    img1: 'leaving_why.svg',
    headTxt: 'Why do you want to leave?',
    headDisc: 'Your answer helps us do better.',
    data: [
      'The prices are too high',
      'The quality was not good enough',
      'My orders came late',
      "I don't need fresh food at home now",
      'I get too many messages',
      'Another reason',
    ],
  },
  screen2: {
    img2: 'leaving_loss.svg',
    headTxt: 'You will lose all of this',
    data: [
      'The money in your wallet, and your reward money',
      'Your membership and your subscriptions',
      'Your order history and your bills',
    ],
    tnc: 'I understand that I will lose all of this.',
  },
  screen3: {
    img3: 'leaving_bye.svg',
    headTxt: 'Goodbye, and thank you',
    details:
      'Your account will be deleted in 7 days. If you change your mind, log in before then and write to our Help Center.',
  },
};
