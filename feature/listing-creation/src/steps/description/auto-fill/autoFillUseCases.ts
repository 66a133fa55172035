import { BuildProfile, type BuildProfileId, buildProfileId } from '@core/env';
import { injects } from '@core/injection';
import { Loading, type Result, success } from '@core/result';
import { ObservableUseCase, type ReportException } from '@core/usecase';
import { defer, type Observable, of, startWith } from 'rxjs';
import { ListingRepository } from '../../../data/listing/ListingRepository';

/** Finds out how many texts the agent may still have written this month. */
export class LoadAutoFillV2AttemptDetailUseCase extends ObservableUseCase<
  [draftId: string],
  undefined
> {
  constructor(
    private readonly listings: ListingRepository,
    private readonly buildProfile: BuildProfileId,
  ) {
    super();
  }

  execute(draftId: string): Observable<Result<undefined>> {
    if (this.buildProfile === BuildProfile.Thailand) return of(success());
    return defer(async () => {
      await this.listings.getHeadlineDescriptionAttemptsV2(draftId);
      return success();
    }).pipe(startWith(Loading));
  }

  onException(exception: unknown, report: ReportException, id: string) {
    report(exception, { id });
  }
}
injects(LoadAutoFillV2AttemptDetailUseCase, [ListingRepository, buildProfileId]);

export interface GenerationRequest {
  /** What the agent asks for; may be empty. */
  userPrompt: string;
  /** The texts that are to be made better. */
  previousHeadline?: string;
  previousDescription?: string;
}

export interface GeneratedTexts {
  headline: string;
  description: string;
  /** What could be asked for next. */
  suggestedPrompts: string[];
}

/** Has a headline and a description written, which the draft does not get yet. */
export class GenerateHeadlineDescriptionV2UseCase extends ObservableUseCase<
  [draftId: string, request: GenerationRequest],
  GeneratedTexts
> {
  constructor(private readonly listings: ListingRepository) {
    super();
  }

  execute(id: string, request: GenerationRequest): Observable<Result<GeneratedTexts>> {
    return defer(async () => {
      const written = await this.listings.generateHeadlineDescriptionV2({ id, ...request });
      const { headline = '', description = '', suggestedPrompts } = written;
      return success({ headline, description, suggestedPrompts });
    }).pipe(startWith(Loading));
  }

  onException(exception: unknown, report: ReportException, id: string) {
    report(exception, { id });
  }
}
injects(GenerateHeadlineDescriptionV2UseCase, [ListingRepository]);

export interface ApplyRequest {
  id: string;
  headline: string;
  description: string;
  isPrimary: boolean;
  brand: string;
}

/** Takes written texts into the draft. */
export class ApplyGeneratedHeadlineDescriptionUseCase extends ObservableUseCase<
  [request: ApplyRequest],
  undefined
> {
  constructor(private readonly listings: ListingRepository) {
    super();
  }

  execute(request: ApplyRequest): Observable<Result<undefined>> {
    return defer(async () => {
      await this.listings.applyGeneratedHeadlineDescription(request);
      return success();
    }).pipe(startWith(Loading));
  }

  onException(exception: unknown, report: ReportException) {
    report(exception);
  }
}
injects(ApplyGeneratedHeadlineDescriptionUseCase, [ListingRepository]);
