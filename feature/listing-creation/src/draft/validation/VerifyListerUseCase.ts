import { BuildProfile, type BuildProfileId, buildProfileId } from '@core/env';
import { injects } from '@core/injection';
import { Loading, type Result, success } from '@core/result';
import { ObservableUseCase } from '@core/usecase';
import { from, map, type Observable, of, startWith } from 'rxjs';
import { ListingRepository } from '../../data/listing/ListingRepository';

/** Has the licence of a company's lister looked up in the agent registry, which Singapore keeps. */
export class VerifyListerUseCase extends ObservableUseCase<
  [id: string, userId: string, isCorporate: boolean],
  undefined
> {
  constructor(
    private readonly listings: ListingRepository,
    private readonly buildProfile: BuildProfileId,
  ) {
    super();
  }

  execute(id: string, userId: string, isCorporate: boolean): Observable<Result<undefined>> {
    if (this.buildProfile !== BuildProfile.Singapore || !isCorporate) return of(success());
    return from(this.listings.verifyLister(id, userId)).pipe(
      map(() => success()),
      startWith(Loading),
    );
  }

  onException() {}
}
injects(VerifyListerUseCase, [ListingRepository, buildProfileId]);
