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
export interface VideoCacheChange {
  data: VideoDetails[];
  /** The list is replaced rather than added to. */
  isFromdel: boolean;
}

/** Forgets all videos when asked to. No video is kept on the phone yet, so there is never a file to delete. */
export async function deleteVideoFile(
  _videos: VideoDetails[],
  _budget: number,
  deleteAll = false,
  callback: (change: VideoCacheChange) => void = () => {},
): Promise<void> {
  if (deleteAll) callback({ data: [], isFromdel: true });
}
