import type { ImageRequireSource } from 'react-native';

/** Makes pictures that ship with the app ready before a screen shows them. */
export async function preloadImages(pictures: ImageRequireSource[]): Promise<void> {
  // The bundler gives a record for each.
  const fetched = (pictures as unknown as { uri: string }[]).map(
    ({ uri }) =>
      new Promise((done) => {
        const picture = new Image();
        picture.onload = picture.onerror = done;
        picture.src = uri;
      }),
  );
  await Promise.all(fetched);
}

/** A browser looks after its own. */
export async function clearPictures(): Promise<void> {}
