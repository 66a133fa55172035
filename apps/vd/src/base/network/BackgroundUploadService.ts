import { jsonOrText } from '@core/http/jsonOrText';
import { uploadFile } from '@platform/uploads';
import { bffUrl } from '@vd/base/endpoints/urls';
import { host } from '@vd/base/host';
import { addressOf } from './addressOf';
import { RequestFailure } from './failures';
import { type Conditions, request } from './request';

/** A file that the agent has picked. */
export interface PickedFile {
  id?: string;
  /** Where it lies on the phone: an address, or a bare path. */
  path: string;
  /** The MIME type. */
  type?: string;
}

interface Upload {
  data: { mediaFile: PickedFile } & Record<string, unknown>;
}

interface UploadConfig extends Conditions {
  /** Looks whether the file has arrived, before it is sent anew. */
  hasArrived?: () => Promise<boolean>;
  /** Told how far the upload is, from 0 to 100. */
  progressSubscription?: (event: { id?: string; progress: number }) => void;
}

/** Uploads that may outlive the screen which began them. */
export const BackgroundUploadService = {
  /** The address from which a picked file is read. */
  buildFilePath: async ({ path }: PickedFile) => (path.startsWith('/') ? `file://${path}` : path),

  async post<Reply = unknown>(
    path: string,
    { data: { mediaFile, ...fields } }: Upload,
    { hasArrived, progressSubscription, ...conditions }: UploadConfig = {},
    baseUrl = bffUrl(host.preferences.locale),
  ) {
    const texts = Object.entries(fields).flatMap(([name, value]) =>
      value == null ? [] : [[name, String(value)]],
    );
    return request(conditions, async (signal, renewedToken) => {
      const token = renewedToken ?? host.requests.auth.data?.accessToken;
      const { status, body } = await uploadFile({
        address: addressOf(baseUrl, 'v1', path),
        uri: await BackgroundUploadService.buildFilePath(mediaFile),
        fieldName: 'mediaFile',
        mimeType: mediaFile.type,
        fields: Object.fromEntries(texts),
        headers: token ? { Authorization: `Bearer ${token}` } : undefined,
        method: 'POST',
        signal,
        hasArrived,
        onProgress: (sent, total) =>
          progressSubscription?.({ id: mediaFile.id, progress: total ? (sent / total) * 100 : 0 }),
      });
      if (status >= 200 && status < 300) return jsonOrText(body) as Reply;
      throw new RequestFailure(`The upload ended with status ${status}.`, {
        status,
        data: jsonOrText(body),
      });
    });
  },
};
