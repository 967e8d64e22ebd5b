import { rupees } from './money/rupees.ts';

/** "₹1249": as the app writes the sums that it is sent as numbers. */
export const money = (amount: number): string => `₹${rupees(amount)}`;

/** "1 item", "3 items" */
export const counted = (count: number, word: string): string => `${count} ${word}${count === 1 ? '' : 's'}`;

const list = new Intl.ListFormat('en-IN');
/** "Banana, Apple and Coriander" */
export const together = (names: string[]): string => list.format(names);
