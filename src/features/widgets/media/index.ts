// What the pages of product videos draw like the widgets. Not offered by `@/features/widgets` itself, which the first
// screen loads.
export { openFilm } from './openFilm';
export { afterEnd, afterRest, FIRST_TURN } from './turns';
export { VideoTile } from './VideoTile';
