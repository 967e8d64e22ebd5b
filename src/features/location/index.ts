// What others use of this feature.
export { CompleteAddress } from './CompleteAddress';
export { SocietyCorrection } from './SocietyCorrection';
export { usePlaceFromMap } from './usePlaceFromMap';
