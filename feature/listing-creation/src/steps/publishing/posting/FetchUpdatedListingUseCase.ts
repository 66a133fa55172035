import { injects } from '@core/injection';
import { success } from '@core/result';
import { BffResource, type ManagedListing } from '@core/services/mobile-bff';
import { ObservableUseCase } from '@core/usecase';
import { defer, map } from 'rxjs';

/** The listing as its managers see it now. */
export class FetchUpdatedListingUseCase extends ObservableUseCase<
  [{ listingId: number }],
  ManagedListing
> {
  constructor(private readonly bff: BffResource) {
    super();
  }

  execute({ listingId }: { listingId: number }) {
    return defer(() => this.bff.fetchListingManagement(listingId)).pipe(map(success));
  }

  onException() {}
}
injects(FetchUpdatedListingUseCase, [BffResource]);
