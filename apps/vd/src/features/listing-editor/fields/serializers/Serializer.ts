import type { ListingDocument } from '../../document/ListingDocument';
import type { ProjectAddress } from '../../document/Project';

/** Carries the value of a field between the form and the listing. */
export interface Serializer {
  /** By which the rules name it. */
  readonly name: string;
  /** Where the value lives in the listing. */
  readonly fieldName?: string;
  /** Reading may write: a default, and what has to be said beside the value. */
  deserialize(listing: ListingDocument, defaultValue?: unknown): unknown;
  /** Writes the value, and what depends on it. */
  serialize(
    listing: ListingDocument,
    value: unknown,
    addresses?: readonly ProjectAddress[],
    list?: unknown[],
    reset?: boolean,
  ): unknown;
}
