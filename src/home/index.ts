// What others use of this feature.

export { FORCE_UPDATE } from './homeState';
export { AppUpdateComponent } from './popups/AppUpdateComponent';
export { startEarly } from './start/startHome';
