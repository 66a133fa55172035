import { Turns } from '@core/lifecycle';
import type { ListingCreationEntity } from '@core/local-database';
import type { Stored, Writes } from './operations';
import { writerOf } from './writerOf';

/**
 * A use case that stores what follows from the answer so far, such as one more of something.
 * Each waits for the one before, so that of two quick taps none is lost.
 */
export function revisorOf<
  Field extends keyof ListingCreationEntity,
  Name extends keyof Stored,
  Value,
  Answer extends { id: string },
>(
  field: Field,
  operation: Name,
  answerOf: (draftId: string, value: Value) => Answer,
  revise: (stored: ListingCreationEntity[Field], answer: Answer) => Stored[Name],
) {
  const turns = new Turns();
  return writerOf(answerOf, (listings, answer) =>
    turns.run(async () => {
      const writes: Writes = listings;
      const draft = await listings.get(answer.id);
      await writes[operation](answer.id, revise(draft[field], answer));
    }),
  );
}
