import { Config } from '@core/env';
import { pathOf } from '@core/http';
import { ListingStatusCodes } from '@vd/base/constants/listingCodes';
import { bffUrl, vdKb9BaseUrl } from '@vd/base/endpoints/urls';
import { logFailure } from '@vd/base/logging/logFailure';
import { NetworkService } from '@vd/base/network/NetworkService';
import type { AppState } from '@vd/domain/AppState';
import { SortOrder, SortParam } from '@vd/domain/listing/SortParam';
import type { ListingDocument } from '@vd/domain/reference-data/ListingDocument';
import { performOnce } from '@vd/domain/requests/performOnce';
import type { Auth } from '@vd/domain/session/Auth';

/** By what a listing is loaded. */
export type ListingKey = Pick<ListingDocument, 'id' | 'statusCode'>;

const region = `?region=${Config.COUNTRY}`;

/** A photo that has just arrived may still show the file of the phone, which is nothing to others. */
const withoutOwnFiles = (listing: ListingDocument): ListingDocument =>
  JSON.parse(
    JSON.stringify(listing, (name, value) =>
      name === 'V550' && !/^(https?:)?\/\//.test(value) ? undefined : value,
    ),
  );

/** By what an agent would tell two drafts apart. */
const gistOf = ({ typeCode, property, price, sizes, localizedHeadline }: ListingDocument) =>
  JSON.stringify(
    [typeCode, property?.name, price?.value, sizes?.floorArea?.[0]?.value, localizedHeadline].map(
      String,
    ),
  );

/** Where listings are kept, and the order of their media. */
export class ListingService {
  constructor(
    private readonly auth: Auth,
    private readonly appState: AppState,
  ) {}

  private get config() {
    return {
      headers: {
        'Content-Type': 'application/json',
        'x-logger-edited-by': String(this.auth.agentId),
      },
    };
  }

  async load({ id, statusCode }: ListingKey) {
    const { locale } = this.appState;
    try {
      return await NetworkService.get<ListingDocument>(
        pathOf`/listings/${id ?? ''}`,
        {
          data: {
            locale,
            region: Config.COUNTRY,
            include_suspended_photos: true,
            status_code: statusCode,
          },
        },
        { keepsNulls: true },
        vdKb9BaseUrl(locale),
      );
    } catch (failure) {
      logFailure('fetching listing info', failure);
      throw failure;
    }
  }

  /** Creates a listing that has no id yet, and updates the others. */
  async save(listing: ListingDocument): Promise<ListingKey> {
    const base = vdKb9BaseUrl(this.appState.locale);
    const data = withoutOwnFiles(listing);
    let saved: ListingKey = listing;
    if (listing.id === undefined) {
      saved = await this.create(data, base);
    } else {
      const path = pathOf`/listings/${listing.id}` + region;
      await NetworkService.put(path, { data }, this.config, base);
    }
    return { id: saved.id, statusCode: saved.statusCode ?? ListingStatusCodes.Draft };
  }

  /** When the answer gets lost, the new listing may be there: another press would make a second one. */
  private async create(data: ListingDocument, base?: string): Promise<ListingKey> {
    let found: ListingKey | undefined;
    const settlement = await performOnce({
      send: () =>
        NetworkService.post<ListingKey>(`/listings${region}`, { data }, this.config, base),
      wasDone: async () => {
        found = await this.findDraft(data);
        return !!found;
      },
    });
    if (settlement?.outcome === 'done') return settlement.reply ?? found ?? {};
    throw settlement?.failure;
  }

  /** The newest draft, if it is what was sent. */
  private async findDraft(sent: ListingDocument): Promise<ListingKey | undefined> {
    const { locale } = this.appState;
    const statusCode = ListingStatusCodes.Draft;
    const data = {
      region: Config.COUNTRY,
      locale,
      status_code: statusCode,
      sort: SortParam.CreatedDate,
      order: SortOrder.Descending,
      page: 1,
      limit: 1,
    };
    const { listings } = await NetworkService.get<{ listings?: ListingKey[] }>(
      '/listingManagement',
      { data },
      {},
      bffUrl(locale),
    );
    const [newest] = listings ?? [];
    if (!newest) return undefined;
    const key = { id: newest.id, statusCode };
    return gistOf(await this.load(key)) === gistOf(sent) ? key : undefined;
  }

  /** Puts a medium in the place of another. */
  move(mediaId: number, replacingMediaId: number) {
    const data = { mediaId, replacingMediaId };
    const base = bffUrl(this.appState.locale);
    return NetworkService.put(`/media/order${region}`, { data }, this.config, base);
  }

  makeCover(mediaId: number) {
    const path = pathOf`/media/coverPhoto/${mediaId}` + region;
    return NetworkService.post(path, { data: {} }, this.config, bffUrl(this.appState.locale));
  }
}
