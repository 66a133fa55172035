import { Config } from '@core/env';
import { uploadFile } from '@platform/uploads';
import { bffUrl, moderationUrl } from '@vd/base/endpoints/urls';
import { NetworkService } from '@vd/base/network/NetworkService';
import { perform } from '@vd/domain/requests/perform';
import type { FileInfo } from './FileInfo';

/** Where a file may be sent, once, and what is to be sent along. */
interface UploadTarget {
  url: string;
  fields: Record<string, string>;
}

/** Documents go straight to the media platform. */
export const platformMedia = {
  uploadPresignedUrl: ({ name, type, size }: FileInfo, ownerId: string, md5: string) =>
    NetworkService.post<UploadTarget>(
      '/documents/presigned-url',
      { data: { ownerId, name, type, size, md5 } },
      {},
      moderationUrl(),
      '',
    ),

  async uploadFileWithPresignedUrl(
    { uri, type }: FileInfo,
    { url, fields }: UploadTarget,
    onProgress: (percentage: number) => void,
  ) {
    const { status, body } = await uploadFile({
      address: url,
      uri,
      fieldName: 'file',
      mimeType: type,
      fields,
      method: 'POST',
      onProgress: (sent, total) => onProgress(total ? (sent / total) * 100 : 0),
    });
    if (status < 200 || status > 299) throw new Error(`The upload ended with status ${status}.`);
    const medium: { id: number } = JSON.parse(body);
    return medium;
  },

  /** Tells whether the file is gone. */
  remove: (mediaId: string) =>
    perform({
      task: 'deleting a document',
      send: () =>
        NetworkService.del('/media', { data: { region: Config.COUNTRY, mediaId } }, {}, bffUrl()),
    }),
};
