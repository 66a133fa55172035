import { type BuildProfileId, buildProfileId } from '@core/env';
import { injects } from '@core/injection';
import { success } from '@core/result';
import { ObservableUseCase } from '@core/usecase';
import { defer, map } from 'rxjs';
import { ListingRepository } from '../../data/listing/ListingRepository';

/**
 * A use case that writes an answer of the agent into a draft. `answerOf` makes the answer from what
 * a control gives. A failed write is not reported: the field's check then finds the old answer.
 */
export function writerOf<Value, Answer>(
  answerOf: (draftId: string, value: Value) => Answer,
  write: (
    listings: ListingRepository,
    answer: Answer,
    buildProfile: BuildProfileId,
  ) => Promise<unknown>,
) {
  class SetFieldUseCase extends ObservableUseCase<[answer: Answer], undefined> {
    static readonly answerOf = answerOf;

    constructor(
      private readonly listings: ListingRepository,
      private readonly buildProfile: BuildProfileId,
    ) {
      super();
    }

    execute(answer: Answer) {
      return defer(() => write(this.listings, answer, this.buildProfile)).pipe(
        map(() => success()),
      );
    }

    onException() {}
  }
  injects(SetFieldUseCase, [ListingRepository, buildProfileId]);
  return SetFieldUseCase;
}
