// Links from outside that open screens of the app.
export type { BranchLinkData } from './DeepLinkScreens';
export { onLinkOpened } from './ownLinks';
export { BranchLinking, NavLinking } from './routers';
