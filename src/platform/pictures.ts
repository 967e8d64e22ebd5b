import { Asset } from 'expo-asset';
import { Image } from 'expo-image';
import type { ImageRequireSource } from 'react-native';

/** Makes pictures that ship with the app ready before a screen shows them. */
export async function preloadImages(pictures: ImageRequireSource[]): Promise<void> {
  await Asset.loadAsync(pictures).catch(() => {});
}

/** Forgets the pictures that were fetched, so that changed ones are seen. */
export async function clearPictures(): Promise<void> {
  await Promise.all([Image.clearDiskCache(), Image.clearMemoryCache()]).catch(() => {});
}
