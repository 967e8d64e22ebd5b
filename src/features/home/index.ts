// What others use of this feature.

export { prepareHome } from './createHome';
export { FORCE_UPDATE } from './homeState';
