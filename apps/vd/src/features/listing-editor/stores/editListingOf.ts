import { featureStore } from '@vd/domain/featureStore';
import { referenceDataUpdaterOf } from '@vd/domain/reference-data/referenceDataUpdaterOf';
import { reaction } from 'mobx';
import { EditListingContainer } from './EditListingContainer';

export const editListingOf = featureStore((app) => {
  const editor = new EditListingContainer(app.auth, app.appState, app.features);
  const { listingReferenceDataFetcher, geoReferenceDataFetcher } = referenceDataUpdaterOf(app);
  // Fields may be there before their options are.
  reaction(
    () => [listingReferenceDataFetcher.referenceData, geoReferenceDataFetcher.referenceData],
    editor.renewOptions,
  );
  return editor;
});
