import { featureStore } from '@vd/domain/featureStore';
import { PromotedListingService } from './PromotedListingService';

export const promotedListingServiceOf = featureStore(
  ({ auth, appState }) => new PromotedListingService(auth, appState),
);
