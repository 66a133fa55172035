import { pathOf } from '@core/http';
import { injects } from '@core/injection';
import { WrapperListingsApi } from '@core/services/listings-wrapper';
import type { ListingEditPermissionsKey } from './ListingEditPermissionsKey';

export type ListingEditPermissions = Partial<Record<ListingEditPermissionsKey, boolean>>;

export class PermissionsApi {
  constructor(private readonly api: WrapperListingsApi) {}

  /** What the agent may still change on a listing. */
  getListingPermissions(listingId: number | string) {
    return this.api
      .get(pathOf`v1/permissions/listings/${listingId}`)
      .json<{ permissions?: { edit?: ListingEditPermissions } }>();
  }
}
injects(PermissionsApi, [WrapperListingsApi], 'Singleton');
