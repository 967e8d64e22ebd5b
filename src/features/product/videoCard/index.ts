// Apart from the cards of lists, which come without films.
export { VideoProductItemComponent } from './VideoProductItemComponent';
