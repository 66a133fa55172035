import { injects } from '@core/injection';
import { FeaturesDao, type FeaturesEntity } from '@core/local-database';
import { distinctUntilChanged, map, type Observable, of, switchMap } from 'rxjs';
import { CurrentUserIdRecord } from '../account/CurrentUserIdRecord';
import { AgentApi } from '../public-listing/AgentApi';

type Features = FeaturesEntity['features'];

/** The feature flags of the signed-in agent; fetched once in each launch. */
export class FeaturesRepository {
  constructor(
    private readonly dao: FeaturesDao,
    private readonly api: AgentApi,
    private readonly currentUserId: CurrentUserIdRecord,
  ) {}

  /** Nothing while no one is signed in. */
  observe(): Observable<Features | undefined> {
    return this.currentUserId.observe().pipe(
      distinctUntilChanged(),
      switchMap((id) => (id === undefined ? of(undefined) : this.follow(id))),
    );
  }

  private follow(userId: number) {
    const id = String(userId);
    return this.dao.observeCount(id).pipe(
      switchMap(async (count) => {
        if (count > 0) return;
        const features = await this.api.getFeatures(userId);
        await this.dao.upsert(id, (row) => Object.assign(row, { id, features }));
      }),
      switchMap(() => this.dao.observe(id)),
      map(({ features }) => features),
    );
  }
}
injects(FeaturesRepository, [FeaturesDao, AgentApi, CurrentUserIdRecord]);
