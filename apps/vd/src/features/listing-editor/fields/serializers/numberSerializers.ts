import { strip } from '@vd/base/utilities/numbers';
import { remove, write } from '@vd/domain/reference-data/jsonPath';
import type { ListingDocument, Measure } from '../../document/ListingDocument';
import { formatFloorArea, numberOf } from '../../document/listingFacts';
import { FieldSerializer } from './FieldSerializer';

/** Null for what is no number. */
function numberOrNull(value: unknown) {
  if (value === undefined) return null;
  const number = Number(value);
  return Number.isNaN(number) ? null : number;
}

/** A number that the form has as a text. */
export class FieldNumericSerializer extends FieldSerializer {
  deserialize(listing: ListingDocument, defaultValue?: unknown) {
    const value = super.deserialize(listing, defaultValue);
    return value === undefined ? undefined : String(value);
  }

  serialize(listing: ListingDocument, value: unknown): unknown {
    return this.store(listing, numberOrNull(value));
  }
}

/** Here, zero says something. */
export class ElectricityOptionSerializer extends FieldNumericSerializer {
  deserialize(listing: ListingDocument, defaultValue?: unknown) {
    return this.read(listing) === 0 ? '0' : super.deserialize(listing, defaultValue);
  }
}

/** The number of floors: a unit cannot lie above the last one. */
export class NumberSerializer extends FieldSerializer {
  deserialize(listing: ListingDocument, defaultValue?: unknown) {
    const value = super.deserialize(listing, defaultValue);
    return typeof value === 'number' ? String(value) : value;
  }

  serialize(listing: ListingDocument, value: unknown) {
    const position = Number.parseInt(String(listing.propertyUnit?.floorPosition), 10);
    if (value && position > Number.parseInt(String(value), 10)) {
      remove(listing, '$.propertyUnit.floorPosition');
    }
    return this.store(listing, value);
  }
}

const firstOf = (measures: unknown): Measure | undefined =>
  Array.isArray(measures) ? measures[0] : undefined;

/** The length or the width of a unit. Both together make its size. */
export class DimensionsSerializer extends FieldSerializer {
  deserialize(listing: ListingDocument) {
    return firstOf(this.read(listing))?.value;
  }

  serialize(listing: ListingDocument, value: unknown) {
    const { unit = 'm' } = firstOf(this.read(listing)) ?? {};
    this.store(listing, [{ value, unit }]);
    const { floorX, floorY, floorArea } = listing.sizes ?? {};
    const [length, width] = [firstOf(floorX)?.value, firstOf(floorY)?.value];
    if (length && width) {
      const area = firstOf(floorArea) ?? { unit: 'sqm' };
      const value = strip(numberOf(length) * numberOf(width));
      write(listing, '$.sizes.floorArea', [{ ...area, value }]);
    }
    return value;
  }
}

export class FloorareaSerializer extends FieldSerializer {
  protected format(area?: Measure | null): Measure {
    return formatFloorArea(area);
  }

  deserialize(listing: ListingDocument): unknown {
    return this.fieldName === undefined ? undefined : this.format(firstOf(this.read(listing)));
  }

  serialize(listing: ListingDocument, value: unknown): unknown {
    const area = this.format(
      typeof value === 'object' ? (value as Measure | null) : { value: value as Measure['value'] },
    );
    this.store(listing, [area]);
    return area;
  }
}

/** Half an acre is some land. */
export class LandAreaSerializer extends FloorareaSerializer {
  protected format(area?: Measure | null) {
    return area?.value ? { ...area, value: String(area.value).replaceAll(',', '') } : { ...area };
  }
}

/** In square metres. */
export class ThaiFloorareaSerializer extends FloorareaSerializer {
  deserialize(listing: ListingDocument) {
    return firstOf(this.read(listing))?.value;
  }

  serialize(listing: ListingDocument, value: unknown) {
    this.store(listing, [{ ...firstOf(this.read(listing)), value, unit: 'sqm' }]);
    return value;
  }
}

const metresPerWah = 4;

/** Land is measured in square wah in Thailand, but kept in square metres. */
export class ThaiLandAreaSerializer extends ThaiFloorareaSerializer {
  deserialize(listing: ListingDocument) {
    const { value, unit } = firstOf(this.read(listing)) ?? {};
    const metres = numberOf(value);
    return metres && unit !== 'sqw' ? String(metres / metresPerWah) : value;
  }

  serialize(listing: ListingDocument, value: unknown) {
    const wah = numberOf(value);
    super.serialize(listing, wah ? wah * metresPerWah : value);
    return value;
  }
}
