import type { ImageRequireSource } from 'react-native';

/** Makes pictures that ship with the app ready before a screen shows them. */
export async function preloadImages(pictures: ImageRequireSource[]): Promise<void> {
  // The bundler gives a record for each.
  for (const picture of pictures as unknown as { uri: string }[]) new Image().src = picture.uri;
}

/** A browser looks after its own. */
export async function clearPictures(): Promise<void> {}
