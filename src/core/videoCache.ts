// Short videos that were seen once play from the phone. The store lists them, so that the oldest can go when they take
// more room than the service allows.
import { videoFiles } from '@/platform/videoFiles';

/** A video that is kept on the phone. */
export interface VideoDetails {
  actualURL: string;
  /** The part of the address after its last "/". */
  videoFileName: string;
  localPath: string;
  isDownloaded: boolean;
  /** In units of 1024 bytes. */
  video_size: number;
  /** Milliseconds. */
  created_at: number;
}

/** What `setVdoCacheDetails` takes. */
interface VideoCacheChange {
  data: VideoDetails[];
  /** The list is replaced rather than added to. */
  isFromdel: boolean;
}

const downloads = new Map<string, Promise<VideoDetails | undefined>>();

/** The kept copy, if there is one. Two addresses that end alike share it. */
export function getCacheUrl(address: string): VideoDetails | undefined {
  const videoFileName = nameIn(address);
  const bytes = videoFiles.size(videoFileName);
  if (bytes === 0) return undefined;
  return {
    actualURL: address,
    videoFileName,
    localPath: videoFiles.address(videoFileName),
    isDownloaded: true,
    video_size: bytes / 1024,
    created_at: Date.now(),
  };
}

/** Keeps a copy for the next time; nothing when it can't be had. Who asks twice gets the same download. */
export function downloadVideoFile(address: string): Promise<VideoDetails | undefined> {
  const name = nameIn(address);
  const running = downloads.get(name) ?? download(address, name).finally(() => downloads.delete(name));
  downloads.set(name, running);
  return running;
}

/** What is under the video's own name is whole: until then it has another one. */
async function download(address: string, name: string): Promise<VideoDetails | undefined> {
  const part = `${name}.part`;
  try {
    await videoFiles.download(address, part);
    if (videoFiles.size(part) > 0) videoFiles.rename(part, name);
  } catch {
    // It plays from its address, and the next one who sees it tries again.
  }
  remove(part);
  return getCacheUrl(address);
}

/** Deletes the oldest videos until the rest takes less than `budget` (in units of 1024 bytes), or all of them. */
export function deleteVideoFile(
  videos: VideoDetails[],
  budget: number,
  deleteAll = false,
  callback: (change: VideoCacheChange) => void = () => {},
): void {
  let total = videos.reduce((sum, { video_size }) => sum + video_size, 0);
  if (!deleteAll && total <= budget) return;
  const data = [...videos].sort((one, other) => one.created_at - other.created_at);
  while (data.length > 0 && (deleteAll || total >= budget)) {
    const { videoFileName, video_size } = data.shift() as VideoDetails;
    total -= video_size;
    remove(videoFileName);
  }
  callback({ data, isFromdel: true });
}

function remove(name: string): void {
  try {
    videoFiles.remove(name);
  } catch {
    // The phone empties this folder itself when it has to.
  }
}

function nameIn(address: string): string {
  return address.slice(address.lastIndexOf('/') + 1);
}
