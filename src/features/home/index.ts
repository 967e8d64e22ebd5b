// What others use of this feature.

export { FORCE_UPDATE, prepareHome } from './HomeVisit';
