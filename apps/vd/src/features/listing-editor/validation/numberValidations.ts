import type { ListingDocument } from '../document/ListingDocument';
import { Validation } from './Validation';

/** Reads what a control may hold as a number, texts in the way given. */
function numberOf(value: unknown, parse: (text: string) => number): number {
  const bare = Array.isArray(value) ? value.join('') : value;
  if (bare === null) return 0;
  if (typeof bare === 'object' && 'value' in bare && bare.value) return numberOf(bare.value, parse);
  if (typeof bare === 'number') return bare;
  return typeof bare === 'string' ? parse(bare) : Number.NaN;
}

const parseWhole = (text: string) => Number.parseInt(text, 10);

export class ShouldNotBeGreaterThanValidation extends Validation {
  isValid(value: unknown, _listing: ListingDocument) {
    return value === undefined || numberOf(value, parseWhole) <= numberOf(this.value, parseWhole);
  }
}

export class ShouldNotBeLesserThanValidation extends Validation {
  isValid(value: unknown, _listing: ListingDocument) {
    return (
      value === undefined ||
      numberOf(value, Number.parseFloat) >= numberOf(this.value, Number.parseFloat)
    );
  }
}

/** A price beside the floor area at `field`; `value` is the limit for each unit of it. */
abstract class PsfValidation extends Validation {
  protected limit(listing: ListingDocument) {
    const area = numberOf(this.factOf(listing), Number.parseFloat);
    return area && typeof this.value === 'number' ? area * this.value : undefined;
  }
}

export class MinPsfValidation extends PsfValidation {
  isValid(value: unknown, listing: ListingDocument) {
    const limit = this.limit(listing);
    return !value || !limit || numberOf(value, Number.parseFloat) >= limit;
  }
}

export class MaxPsfValidation extends PsfValidation {
  isValid(value: unknown, listing: ListingDocument) {
    const limit = this.limit(listing);
    return !value || !limit || numberOf(value, Number.parseFloat) <= limit;
  }
}
