// The cart's arithmetic, for every listing, the product page and the Cart. Plain records in, new ones out.
export { getPriceTxt } from './getPriceTxt';
export * from './limits';
export * from './lines';
export * from './RewardCalculator';
