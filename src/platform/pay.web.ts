import type { PaymentPartners } from './pay';

/** The partners have no checkout that opens inside a page of ours. */
export const partnersOnPhone: Partial<PaymentPartners> = {};
