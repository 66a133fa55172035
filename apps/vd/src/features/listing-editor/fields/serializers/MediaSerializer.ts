import { query } from '@vd/domain/reference-data/jsonPath';
import type { ListingDocument } from '../../document/ListingDocument';
import { FieldSerializer } from './FieldSerializer';

/** The media themselves come and go with their uploads. */
export class MediaSerializer extends FieldSerializer {
  deserialize(listing: ListingDocument) {
    return this.fieldName === undefined ? undefined : query(listing, this.fieldName);
  }

  serialize(_listing: ListingDocument, value: unknown) {
    return value;
  }
}
