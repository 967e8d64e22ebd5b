// What others use of this feature.
export { CompleteAddress } from './CompleteAddress';
export { usePlaceFromMap } from './usePlaceFromMap';
