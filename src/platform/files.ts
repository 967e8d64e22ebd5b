// Text files of the app's own, by name. Anything may fail: a disk can be full.
import { File, Paths } from 'expo-file-system';

const fileOf = (name: string) => new File(Paths.document, name);

export const files = {
  async exists(name: string): Promise<boolean> {
    return fileOf(name).exists;
  },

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

  async remove(name: string): Promise<void> {
    const file = fileOf(name);
    if (file.exists) file.delete();
  },
};
