// What an order costs beside its products, in rupees.

/** Products and packaging together must reach this, unless the order comes with an earlier one. */
export const MINIMUM_ORDER = 99;

/** The packagings on offer; the first is taken unless the customer chooses. */
export const PACKAGING = [6, 12] as const;

export const DELIVERY_CHARGE = 15;
/** From this value of products on delivery is free. */
export const FREE_DELIVERY_FROM = 149;

/** Free produce for each day of a membership. */
export const DAILY_GRAMS = 1000;
