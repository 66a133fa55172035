import { write } from '@vd/domain/reference-data/jsonPath';
import type { ListingDocument } from '../../document/ListingDocument';
import { propertyTypeOf } from '../../document/listingFacts';
import { FieldSerializer } from './FieldSerializer';

/** A yes or no of the listing as an option; null stands for neither. */
abstract class SwitchSerializer extends FieldSerializer {
  abstract readonly codes: { yes: string; no: string; none: string };

  deserialize(listing: ListingDocument): unknown {
    const stored = this.read(listing);
    const { yes, no, none } = this.codes;
    if (stored === null || stored === undefined) return none;
    return stored ? yes : no;
  }

  serialize(listing: ListingDocument, value: unknown): unknown {
    const { yes, none } = this.codes;
    return this.store(listing, !value || value === none ? null : value === yes);
  }
}

export class BumiLotOptionSerializer extends SwitchSerializer {
  codes = { yes: 'BUMI_LOT', no: 'NON_BUMI_LOT', none: 'NONE' };
}

export class LiveTourOptionSerializer extends SwitchSerializer {
  codes = { yes: 'AVAILABLE', no: 'UNAVAILABLE', none: '' };
}

export class HighCeilingOptionSerializer extends SwitchSerializer {
  codes = { yes: 'YES', no: 'NO', none: '' };

  serialize(listing: ListingDocument, value: unknown) {
    const isHigh = value === this.codes.yes;
    if (!isHigh) write(listing, '$.propertyUnit.ceilingHeight', null);
    return this.store(listing, isHigh);
  }
}

export class FloorLoadingOptionSerializer extends FieldSerializer {
  deserialize(listing: ListingDocument) {
    return this.read(listing) ?? '';
  }

  serialize(listing: ListingDocument, value: unknown) {
    return this.store(listing, value || '');
  }
}

export class LeaseTermSerializer extends FieldSerializer {
  serialize(listing: ListingDocument, value: unknown) {
    return this.store(listing, value === 'NA' ? '' : value);
  }
}

export class UnspecifiedFieldSerializer extends FieldSerializer {
  deserialize(listing: ListingDocument) {
    return this.fieldName === undefined ? undefined : this.read(listing) || 'NA';
  }

  serialize(listing: ListingDocument, value: unknown) {
    const nothing = this.fieldName === '$.titleType' ? null : '';
    return this.store(listing, value === 'NA' ? nothing : value);
  }
}

export class TenureCodeSerializer extends FieldSerializer {
  serialize(listing: ListingDocument, value: unknown) {
    write(listing, '$.propertyUnit.tenureCode', value);
    return this.store(listing, value);
  }
}

const landTypes = ['BLAND', 'RLAND', 'CLAND', 'ILAND', 'ALAND', 'OTHER'];

/** Land has no type of unit. */
export class UnitTypeSerializer extends FieldSerializer {
  serialize(listing: ListingDocument, value: unknown) {
    const isLand = landTypes.includes(propertyTypeOf(listing) ?? '');
    return this.store(listing, isLand ? null : value);
  }
}

type Feature = string | { code: string };
const codeOf = (feature: Feature) => (typeof feature === 'string' ? feature : feature.code);

export class UnitFeaturesSerializer extends FieldSerializer {
  deserialize(listing: ListingDocument, defaultValue?: unknown) {
    const stored = super.deserialize(listing, defaultValue);
    return Array.isArray(stored) ? stored.map(codeOf) : stored;
  }

  serialize(listing: ListingDocument, value: unknown) {
    listing.propertyUnit ??= { features: [] };
    const features: Feature[] = Array.isArray(value) ? value : [];
    const chosen = features.filter((feature) => codeOf(feature) !== 'NA');
    return this.store(
      listing,
      chosen.map((feature) => (typeof feature === 'string' ? { code: feature } : feature)),
    );
  }
}
