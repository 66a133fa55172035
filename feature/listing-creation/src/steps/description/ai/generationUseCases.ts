import { BuildProfile, type BuildProfileId, buildProfileId } from '@core/env';
import { injects } from '@core/injection';
import type { ReferenceDataEntity } from '@core/local-database';
import { Loading, type Result, success } from '@core/result';
import { ObservableUseCase, type ReportException } from '@core/usecase';
import { defer, type Observable, of, startWith } from 'rxjs';
import { ListingRepository } from '../../../data/listing/ListingRepository';
import type { Marketplace } from '../../../data/listings-wrapper/codes';
import { selectedFeaturesOf } from './selectedFeaturesOf';

type Done = Observable<Result<undefined>>;

/** Loading, until the work is done. */
const afterwards = (work: () => Promise<unknown>): Done =>
  defer(async () => {
    await work();
    return success();
  }).pipe(startWith(Loading));

/** What the use cases of AI texts have in common. None of them asks AI for Thai texts. */
abstract class WritingUseCase<Rest extends unknown[]> extends ObservableUseCase<
  [draftId: string, agentId: string, ...Rest],
  undefined
> {
  constructor(
    protected readonly listings: ListingRepository,
    protected readonly buildProfile: BuildProfileId,
  ) {
    super();
  }

  protected unlessThai(work: () => Promise<unknown>): Done {
    return this.buildProfile === BuildProfile.Thailand ? of(success()) : afterwards(work);
  }

  onException(
    exception: unknown,
    report: ReportException,
    ...[id]: [draftId: string, agentId: string, ...Rest]
  ) {
    report(exception, { id });
  }
}

/** Finds out how many texts the agent may still have written this month. */
export class LoadAttemptDetailUseCase extends WritingUseCase<[]> {
  execute(draftId: string, agentId: string) {
    return this.unlessThai(() =>
      this.listings.getAttemptDetail(draftId, Number.parseInt(agentId, 10)),
    );
  }
}
injects(LoadAttemptDetailUseCase, [ListingRepository, buildProfileId]);

/** Has the headline and the description written from the answers of the agent. */
export class GenerateDescriptionUseCase extends WritingUseCase<
  [references: readonly ReferenceDataEntity[]]
> {
  execute(draftId: string, agentId: string, references: readonly ReferenceDataEntity[]) {
    return this.unlessThai(async () => {
      const draft = await this.listings.get(draftId);
      const features = selectedFeaturesOf(draft, references, this.buildProfile);
      await this.listings.generateDescription(draftId, Number.parseInt(agentId, 10), features);
    });
  }
}
injects(GenerateDescriptionUseCase, [ListingRepository, buildProfileId]);

/** Has both texts rewritten for the other Malaysian portal. */
export class GenerateAlternateDescriptionUseCase extends WritingUseCase<[brand: Marketplace]> {
  execute(draftId: string, agentId: string, brand: Marketplace) {
    return afterwards(() =>
      this.listings.generateAlternateDescription(draftId, Number.parseInt(agentId, 10), brand),
    );
  }
}
injects(GenerateAlternateDescriptionUseCase, [ListingRepository, buildProfileId]);
