import { Config } from '@core/env';
import { pathOf } from '@core/http';
import { vdKb9BaseUrl } from '@vd/base/endpoints/urls';
import { NetworkService } from '@vd/base/network/NetworkService';
import { perform } from '@vd/domain/requests/perform';
import { getHeader } from '@vd/domain/session/clientHeaders';

interface Appeal {
  mediaId: number;
  comment: string;
}

/** Asks the moderators to look at a photo again. */
export class RequestMediaReviewNetworkModule {
  async sendAppeal(
    { mediaId, comment }: Appeal,
    locale: string,
    onSuccess: () => void,
    onFailure: (message?: string) => void,
  ) {
    await perform({
      task: 'sending appeal',
      send: () =>
        NetworkService.post<{ status: number; result?: string }>(
          `${pathOf`/media/moderation/status/${mediaId}/appeal`}?region=${Config.COUNTRY}`,
          { data: { comment } },
          {
            headers: { ...getHeader(locale), 'Content-Type': 'application/json' },
            validateStatuses: new Set([400]),
          },
          vdKb9BaseUrl(locale),
          'v1',
        ),
      show: ({ status, result }) => {
        if (status === 0) onSuccess();
        else onFailure(result?.replace(/id \d* /, ''));
      },
      fail: () => onFailure(),
    });
  }
}
