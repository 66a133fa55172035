import type { ListingDocument } from '../document/ListingDocument';
import { plainText } from '../document/listingFacts';
import { editorInUse } from './editorInUse';
import { Validation } from './Validation';
import { valueText } from './valueText';

/** A rule about a text. One that is missing breaks none. */
abstract class TextValidation extends Validation {
  isValid(value: unknown, _listing: ListingDocument) {
    const text = plainText(valueText(value));
    return !text || this.suits(text);
  }

  protected abstract suits(text: string): boolean;

  protected get pattern() {
    return new RegExp(String(this.value));
  }
}

export class RegexValidation extends TextValidation {
  protected suits(text: string) {
    return this.pattern.test(text);
  }
}

export class ShouldNotBeLessThanMinLengthValidation extends TextValidation {
  protected suits(text: string) {
    return text.length >= Number(this.value);
  }
}

export class ShouldNotBeGreaterThanMaxLengthValidation extends TextValidation {
  protected suits(text: string) {
    return text.length <= Number(this.value);
  }
}

/** Holds for every word of a headline. */
export class HeadlineCapitalRegex extends TextValidation {
  protected suits(text: string) {
    return text
      .split(/(?<=\w)\W+(?=\w)/)
      .every((word) => this.pattern.test(word.replace(/[ ,'\-.!:;&\\/?@%()]/g, '')));
  }
}

/** Holds for a headline as a whole. */
export class HeadlinePunctuationRegex extends RegexValidation {}

export class PostalCodeRegexValidation extends RegexValidation {
  isValid(value: unknown, listing: ListingDocument) {
    const isRight = super.isValid(value, listing);
    const editor = editorInUse();
    if (!isRight && editor?.isPostalCodeValid) {
      // The address has to be described again.
      editor.isPostalCodeValid = false;
      editor.show();
    }
    return isRight;
  }
}
