import { write } from '@vd/domain/reference-data/jsonPath';
import type { ListingDocument } from '../../document/ListingDocument';
import type { ProjectAddress } from '../../document/Project';
import { defaultPosition } from '../../rules/marketRules';
import { EXCLUDING_LANDED_COMMERCIAL_PROPERTY_TYPE_GROUP } from '../../rules/propertyTypes';
import { FieldSerializer } from './FieldSerializer';

/** Where a new postal code lies is not known before it has been looked up. */
export class PostalCodeSerializer extends FieldSerializer {
  deserialize(listing: ListingDocument) {
    return this.read(listing) || undefined;
  }

  serialize(listing: ListingDocument, value: unknown) {
    const postalCode = value as string | undefined;
    listing.location = { ...listing.location, postalCode, ...defaultPosition };
    return value;
  }
}

/** One of the addresses of the project. */
export class ExistingPostalCodeSerializer extends FieldSerializer {
  deserialize(listing: ListingDocument) {
    return this.read(listing) || undefined;
  }

  serialize(
    listing: ListingDocument,
    value: unknown,
    addresses: readonly ProjectAddress[] = [],
  ): unknown {
    const address = addresses.find(({ postal_code }) => postal_code === value);
    if (!address) return value;
    const { external_id, postal_code, street_no = '', street_name = '' } = address;
    const id = Number.parseInt(String(external_id), 10);
    listing.location = {
      ...listing.location,
      id: Number.isNaN(id) ? null : id,
      streetNumber: address.street_no,
      fullAddress: `${street_no} ${street_name}, ${street_no}`.trim(),
      streetName1: street_name,
      postalCode: postal_code || undefined,
    };
    return value;
  }
}

/** The floor and the number of a unit, which the listing has in one text such as "03-45". */
function unitOf({ location }: ListingDocument) {
  const [, floor, number] = /^([^-]*)(?:-(.*))?$/s.exec(location?.unit ?? '') ?? [];
  return { floor, number };
}

const storeUnit = (listing: ListingDocument, floor: unknown = '', number: unknown = '') =>
  write(listing, '$.location.unit', `${floor}-${number}`);

export class FloorNumberSerializer extends FieldSerializer {
  deserialize(listing: ListingDocument, defaultValue?: unknown) {
    if (listing.location?.unit) return unitOf(listing).floor;
    return defaultValue === undefined ? undefined : this.store(listing, defaultValue);
  }

  serialize(listing: ListingDocument, value: unknown) {
    storeUnit(listing, value, unitOf(listing).number);
    write(listing, '$.propertyUnit.floorPosition', value ?? '');
    return listing;
  }
}

export class UnitNumberSerializer extends FieldSerializer {
  deserialize(listing: ListingDocument, defaultValue?: unknown) {
    const { number } = unitOf(listing);
    if (number !== undefined) return number;
    return defaultValue === undefined ? undefined : this.store(listing, defaultValue);
  }

  serialize(listing: ListingDocument, value: unknown) {
    return storeUnit(listing, unitOf(listing).floor, value);
  }
}

/** What a listing keeps when its property becomes one of another kind. */
const kept = ['property', 'location', 'agent', 'media', 'statusCode', 'id'];

export class NewPropertyTypeGroupSerializer extends FieldSerializer {
  serialize(
    listing: ListingDocument,
    value: unknown,
    _addresses?: readonly ProjectAddress[],
    list?: unknown[],
    reset?: boolean,
  ) {
    if (reset) {
      for (const member of Object.keys(listing)) if (!kept.includes(member)) delete listing[member];
      list?.splice(0);
    }
    // The types of one group are none of another.
    if (value !== this.read(listing)) delete listing.property?.typeCode;
    const isShown = EXCLUDING_LANDED_COMMERCIAL_PROPERTY_TYPE_GROUP.includes(String(value));
    listing.location = { ...listing.location, maskLocation: !isShown };
    return this.store(listing, value);
  }
}
