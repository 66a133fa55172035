import { ReferenceData } from '@vd/features/listing-editor/reference-data/ReferenceData';
import { referenceDataUpdaterOf } from '@vd/features/listing-editor/reference-data/referenceDataUpdaterOf';
import type { AppStore } from '@vd/state/AppStore';
import type { ReferenceDataSource } from './ReferenceDataSource';

/** What the listing editor keeps on the phone. An agent who has never opened it has nothing yet. */
export function referenceDataOf(app: AppStore): ReferenceDataSource {
  const kept = new ReferenceData(app.appState);
  const orFetch = <Data>(read: () => Promise<Data>) =>
    read().catch(async () => {
      await referenceDataUpdaterOf(app).updateReferenceDataIfNeeded();
      return read();
    });
  return {
    getListingReferenceData: () => orFetch(() => kept.getListingReferenceData()),
    getRegions: () => orFetch(() => kept.getRegions()),
    getDistricts: (...places) => orFetch(() => kept.getDistricts(...places)),
    getEstates: () => orFetch(() => kept.getEstates()),
  };
}
