import { Config } from '@core/env';
import { autoRepostUrl } from '@vd/base/endpoints/urls';
import { NetworkService } from '@vd/base/network/NetworkService';
import type { SelectedSchedules } from '../ad-products/convertSelectedSchedulesToSchedules';
import { convertSelectedSchedulesToSchedules } from '../ad-products/convertSelectedSchedulesToSchedules';
import { json, ListingActions } from './ListingActions';

type Callback = () => void;
/** Gets the key of the text that says what has happened, unless the service has refused. */
type OnError = (reason?: string) => void;

interface AutoRepost {
  listingId: number;
  startDate: string;
  endDate: string;
  origin: string;
  /** The days between two reposts; otherwise `schedules` names the days and times. */
  recurring?: number | null;
  schedules?: SelectedSchedules;
}

/**
 * Lets listings be reposted by themselves. The callers go on with the listing afterwards: they end
 * the loader.
 */
export abstract class ListingAutoReposts extends ListingActions {
  async createAutoRepost(repost: AutoRepost, onSuccess?: Callback, onError?: OnError) {
    await this.changeAutoRepost('create', repost, this.planOf(repost), onSuccess, onError);
  }

  async editAutoRepost(
    repost: AutoRepost & { autoRepostId: number },
    onSuccess?: Callback,
    onError?: OnError,
  ) {
    const body = { id: repost.autoRepostId, ...this.planOf(repost) };
    await this.changeAutoRepost('edit', repost, body, onSuccess, onError);
  }

  async stopAutoRepost(
    repost: Pick<AutoRepost, 'listingId' | 'origin'>,
    onSuccess?: Callback,
    onError?: OnError,
  ) {
    await this.changeAutoRepost('stop', repost, { region: Config.COUNTRY }, onSuccess, onError);
  }

  private planOf({ startDate, endDate, recurring, schedules = {} }: AutoRepost) {
    const isRecurring = recurring !== null && recurring !== undefined;
    return {
      startDate,
      endDate,
      ...(isRecurring
        ? { recurring }
        : { schedules: convertSelectedSchedulesToSchedules(schedules) }),
    };
  }

  private async changeAutoRepost(
    change: 'create' | 'edit' | 'stop',
    { listingId, origin }: Pick<AutoRepost, 'listingId' | 'origin'>,
    body: object,
    onSuccess?: Callback,
    onError?: OnError,
  ) {
    const { agentId } = this.authStore;
    let isAccepted = true;
    const send = async () => {
      const { status } = await NetworkService.post<{ status?: number }>(
        `/${Config.COUNTRY}/autoRepost/${change}`,
        { data: { listingIds: [listingId], agentId, origin, ...body } },
        { headers: { ...json.headers, 'x-logger-edited-by': `${agentId}` } },
        autoRepostUrl(),
      );
      isAccepted = status === 0;
    };
    const hasPlan = async () => !!(await this.askListing(listingId)).autoRepostSchedule;
    const wasDone = {
      create: hasPlan,
      edit: () => send().then(() => true), // to the same plan, however often
      stop: async () => !(await hasPlan()),
    };
    await this.act({
      name: change,
      listingIds: [listingId],
      loader: true,
      keepsLoader: true,
      send,
      wasDone: wasDone[change],
      onSuccess: () => (isAccepted ? onSuccess : onError)?.(),
      onError: (_, reason) => onError?.(reason),
    });
  }
}
