import { pathOf } from '@core/http';
import { injects } from '@core/injection';
import { WrapperListingsApi } from '@core/services/listings-wrapper';
import type { OfferingProduct } from './OfferingProduct';

/** Posting, ad products and places of the listings-wrapper service. */
export class DeskoraResource {
  constructor(private readonly api: WrapperListingsApi) {}

  getLocationLevels(level: string, parentId?: string) {
    const searchParams = { locale: 'en', limit: 500, t: Date.now(), parentId };
    return this.api.get(pathOf`location/levels/${level}`, { searchParams }).json();
  }

  getProjectDetails(projectId: number | string, locale = 'en') {
    const searchParams = { id: projectId, locale, t: Date.now() };
    return this.api.get('project/project', { searchParams }).json();
  }

  getOfferings(listingId: number | string) {
    const searchParams = { listingId, t: Date.now() };
    return this.offerings('v1/ads-products/offerings', searchParams);
  }

  getOfferingsV2(
    listingIds: number | string | (number | string)[],
    groupTypeCodes: string | string[],
    includeBalance = false,
  ) {
    return this.offerings('v2/ads-products/offerings', {
      listingIds: String(listingIds),
      t: Date.now(),
      groupTypeCodes: String(groupTypeCodes),
      includeBalance,
    });
  }

  publishListing(listingId: number | string, publishes: unknown) {
    return this.post(pathOf`v1/listings/${listingId}/publish`, { publishes });
  }

  publishListingV2(listingId: number | string, body: object) {
    return this.post(pathOf`v2/listings/${listingId}/publish`, body);
  }

  repostListingV2(listingId: number | string, body: object) {
    return this.post(pathOf`v2/listings/${listingId}/repost`, body);
  }

  reactivateListingV2(listingId: number | string, body: object) {
    return this.post(pathOf`v2/listings/${listingId}/reactivate`, body);
  }

  /** Asks the operator to add a building that is missing on the map. */
  postBuildingRequest(body: object) {
    return this.post('v1/location/building-request', body);
  }

  private async offerings(path: string, searchParams: Record<string, string | number | boolean>) {
    return this.api.get(path, { searchParams }).json<{ products: OfferingProduct[] }>();
  }

  private post(path: string, json: object) {
    return this.api.post(path, { json }).json();
  }
}
injects(DeskoraResource, [WrapperListingsApi], 'Singleton');
