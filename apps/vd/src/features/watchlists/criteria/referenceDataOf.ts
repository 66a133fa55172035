import { featureStore } from '@vd/domain/featureStore';
import { ReferenceData } from '@vd/domain/reference-data/ReferenceData';
import { referenceDataUpdaterOf } from '@vd/domain/reference-data/referenceDataUpdaterOf';
import type { ReferenceDataSource } from './ReferenceDataSource';

/**
 * What the listing editor keeps on the phone. Each launch brings it up to date once: there may be
 * nothing yet, or the agent has changed the language since.
 */
export const referenceDataOf = featureStore((app): ReferenceDataSource & { clear(): void } => {
  const kept = new ReferenceData(app.appState);
  let update: Promise<void> | undefined;

  const updated = async () => {
    update ??= referenceDataUpdaterOf(app).updateReferenceDataIfNeeded({
      onFailure: () => {
        update = undefined;
      },
    });
    await update;
    return kept;
  };
  return {
    getListingReferenceData: async () => (await updated()).getListingReferenceData(),
    getRegions: async () => (await updated()).getRegions(),
    getDistricts: async (...places) => (await updated()).getDistricts(...places),
    getEstates: async () => (await updated()).getEstates(),
    clear() {},
  };
});
