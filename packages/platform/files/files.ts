import { File, Paths } from 'expo-file-system';
import { downloadAsync } from 'expo-file-system/legacy';
import { DownloadFailure } from './DownloadFailure';
import { fileName } from './fileName';

/** "document" stays until it is deleted; the phone may empty "cache" when it needs the room. */
export type Folder = 'document' | 'cache';

const fileAt = (folder: Folder, name: string) =>
  // As one encoded segment, a "%" or "#" in a name stays part of it.
  new File(`${Paths[folder].uri.replace(/\/$/, '')}/${encodeURIComponent(fileName(name))}`);

/** The app's own files. Each is known by its address, which other facilities take too. */
export const files = {
  /** Puts a text into a file of this name, in place of an earlier one, and resolves with its address. */
  async writeText(name: string, text: string, folder: Folder = 'document') {
    const file = fileAt(folder, name);
    file.write(text);
    return file.uri;
  },

  async writeBase64(name: string, data: string, folder: Folder = 'document') {
    const file = fileAt(folder, name);
    file.write(data, { encoding: 'base64' });
    return file.uri;
  },

  /** Fails with a `DownloadFailure` when the service answers with anything but the file. */
  async download(
    address: string,
    name: string,
    { headers, folder = 'document' }: { headers?: Record<string, string>; folder?: Folder } = {},
  ) {
    const file = fileAt(folder, name);
    const { status } = await downloadAsync(address, file.uri, { headers });
    if (status === 200) return file.uri;
    if (file.exists) file.delete();
    throw new DownloadFailure(status);
  },

  readBase64: (address: string) => new File(address).base64(),

  /** Bytes; nothing when there is no such file. */
  async size(address: string) {
    const { exists, size } = new File(address).info();
    return exists ? size : undefined;
  },

  /** Another app's file, as a file of our own that stays readable. */
  async copy(address: string, name: string, folder: Folder = 'cache') {
    const file = fileAt(folder, name);
    await new File(address).copy(file, { overwrite: true });
    return file.uri;
  },

  /** No failure when the file is already gone. */
  async delete(address: string) {
    const file = new File(address);
    if (file.exists) file.delete();
  },
};
