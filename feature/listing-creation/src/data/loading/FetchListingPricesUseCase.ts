import { injects } from '@core/injection';
import { success } from '@core/result';
import { ObservableUseCase } from '@core/usecase';
import { map } from 'rxjs';
import { ListingRepository } from '../listing/ListingRepository';
import type { ProductGroupTypeCode } from '../listings-wrapper/codes';
import type { OfferingProduct } from '../listings-wrapper/OfferingProduct';

interface Request {
  listingId: number;
  groupTypeCodes: ProductGroupTypeCode;
}

export class FetchListingPricesUseCase extends ObservableUseCase<[Request], OfferingProduct[]> {
  constructor(private readonly listings: ListingRepository) {
    super();
  }

  execute({ listingId, groupTypeCodes }: Request) {
    return this.listings.fetchListingPrices(listingId, groupTypeCodes).pipe(map(success));
  }

  onException() {}
}
injects(FetchListingPricesUseCase, [ListingRepository]);
