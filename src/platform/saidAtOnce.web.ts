import type { saidAtOnce as phone } from './saidAtOnce';

/** A live region beside it would have some screen readers say it twice. */
export const saidAtOnce: typeof phone = { role: 'alert' };
