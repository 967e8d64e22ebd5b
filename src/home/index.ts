// What others use of this feature.

export { prepareHome } from './createHome';
export { FORCE_UPDATE } from './homeState';
export { AppUpdateComponent } from './popups/AppUpdateComponent';
