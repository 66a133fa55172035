import { featureStore } from '@vd/state/featureStore';
import { ReferenceDataUpdator } from './ReferenceDataUpdator';

export const referenceDataUpdaterOf = featureStore(
  ({ appState }) => new ReferenceDataUpdator(appState),
);
