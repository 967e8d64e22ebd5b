// Videos in the phone's own cache folder, which it may empty when space runs low.
import { Directory, File, Paths } from 'expo-file-system';
import { sha256AtOnce } from './digestAtOnce';

const folder = new Directory(Paths.cache, 'videos');

/** A name is part of an address from outside, and mustn't choose the place. */
const fileOf = (name: string) => new File(folder, `${sha256AtOnce(name)}.mp4`);

export const videoFiles = {
  address(name: string): string {
    return fileOf(name).uri;
  },

  /** In bytes; 0 when there is no such file. */
  size(name: string): number {
    // `null` then, whatever its type says.
    return fileOf(name).size ?? 0;
  },

  /** Fails when the address is refused or the connection breaks, and may leave a part of the file. */
  async download(address: string, name: string): Promise<void> {
    folder.create({ intermediates: true, idempotent: true });
    await File.downloadFileAsync(address, fileOf(name), { idempotent: true });
  },

  rename(name: string, to: string): void {
    fileOf(name).moveSync(fileOf(to), { overwrite: true });
  },

  remove(name: string): void {
    const file = fileOf(name);
    if (file.exists) file.delete();
  },
};
