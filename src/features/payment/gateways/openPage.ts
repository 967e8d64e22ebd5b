import type { CheckoutPage, PaymentVisit } from '../visit/PaymentVisit';

interface PageToOpen<End> {
  title: string;
  address: string;
  /** What an address tells of the end, if anything. */
  endAt: (address: string) => End | undefined;
  left: End;
  broken: End;
}

/** Resolves once, when the page has come to an end or the customer gives up; the page is gone by then. */
export function openPage<End>({ state }: PaymentVisit, wanted: PageToOpen<End>): Promise<End> {
  return new Promise((resolve) => {
    const end = (how: End) => {
      if (state.now.page !== page) return;
      state.set({ page: null });
      resolve(how);
    };
    const page: CheckoutPage = {
      title: wanted.title,
      address: wanted.address,
      onAddress(address) {
        const how = wanted.endAt(address);
        if (how !== undefined) end(how);
      },
      onError: () => end(wanted.broken),
      onLeave: () => end(wanted.left),
    };
    state.set({ page });
  });
}
