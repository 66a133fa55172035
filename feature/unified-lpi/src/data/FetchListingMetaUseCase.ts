/*
 * Fetches one listing from the mobile BFF and wraps what mapResponseToListingMeta makes of it, in
 * the given locale, in a success.
 */
import { injects } from '@core/injection';
import { success } from '@core/result';
import { BffResource } from '@core/services/mobile-bff';
import { ObservableUseCase } from '@core/usecase';
import { from, map } from 'rxjs';
import { type LpiListingMeta, mapResponseToListingMeta } from './mapResponseToListingMeta';

interface ListingMetaRequest {
  listingId: string;
  locale: string;
  brand: string;
}

export class FetchListingMetaUseCase extends ObservableUseCase<
  [ListingMetaRequest],
  LpiListingMeta
> {
  constructor(private readonly bff: BffResource) {
    super();
  }

  execute({ listingId, locale, brand }: ListingMetaRequest) {
    // The id goes out as a number: "0123" is asked for as 123, and an id that isn't numeric
    // becomes NaN.
    return from(this.bff.fetchUnifiedListingManagement(Number(listingId), brand)).pipe(
      map((listing) => success(mapResponseToListingMeta(listing, locale))),
    );
  }

  onException() {}
}
injects(FetchListingMetaUseCase, [BffResource]);
