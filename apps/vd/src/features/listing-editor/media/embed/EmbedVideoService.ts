import { logFailure } from '@vd/base/logging/logFailure';
import { NetworkService } from '@vd/base/network/NetworkService';

export const EmbedVideoService = {
  /** What a short link of TikTok leads to; nothing when the service doesn't know. */
  async expandTiktok(link: string) {
    try {
      return await NetworkService.post<{ url?: string }>(
        '/linked-media/expand-url/tiktok',
        { data: { urlOrig: link } },
        { headers: { 'Content-Type': 'application/json' } },
      );
    } catch (failure) {
      logFailure('expanding url', failure);
      return undefined;
    }
  },
};
