import { injects } from '@core/injection';
import type { ListingCreationEntity } from '@core/local-database';
import { success } from '@core/result';
import { ObservableUseCase, type ReportException } from '@core/usecase';
import { map, switchMap } from 'rxjs';
import { AccountRepository } from '../account/AccountRepository';
import { ListingRepository } from '../listing/ListingRepository';

type Parameters = [listingId: number | undefined, draftId?: string];

/** Follows a draft. Without one it is prepared: new, or from the listing that is to be edited. */
export class LoadListingUseCase extends ObservableUseCase<Parameters, ListingCreationEntity> {
  constructor(
    private readonly listings: ListingRepository,
    private readonly account: AccountRepository,
  ) {
    super();
  }

  execute(listingId: number | undefined, draftId?: string) {
    const draft = draftId
      ? this.listings.observeListing(draftId)
      : this.account
          .observeCurrentUser()
          .pipe(
            switchMap((user) =>
              this.listings.prepareListing(listingId, user?.listingPermissionCategoryType),
            ),
          );
    return draft.pipe(map(success));
  }

  onException(exception: unknown, report: ReportException, listingId?: number) {
    report(exception, { id: listingId });
  }
}
injects(LoadListingUseCase, [ListingRepository, AccountRepository]);
