import { Image } from 'expo-image';

/** Forgets the pictures that were fetched, so that changed ones are seen. */
export async function clearPictures(): Promise<void> {
  await Promise.all([Image.clearDiskCache(), Image.clearMemoryCache()]).catch(() => {});
}
