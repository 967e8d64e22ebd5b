// What stands at the foot of a line of an order. The service may leave any of it out.
import type { OrderComboProduct, OrderLine } from '@/core/records/order';

type Line = OrderLine | OrderComboProduct;

export const quantityOf = ({ unit, pack_qt }: Line): string => [unit, pack_qt].filter(Boolean).join(': ');

export const totalOf = ({ total = '' }: Line): string => (total === '' ? '' : `₹${total}`);
