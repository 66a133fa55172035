import type { ListingCreationEntity } from '@core/local-database';
import type { FieldsVisibility } from '../../base/FieldsVisibility';

/** A listing as the service has it. */
export interface SavedListing {
  draft: ListingCreationEntity;
  /** What the steps showed of it then. Missing only until the listing is created. */
  visibility?: FieldsVisibility;
}
