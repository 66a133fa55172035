import { Config } from '@core/env';
import { deviceStorage } from '@platform/storage';
import { vdKb9BaseUrl } from '@vd/base/endpoints/urls';
import { logFailure } from '@vd/base/logging/logFailure';
import type { WholeReply } from '@vd/base/network/NetworkService';
import { NetworkService } from '@vd/base/network/NetworkService';
import type { AppState } from '@vd/domain/AppState';
import { getHeader } from '@vd/domain/session/clientHeaders';
import { makeAutoObservable } from 'mobx';
import {
  ASYNC_STORAGE_GEOHIERARCHY_REFERENCEDATA_KEY,
  ASYNC_STORAGE_LISTING_REFERENCEDATA_KEY,
} from './storageKeys';

interface Source {
  path: string;
  /** The parameter that names the language. */
  language: string;
  storageKey: string;
  /** Where the version of what is stored stands. */
  tagKey: string;
  task: string;
}

const NOT_MODIFIED = 304;

/** Keeps one document of the listing service on the phone, and fetches it only when it has changed. */
export class ReferenceDataFetcher {
  loading = false;
  /** The last request has ended, however it did. */
  loaded = false;
  /** The document as it is stored; empty until there is one. */
  referenceData = '';
  /** Resolves once the document of an earlier launch is back. */
  readonly ready: Promise<void>;

  constructor(
    private readonly appStateStore: AppState,
    private readonly source: Source,
  ) {
    makeAutoObservable(this, { ready: false }, { autoBind: true });
    this.ready = this.restore();
  }

  private async restore() {
    const kept = await deviceStorage.getItem(this.source.storageKey);
    this.keep(kept ?? '');
  }

  private keep(referenceData: string) {
    this.referenceData = referenceData;
  }

  /** Tells whether the phone has the newest document now. */
  async requestReferenceData({ onFailure }: { onFailure?: () => void } = {}) {
    const { storageKey, tagKey, task } = this.source;
    this.mark({ loading: true });
    try {
      await this.ready;
      // A version is worth nothing without its document.
      const tag = (this.referenceData && (await deviceStorage.getItem(tagKey))) || '';
      const { status, data, header } = await this.ask(tag);
      if (status === NOT_MODIFIED) return;
      if (Object.keys(Object(data)).length === 0) throw new Error('The reference data is empty.');
      const document = JSON.stringify(data);
      await deviceStorage.setItem(storageKey, document);
      await deviceStorage.setItem(tagKey, header.etag ?? '');
      this.keep(document);
    } catch (failure) {
      logFailure(task, failure);
      onFailure?.();
    } finally {
      this.mark({ loading: false });
    }
  }

  private mark({ loading }: { loading: boolean }) {
    this.loading = loading;
    this.loaded = !loading;
  }

  private ask(tag: string) {
    const { locale } = this.appStateStore;
    return NetworkService.get<WholeReply<unknown>>(
      this.source.path,
      { data: { region: Config.COUNTRY, [this.source.language]: locale } },
      {
        headers: { ...getHeader(locale), 'If-None-Match': tag },
        includeHttpResponse: true,
        validateStatuses: new Set([NOT_MODIFIED]),
      },
      vdKb9BaseUrl(locale),
    );
  }
}

export const listingReferences: Source = {
  path: '/reference/listing',
  language: 'locale',
  storageKey: ASYNC_STORAGE_LISTING_REFERENCEDATA_KEY,
  tagKey: 'listing_reference_etag_v2',
  task: 'requesting listing reference data',
};

export const geoHierarchy: Source = {
  path: '/reference/geo/hierarchy',
  language: 'language',
  storageKey: ASYNC_STORAGE_GEOHIERARCHY_REFERENCEDATA_KEY,
  tagKey: 'geo_hierarchy_reference_etag_v2',
  task: 'requesting reference data',
};
