import { files } from '@platform/files';
import { photoLibrary } from '@platform/photos';

/** Adds a video at a web address to the phone's own collection, and leaves no other copy. */
export async function downloadFileToFileSystem(address: string, name: string) {
  const file = await files.download(address, `${name}.mp4`);
  try {
    await photoLibrary.save(file);
  } finally {
    await files.delete(file);
  }
}
