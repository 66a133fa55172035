import { Config } from '@core/env';
import { pathOf } from '@core/http';
import { vdKb9BaseUrl } from '@vd/base/endpoints/urls';
import { NetworkService } from '@vd/base/network/NetworkService';
import { perform } from '@vd/domain/requests/perform';
import { getHeader } from '@vd/domain/session/clientHeaders';

export interface MediaUpdate {
  id: number;
  caption: string;
  sortOrder?: number;
  statusCode?: string;
}

/** Saves what the agent changes of an uploaded photo. */
export const UpdateMediaNetworkModule = {
  async sendUpdate(
    { id, sortOrder, caption, statusCode }: MediaUpdate,
    locale: string,
    onSuccess: () => void,
    onFailure: () => void,
  ) {
    await perform({
      task: 'updating media',
      send: async () => {
        const reply = await NetworkService.put<{ media?: unknown }>(
          `${pathOf`/media/${id}`}?region=${Config.COUNTRY}`,
          { data: { sortOrder, caption, statusCode } },
          { headers: getHeader(locale) },
          vdKb9BaseUrl(locale),
          'v0',
        );
        // The service accepts a request that it refuses, and says so in its reply alone.
        if (!reply.media) throw new Error('The service has not saved it.');
      },
      show: onSuccess,
      fail: onFailure,
    });
  },
};
