import { rupees } from './money/rupees.ts';

/** "₹1,249" */
export const money = (amount: number): string => `₹${rupees(amount).toLocaleString('en-IN')}`;

/** "1 item", "3 items" */
export const counted = (count: number, word: string): string => `${count} ${word}${count === 1 ? '' : 's'}`;
