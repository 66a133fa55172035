import { read, write } from '@vd/domain/reference-data/jsonPath';
import type { ListingDocument } from '../../document/ListingDocument';
import type { ProjectAddress } from '../../document/Project';
import type { Serializer } from './Serializer';

/** The value of a field as the listing has it. The others differ from it in one way or both. */
export class FieldSerializer implements Serializer {
  constructor(
    readonly name: string,
    readonly fieldName?: string,
  ) {}

  protected read(listing: ListingDocument) {
    return this.fieldName === undefined ? undefined : read(listing, this.fieldName);
  }

  protected store<Value>(listing: ListingDocument, value: Value) {
    return this.fieldName === undefined ? value : write(listing, this.fieldName, value);
  }

  /** A listing that says nothing takes the default over. */
  deserialize(listing: ListingDocument, defaultValue?: unknown): unknown {
    if (this.fieldName === undefined) return undefined;
    return (
      this.read(listing) ||
      (defaultValue === undefined ? undefined : this.store(listing, defaultValue))
    );
  }

  serialize(
    listing: ListingDocument,
    value: unknown,
    _addresses?: readonly ProjectAddress[],
    _list?: unknown[],
    _reset?: boolean,
  ): unknown {
    return this.store(listing, value);
  }
}
