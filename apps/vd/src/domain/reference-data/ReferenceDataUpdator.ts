import type { AppState } from '@vd/domain/AppState';
import { makeAutoObservable } from 'mobx';
import { geoHierarchy, listingReferences, ReferenceDataFetcher } from './ReferenceDataFetcher';

/** Brings the options of the listing editor up to date. */
export class ReferenceDataUpdator {
  status = { updating: false, updated: false };
  readonly listingReferenceDataFetcher: ReferenceDataFetcher;
  readonly geoReferenceDataFetcher: ReferenceDataFetcher;

  constructor(appStateStore: AppState) {
    this.listingReferenceDataFetcher = new ReferenceDataFetcher(appStateStore, listingReferences);
    this.geoReferenceDataFetcher = new ReferenceDataFetcher(appStateStore, geoHierarchy);
    makeAutoObservable(this, {}, { autoBind: true });
  }

  /** There are options to choose from, be they new or old. */
  get isReferenceDataPresent() {
    return Boolean(
      this.listingReferenceDataFetcher.referenceData && this.geoReferenceDataFetcher.referenceData,
    );
  }

  /** Calls `onFailure` once for each of the two requests that fails. */
  async updateReferenceDataIfNeeded(handlers: { onFailure?: () => void } = {}) {
    this.status = { updating: true, updated: false };
    const fetchers = [this.listingReferenceDataFetcher, this.geoReferenceDataFetcher];
    await Promise.all(fetchers.map((fetcher) => fetcher.requestReferenceData(handlers)));
    this.offLoading();
  }

  offLoading() {
    this.status = { updating: false, updated: true };
  }

  /** The options are those of the market, not of an agent. */
  clear() {}
}
