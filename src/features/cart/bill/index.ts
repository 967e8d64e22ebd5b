// The bill, as the Cart and the order detail draw it.
export { BillDetails } from './BillDetails';
export { RewardComponent } from './RewardComponent';
