import { read, write } from '@vd/domain/reference-data/jsonPath';
import type { ListingDocument } from '../../document/ListingDocument';
import { FieldSerializer } from './FieldSerializer';

/** "title" becomes "localizedTitle". */
const localizedNameOf = (name: string) =>
  `localized${name.charAt(0).toUpperCase()}${name.slice(1).toLowerCase()}`;

/** A text that the listing has in the language of the agent beside its own form. */
export class LocalizedTextSerializer extends FieldSerializer {
  deserialize(listing: ListingDocument) {
    if (this.fieldName === undefined) return undefined;
    return read(listing, localizedNameOf(this.fieldName)) || undefined;
  }

  serialize(listing: ListingDocument, value: unknown): unknown {
    if (this.fieldName !== undefined) write(listing, localizedNameOf(this.fieldName), value);
    return this.store(listing, value);
  }
}

export class DescriptionIdSerializer extends LocalizedTextSerializer {
  serialize(listing: ListingDocument, value: unknown) {
    write(listing, '$.descriptions.id', value);
    return super.serialize(listing, value);
  }
}

/** Single spaces, sentences that begin with a capital, and none with a space before its end. */
const cleanHeadline = (headline: string) =>
  headline
    .trim()
    .replace(/\s{2,}/, ' ')
    .replace(/(^|[.!?]\s+)([a-z])/g, (_, start: string, letter: string) => {
      return start + letter.toUpperCase();
    })
    .replace(/ ([?.,:;!])/g, '$1');

const cleaned = (value: unknown) => (typeof value === 'string' ? cleanHeadline(value) : value);

export class HeadlineSerializer extends FieldSerializer {
  deserialize(listing: ListingDocument, defaultValue?: unknown) {
    if (this.fieldName === undefined) return undefined;
    if (listing.localizedHeadline) return listing.localizedHeadline;
    return defaultValue === undefined ? undefined : this.store(listing, defaultValue);
  }

  serialize(listing: ListingDocument, value: unknown) {
    write(listing, '$.localizedHeadline', cleaned(value));
    return this.store(listing, cleaned(value));
  }
}
