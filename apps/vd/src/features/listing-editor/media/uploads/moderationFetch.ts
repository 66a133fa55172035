import { Config } from '@core/env';
import { vdKb9BaseUrl } from '@vd/base/endpoints/urls';
import { NetworkService } from '@vd/base/network/NetworkService';
import type { AppState } from '@vd/domain/AppState';
import { perform } from '@vd/domain/requests/perform';

export interface ModerationResult {
  mediaId: number;
  /** Nothing before somebody has looked at it. */
  moderatedAt: string | null;
  reasons: { reasonId: number }[];
}

const PAUSE = 1000;

/**
 * Asks what the moderation says of uploaded photos: once for all that arrive together. `flush`
 * doesn't wait for more of them, and resolves with what is known then.
 */
export function moderationFetch(store: {
  appStateStore: AppState;
  moderationStatus: ModerationResult[];
}) {
  const pending = new Set<number>();
  let timer: ReturnType<typeof setTimeout> | undefined;
  let running: Promise<unknown> = Promise.resolve();

  const send = () => {
    clearTimeout(timer);
    if (pending.size === 0) return;
    const mediaIds = [...pending];
    pending.clear();
    running = perform({
      task: 'fetching moderation status',
      send: () =>
        NetworkService.get<ModerationResult[]>(
          '/media/moderation/status',
          { data: { region: Config.COUNTRY, mediaIds: mediaIds.join(',') } },
          { keepsNulls: true },
          vdKb9BaseUrl(store.appStateStore.locale),
        ),
      show: (found) => {
        const others = store.moderationStatus.filter(({ mediaId }) => !mediaIds.includes(mediaId));
        store.moderationStatus = [...others, ...found];
      },
    });
  };

  const fetch = (mediaId: number) => {
    pending.add(mediaId);
    clearTimeout(timer);
    timer = setTimeout(send, PAUSE);
  };
  return Object.assign(fetch, {
    async flush() {
      send();
      await running;
      return store.moderationStatus;
    },
    cancel() {
      clearTimeout(timer);
      pending.clear();
    },
  });
}
