import { BuildProfile, type BuildProfileId, buildProfileId } from '@core/env';
import { injects } from '@core/injection';
import { EntitlementDao, type EntitlementEntity } from '@core/local-database';
import { distinctUntilChanged, map, type Observable, of, switchMap } from 'rxjs';
import { AccountRepository } from '../account/AccountRepository';
import { CurrentUserIdRecord } from '../account/CurrentUserIdRecord';
import { GrantlineResource } from './GrantlineResource';

/** What the package of the signed-in agent holds; fetched once in each launch. */
export class EntitlementRepository {
  constructor(
    private readonly dao: EntitlementDao,
    private readonly api: GrantlineResource,
    private readonly currentUserId: CurrentUserIdRecord,
    private readonly account: AccountRepository,
    private readonly buildProfile: BuildProfileId,
  ) {}

  /** Nothing while no one is signed in. */
  observe({ nkvPackageAppEnabled = false } = {}): Observable<EntitlementEntity | undefined> {
    return this.observeEntitlementUserId().pipe(
      distinctUntilChanged(),
      switchMap((id) => (id === undefined ? of(undefined) : this.follow(id, nkvPackageAppEnabled))),
    );
  }

  observeEntitlementUserId() {
    if (this.buildProfile !== BuildProfile.Orlenta) return this.currentUserId.observe();
    // The tokens of the second brand may say no id.
    return this.account.observeCurrentUser().pipe(
      map((user) => {
        const id = Number(user?.id || Number.NaN);
        return Number.isFinite(id) ? id : undefined;
      }),
    );
  }

  private follow(id: number, needsStateGroup: boolean) {
    return this.dao.observeCount(id).pipe(
      switchMap(async () => {
        const row = await this.dao.get(id);
        const features = row?.products?.listingCreation?.features;
        if (!row || (needsStateGroup && !features?.stateGroup)) await this.fetch(id);
      }),
      switchMap(() => this.dao.observe(id)),
    );
  }

  private async fetch(id: number) {
    const answer = await this.api.getEntitlements(id);
    await this.dao.upsert(id, (row) => {
      row.products = answer?.data?.entitlements?.products ?? {};
    });
  }
}
injects(EntitlementRepository, [
  EntitlementDao,
  GrantlineResource,
  CurrentUserIdRecord,
  AccountRepository,
  buildProfileId,
]);
