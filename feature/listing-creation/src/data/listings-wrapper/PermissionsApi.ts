import { pathOf } from '@core/http';
import { injects } from '@core/injection';
import type { ListingEditPermissionsKey } from './ListingEditPermissionsKey';
import { WrapperListingsApi } from './WrapperListingsApi';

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
