// What other features draw of this one.
export { FORCE_UPDATE } from './homeState';
export { AppUpdateComponent } from './popups/AppUpdateComponent';
