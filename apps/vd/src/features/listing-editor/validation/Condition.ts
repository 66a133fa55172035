import type { ValueOf } from '@vd/base/constants/ValueOf';

/** What a validation asks of a value. */
export const Condition = {
  Equals: 'equals',
  NotEquals: 'notEquals',
  Regex: 'regex',
  IsGreaterThan: 'isGreaterThan',
  IsSmallerThan: 'isSmallerThan',
  MinLength: 'minLength',
  MaxLength: 'maxLength',
  HeadlineRegexCapital: 'headlineRegexCapital',
  HeadlineRegexPunctuation: 'headlineRegexPunctuation',
  MinPsf: 'minPsf',
  MaxPsf: 'maxPsf',
  IgnoreRestValidationIf: 'ignoreRestValidationIf',
  RasistWords: 'rasistWords',
  ValueInData: 'valueInData',
  AtLeastOnePhoto: 'atLeastOnePhoto',
  AtLeastThreePhoto: 'atLeastThreePhoto',
  MinPricePerSize: 'minPricePerSize',
  EqualsV2: 'equalsV2',
  PostalCode: 'postalCode',
  PostalCodeRegex: 'postalCodeRegex',
} as const;
export type Condition = ValueOf<typeof Condition>;

/** What is asked of a field; a step asks for all before it is saved. */
export const ValidationType = { All: 'all' } as const;
export type ValidationType = ValueOf<typeof ValidationType>;
