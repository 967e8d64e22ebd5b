// Text files of the app's own, by name. Anything may fail: a disk can be full.
import { File, Paths } from 'expo-file-system';

const fileOf = (name: string) => new File(Paths.document, name);

export const files = {
  /** In bytes; null when there is no such file. */
  async size(name: string): Promise<number | null> {
    const file = fileOf(name);
    return file.exists ? file.size : null;
  },

  async read(name: string): Promise<string> {
    return fileOf(name).text();
  },

  /** Makes the file when it isn't there. */
  async append(name: string, text: string): Promise<void> {
    fileOf(name).write(text, { append: true });
  },

  async copy(from: string, to: string): Promise<void> {
    await fileOf(from).copy(fileOf(to), { overwrite: true });
  },

  async remove(name: string): Promise<void> {
    const file = fileOf(name);
    if (file.exists) file.delete();
  },

  /** The file as a part of a form. */
  async part(name: string, type: string): Promise<Blob> {
    // A form takes whatever has these three, but is declared for Blobs.
    return { name, type, bytes: () => fileOf(name).bytes() } as unknown as Blob;
  },
};
