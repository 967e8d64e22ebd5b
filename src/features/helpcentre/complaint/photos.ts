// The photos of a complaint. Each has its place from the moment it was taken, while it's still on its way to the service.
import { showError } from '@/components/overlays/showError';
import { type UploadFile, UploadFileToUrl } from '@/core/api/helpCentre';
import { TICKET_IMAGE_URL } from '@/core/config/LaterUrls';
import { type Store, selectAccessToken } from '@/store';

export interface Photo {
  /** What is drawn, and what tells it from the others. */
  uri: string;
  /** On the content host; none while it is on its way. */
  address?: string;
  /** Its name on the phone; photos that came with the ticket have none. */
  path?: string;
}

/** The list that a photo belongs to. When its answer comes, the customer may have chosen something else. */
interface PhotoList {
  get: () => Photo[];
  set: (photos: Photo[]) => void;
}

export const photosOfTicket = (addresses: string[] = []): Photo[] =>
  addresses.map((address) => ({ uri: address, address }));

export const addressesOf = (photos: Photo[]): string[] => photos.flatMap(({ address }) => address ?? []);

export const isOnItsWay = (photos: Photo[]): boolean => photos.some(({ address }) => !address);

export async function addPhoto(store: Store, file: UploadFile, list: PhotoList): Promise<void> {
  const photo: Photo = { uri: `data:${file.type};base64,${file.data}`, path: file.fileName };
  list.set([...list.get(), photo]);
  const token = selectAccessToken(store.getState());
  const { image_id } = await UploadFileToUrl(file, 'cons/ticket/upload/v2/', token);
  const photos = list.get();
  if (!photos.includes(photo)) return;
  if (image_id) {
    const address = TICKET_IMAGE_URL + image_id;
    list.set(photos.map((one) => (one === photo ? { ...photo, address } : one)));
  } else {
    list.set(photos.filter((one) => one !== photo));
    showError(store);
  }
}

export function removePhoto({ get, set }: PhotoList, uri: string | undefined): void {
  const left = get().filter((photo) => photo.uri !== uri);
  if (left.length < get().length) set(left);
}

/** The phone's own copies go with their photos. Whoever has taken one has the camera's code. */
export function dropFiles(before: Photo[] = [], after: Photo[] = []): void {
  const kept = new Set(after.map(({ path }) => path));
  for (const { path } of before) {
    if (path && !kept.has(path))
      void import('@/platform/camera').then(({ deletePhoto }) => deletePhoto(path));
  }
}
