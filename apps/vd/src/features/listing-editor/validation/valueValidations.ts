import { MediaStatusCodes } from '@vd/base/constants/mediaCodes';
import type { ReferenceDataItem } from '@vd/domain/reference-data/ReferenceDataItem';
import type { ListingDocument, ListingMediaItem } from '../document/ListingDocument';
import { Condition } from './Condition';
import { minFloorSizeValidation } from './minFloorSizeValidation';
import { Validation } from './Validation';
import { valueText } from './valueText';

const isSame = (value: unknown, expected: unknown) =>
  [expected].flat().some((one) => (valueText(value) ?? '') === String(one ?? ''));

/** The field has one of the values; the empty text stands for none. */
export class EqualsValidation extends Validation {
  isValid(value: unknown, _listing: ListingDocument) {
    return isSame(value, this.value);
  }
}

export class NotEqualsValidation extends Validation {
  isValid(value: unknown, _listing: ListingDocument) {
    return !isSame(value, this.value);
  }
}

/** Something else in the listing has one of the values. */
export class EqualsV2Validation extends Validation {
  isValid(_value: unknown, listing: ListingDocument) {
    return this.field !== undefined && isSame(this.factOf(listing), this.value);
  }
}

/** Whether a field need not be checked: because of what it says itself, or something else. */
export class IgnoreRestValidationIfValidation extends Validation {
  isValid(value: unknown, listing: ListingDocument) {
    return isSame(this.field === undefined ? value : this.factOf(listing), this.value);
  }
}

/** What was chosen can still be chosen. */
export class ValueInDataValidation extends Validation {
  isValid(value: unknown, _listing: ListingDocument, options: readonly ReferenceDataItem[] = []) {
    if (!value || options.length === 0) return true;
    return [value].flat().every((one) => options.some(({ code }) => code === valueText(one)));
  }
}

/** There are as many photos as the condition asks for. Suspended ones do not count. */
export class PhotoValidation extends Validation {
  isValid(value: unknown, _listing: ListingDocument) {
    const photos: ListingMediaItem[] = Array.isArray(value) ? value.flat() : [];
    const shown = photos.filter(({ statusCode }) => statusCode !== MediaStatusCodes.Susp);
    return shown.length >= (this.is === Condition.AtLeastThreePhoto ? 3 : 1);
  }
}

/** The price suits the floor area, as far as both are known. */
export class MinPricePerSizeValidation extends Validation {
  isValid(_value: unknown, listing: ListingDocument) {
    const { price, sizes } = listing;
    return !price?.value || !sizes?.floorArea?.[0]?.value || minFloorSizeValidation(listing);
  }
}
