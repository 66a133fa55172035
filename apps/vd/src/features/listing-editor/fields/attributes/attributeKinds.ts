import { Config } from '@core/env';
import { Countries } from '@vd/base/constants/markets';
import { numberWithCommas } from '@vd/base/utilities/numbers';
import type { ReferenceDataItem } from '@vd/domain/reference-data/ReferenceDataItem';
import dayjs from 'dayjs';
import type { ListingDocument } from '../../document/ListingDocument';
import { isEmpty } from '../../document/listingPredicates';
import { editorInUse } from '../../validation/editorInUse';
import { Attribute } from './Attribute';

const digitsOf = (value: unknown) => String(value).replace(/\D/g, '');
const wholePartOf = (value: unknown) => String(value).replace(/\..*$/s, '');

/** "12345" is unit 345 on the twelfth floor. */
export class UnitNumberAttribute extends Attribute {
  format(value: unknown) {
    if (typeof value !== 'string') return value;
    const start = value.slice(0, 3);
    const text = digitsOf(start) + value.slice(3);
    return text.replace(/^(\d\d)(\d)/, '$1-$2');
  }
}

export class OnlyIntegerAttribute extends Attribute {
  format(value: unknown) {
    return digitsOf(value);
  }
}

export class IntegerAttribute extends Attribute {
  format(value: unknown) {
    return digitsOf(wholePartOf(value));
  }
}

/** A whole number in groups of three digits. */
class GroupedNumberAttribute extends Attribute {
  format(value: unknown) {
    return numberWithCommas(digitsOf(wholePartOf(value)));
  }
}

export class PriceFieldAttribute extends GroupedNumberAttribute {}

/** Keeps its fraction. Between its digits a comma would be taken for the point. */
export class LandSizeFieldAttribute extends Attribute {
  format(value: unknown) {
    const [, fraction] = /\.(.*)$/s.exec(String(value)) ?? [];
    const whole = digitsOf(wholePartOf(value));
    return fraction === undefined ? whole : `${whole}.${digitsOf(fraction)}`;
  }
}

/** Elsewhere than in Thailand, floors are measured in whole numbers. */
export class FloorSizeFieldAttribute extends LandSizeFieldAttribute {
  format(value: unknown) {
    const size = super.format(value);
    return Config.COUNTRY === Countries.Th ? size : numberWithCommas(wholePartOf(size));
  }
}

export class MaintenanceFeeAttribute extends GroupedNumberAttribute {}

/** Something else than the value stands in the listing, and there is nothing to choose from. */
export class NotEqualsAndNoDataAttribute extends Attribute {
  isValid(_value: unknown, listing: ListingDocument, options: readonly ReferenceDataItem[] = []) {
    return this.field !== undefined && this.factOf(listing) !== this.value && options.length === 0;
  }
}

export class HasFloorsValueAttribute extends Attribute {
  isValid(_value: unknown, listing: ListingDocument) {
    return Boolean(this.factOf(listing));
  }
}

export class EmptyValueAttribute extends Attribute {
  isValid(_value: unknown, listing: ListingDocument) {
    return this.field !== undefined && isEmpty(this.factOf(listing));
  }
}

export class DateBeforeReadyMoveAttribute extends Attribute {
  isValid(_value: unknown, listing: ListingDocument) {
    if (this.field === undefined) return false;
    const date = this.factOf(listing);
    if (date === undefined || date === null) return true;
    return dayjs(typeof date === 'number' ? date : String(date)).isBefore(dayjs());
  }
}

export class IsValidPostalCodeAttribute extends Attribute {
  isValid(_value: unknown, { location }: ListingDocument) {
    // The editor may still remember the code of another listing.
    return Boolean(location?.postalCode && editorInUse()?.isPostalCodeValid);
  }
}

/** The height is asked for where the ceiling is said to be high. */
export class ShowHighCeilingAttribute extends Attribute {
  isValid(_value: unknown, listing: ListingDocument) {
    return this.field !== undefined && this.factOf(listing) === true;
  }
}
