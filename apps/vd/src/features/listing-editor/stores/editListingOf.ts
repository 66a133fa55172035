import { featureStore } from '@vd/state/featureStore';
import { reaction } from 'mobx';
import { referenceDataUpdaterOf } from '../reference-data/referenceDataUpdaterOf';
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
