import { Config } from '@core/env';
import { type MediaClass, MediaStatusCodes, type MediaType } from '@vd/base/constants/mediaCodes';
import { bffUrl, vdKb9BaseUrl } from '@vd/base/endpoints/urls';
import { BackgroundUploadService } from '@vd/base/network/BackgroundUploadService';
import { NetworkService } from '@vd/base/network/NetworkService';
import { Platform } from '@vd/base/theme/Platform';
import type { AppState } from '@vd/domain/AppState';
import type { ListingDocument, ListingMediaItem } from '../document/ListingDocument';
import { Additions } from './uploads/addOnce';

interface Addition {
  mediaClass: MediaClass;
  mediaType: MediaType;
  listing: ListingDocument;
  agentId: number;
}

type Upload = Parameters<typeof BackgroundUploadService.post>;

/** Where the media of listings and projects are kept. */
export class MediaService {
  private readonly additions = new Map<ListingDocument['id'], Additions>();

  constructor(private readonly appState: AppState) {}

  private formOf({ mediaClass, mediaType, listing, agentId }: Addition) {
    return {
      locale: this.appState.locale,
      region: Config.COUNTRY,
      mediaClass,
      mediaType,
      ownerId: String(listing.id),
      sortOrder: '1',
      source: `Deskora-${Platform.platform}`,
      statusCode: MediaStatusCodes.Act,
      userId: String(agentId),
    };
  }

  additionsTo({ id }: ListingDocument) {
    const additions = this.additions.get(id) ?? new Additions();
    this.additions.set(id, additions);
    return additions;
  }

  upload(mediaFile: Upload[1]['data']['mediaFile'], addition: Addition, config: Upload[2]) {
    const data = { ...this.formOf(addition), mediaFile };
    return BackgroundUploadService.post<{ media: number }>('/media', { data }, config, bffUrl());
  }

  embed(videoEmbedHtml: string, addition: Addition) {
    return NetworkService.post<{ media?: number }>(
      '/media',
      { data: { ...this.formOf(addition), videoEmbedHtml } },
      { headers: { 'Content-Type': 'multipart/form-data' } },
      vdKb9BaseUrl(this.appState.locale),
      'v0',
    );
  }

  delete(mediaId: number) {
    const data = { region: Config.COUNTRY, mediaId: String(mediaId) };
    return NetworkService.del('/media', { data }, {}, bffUrl(this.appState.locale));
  }

  ofProject(ownerId: number | undefined, mediaClass: MediaClass) {
    const data = { ownerId, mediaClass, region: Config.COUNTRY };
    return NetworkService.get<(ListingMediaItem & { id: number })[]>(
      '/media',
      { data },
      {},
      bffUrl(this.appState.locale),
    );
  }
}
