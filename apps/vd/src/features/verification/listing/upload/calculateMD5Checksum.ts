import { md5 } from '@platform/checksums';
import { files } from '@platform/files';
import type { FileInfo } from './FileInfo';

/** As the header Content-MD5 has it: the digest itself in Base64, not its digits. */
export async function calculateMD5Checksum({ uri }: FileInfo) {
  const content = atob(await files.readBase64(uri));
  const bytes = new Uint8Array(content.length);
  for (let index = 0; index < bytes.length; index += 1) bytes[index] = content.charCodeAt(index);
  return btoa(String.fromCharCode(...(await md5(bytes))));
}
