import type { ProductItem } from '@/core/records/product';

/** When a product comes that misses the next delivery. */
export const laterDayOf = ({ t2_delivery_date }: ProductItem) => t2_delivery_date || 'Day after tomorrow';
