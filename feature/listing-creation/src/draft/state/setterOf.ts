import type { Stored, Writes } from './operations';
import { writerOf } from './writerOf';

/** The location step calls the draft `listingId`. */
type Draft = { id: string } | { listingId: string };
const draftIdOf = (draft: Draft) => ('id' in draft ? draft.id : draft.listingId);

/** A use case that stores what `read` makes of the answer under `key`, such as a typed text. */
export const readingSetterOf = <Key extends string, Name extends keyof Stored, Value>(
  key: Key,
  operation: Name,
  read: (value: Value) => Stored[Name],
) =>
  writerOf(
    (id: string, value: Value) => ({ id, [key]: value }) as Draft & { [K in Key]: Value },
    (listings, answer) => {
      const writes: Writes = listings;
      const { [key]: value }: { [K in Key]: Value } = answer;
      return writes[operation](draftIdOf(answer), read(value));
    },
  );

/** A use case that stores the answer under `key` as it comes. */
export const setterOf = <Key extends string, Name extends keyof Stored>(
  key: Key,
  operation: Name,
) => readingSetterOf(key, operation, (value: Stored[Name]) => value);
