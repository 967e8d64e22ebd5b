// What others use of this feature.
export { CompleteAddress } from './address/CompleteAddress';
export { SocietyCorrection } from './correction/SocietyCorrection';
export { usePlaceFromMap } from './map/usePlaceFromMap';
