import { featureStore } from '@vd/domain/featureStore';
import { ReferenceDataUpdator } from './ReferenceDataUpdator';

export const referenceDataUpdaterOf = featureStore(
  ({ appState }) => new ReferenceDataUpdator(appState),
);
