import { FieldName } from '@core/local-database';
import { ProjectType } from '../../base/ProjectType';
import { type Codes, malaysianLand } from './propertySubTypes';
import { validatorOf } from './validatorOf';

const withoutUnitType: Codes = [...malaysianLand, 'OTHER', 'HTLRT'];
const withTenure: Codes = ['R', 'C'];

const trimmed = (text: string | null) => text?.trim() ?? '';
const isLonger = (text: string | null, limit: number) => (text ?? '').length > limit;

export class InvalidPropertyType extends Error {}
export const ValidatePropertyTypeUseCase = validatorOf(
  FieldName.PropertyType,
  ({ propertyType }) => !propertyType && new InvalidPropertyType(),
);

export class InvalidPropertySubType extends Error {}
export const ValidatePropertySubTypeUseCase = validatorOf(
  FieldName.PropertySubType,
  ({ propertySubType }) => !propertySubType && new InvalidPropertySubType(),
);

export class InvalidPropertyUnitType extends Error {}
export const ValidatePropertyUnitTypeUseCase = validatorOf(
  FieldName.PropertyUnitType,
  ({ propertySubType, propertyUnitType }) =>
    !withoutUnitType.includes(propertySubType) &&
    !propertyUnitType &&
    new InvalidPropertyUnitType(),
);

export class InvalidState extends Error {}
export const ValidateStateUseCase = validatorOf(
  FieldName.State,
  ({ state }) => !state && new InvalidState(),
);

export class InvalidTitleType extends Error {}
export const ValidateTitleTypeUseCase = validatorOf(FieldName.TitleType, (draft, { market }) => {
  const isAsked =
    market === 'my' && trimmed(draft.locationText) && draft.unitDetailsRentalType !== 'ROOM';
  return isAsked && !trimmed(draft.titleType) && new InvalidTitleType();
});

export class InvalidLandTitleType extends Error {}
export const ValidateLandTitleTypeUseCase = validatorOf(FieldName.LandTitleType, (draft) => {
  const isAsked =
    draft.city &&
    malaysianLand.includes(draft.propertySubType) &&
    draft.unitDetailsRentalType !== 'ROOM' &&
    !draft.projectIsVerified;
  return isAsked && !draft.landTitleType && new InvalidLandTitleType();
});

export class InvalidCity extends Error {}
export const ValidateCityUseCase = validatorOf(
  FieldName.City,
  ({ city }) => !city && new InvalidCity(),
);

export class InvalidDistrict extends Error {}
export const ValidateDistrictUseCase = validatorOf(
  FieldName.District,
  ({ district, propertySubType }, { market }) => {
    const isPublicFlat = market === 'sg' && propertySubType === 'HDB';
    return !isPublicFlat && !district && new InvalidDistrict();
  },
);

export class InvalidHdbEstate extends Error {}
export const ValidateHdbEstateUseCase = validatorOf(
  FieldName.HdbEstate,
  ({ propertySubType, projectType, hdbEstate }) =>
    propertySubType === 'HDB' &&
    projectType !== ProjectType.Verified &&
    !hdbEstate &&
    new InvalidHdbEstate(),
);

export class InvalidArea extends Error {}
export const ValidateAreaUseCase = validatorOf(
  FieldName.Area,
  ({ area }) => !area && new InvalidArea(),
);

export class EmptyTenure extends Error {}
export const ValidateTenureUseCase = validatorOf(
  FieldName.Tenure,
  ({ projectIsVerified, projectCategoryTypeCode, tenure }) =>
    !projectIsVerified &&
    withTenure.includes(projectCategoryTypeCode) &&
    !tenure &&
    new EmptyTenure(),
);

export class InvalidLeaseYearRemaining extends Error {}
export const ValidateLeaseYearRemainingUseCase = validatorOf(
  FieldName.LeaseYearRemaining,
  ({ city, tenure, unitDetailsRentalType, leaseYearRemaining }) => {
    const isAsked = city && tenure === 'L' && unitDetailsRentalType !== 'ROOM';
    if (!isAsked || leaseYearRemaining === null || leaseYearRemaining === '') return false;

    const years =
      typeof leaseYearRemaining === 'number'
        ? leaseYearRemaining
        : Number.parseInt(leaseYearRemaining, 10);
    return !(years >= 1 && years <= 999) && new InvalidLeaseYearRemaining();
  },
);

export class InvalidStreet extends Error {}
export const ValidateStreetUseCase = validatorOf(
  FieldName.Street,
  ({ street }) => isLonger(street, 250) && new InvalidStreet(),
);

export class InvalidLocationText extends Error {}
export const ValidateLocationTextUseCase = validatorOf(
  FieldName.LocationText,
  ({ locationText }) => isLonger(locationText, 100) && new InvalidLocationText(),
);

export class EmptyPropertyName extends Error {
  override readonly message = 'location_property_name_empty_error';
}
export class PropertyNameTooLong extends Error {
  override readonly message = 'location_property_name_max_error';
}
export const ValidatePropertyNameUseCase = validatorOf(
  FieldName.PropertyName,
  ({ propertyName }) => {
    if (!trimmed(propertyName)) return new EmptyPropertyName();
    return isLonger(trimmed(propertyName), 100) && new PropertyNameTooLong();
  },
);

/** Of the alternate name, as its own name says. */
export class InvalidPropertyName extends Error {
  override readonly name = 'InvalidAlternatePropertyName';
  override readonly message = 'Invalid AlternatePropertyName';
}
export const ValidateAlternatePropertyNameUseCase = validatorOf(
  null,
  ({ alternatePropertyName }) =>
    isLonger(trimmed(alternatePropertyName), 100) && new InvalidPropertyName(),
);

export const COMPLETION_YEAR_RANGE = { min: 1850, max: 2050 };
export class InvalidCompletionYearFormat extends Error {
  override readonly name = 'InvalidCompletionYearFormat';
  override readonly message = 'location_completion_year_error';
}
export class InvalidCompletionYearRange extends Error {
  override readonly name = 'InvalidCompletionYearRange';
  override readonly message = 'location_completion_year_range_error';
}
export const ValidateCompletionYearUseCase = validatorOf(
  FieldName.CompletionYear,
  ({ listingTypeCode, completionYear }) => {
    const year = String(completionYear ?? '');
    if (listingTypeCode !== 'SALE' || year === '' || year === '0') return false;
    if (!/^\d{4}$/.test(year)) return new InvalidCompletionYearFormat();

    const { min, max } = COMPLETION_YEAR_RANGE;
    return !(Number(year) >= min && Number(year) <= max) && new InvalidCompletionYearRange();
  },
);

export class InvalidTownship extends Error {}
export const ValidateTownshipUseCase = validatorOf(
  FieldName.Township,
  ({ projectType, listingInTownship: isInNone, township }) =>
    projectType !== ProjectType.Verified && !isInNone && !township && new InvalidTownship(),
);

export class EmptyTownshipText extends Error {
  override readonly name = 'EmptyTownshipText';
  override readonly message = 'empty_error';
}
export class TooLongTownshipText extends Error {
  override readonly name = 'TooLongTownshipText';
  override readonly message = 'location_township_text_error';
}
export const ValidateTownshipTextUseCase = validatorOf(
  FieldName.TownshipText,
  ({ township, townshipText }) => {
    if (township !== 'other') return false;
    if (!trimmed(townshipText)) return new EmptyTownshipText();
    return isLonger(townshipText, 50) && new TooLongTownshipText();
  },
);

/** An area of two characters, if any, and then a place of it: "6PH57VP3+PR", "7VP3+PR". */
const plusCodePattern = /^([2-9C][2-9CFGHJMPQRV])?[2-9CFGHJMPQRVWX]{4,6}\+[2-9CFGHJMPQRVWX]{2,3}$/;

export class InvalidGoogleMapsPlusCode extends Error {}
export const ValidateGoogleMapsPlusCodeUseCase = validatorOf(
  FieldName.GoogleMapsPlusCode,
  ({ city, googleMapsPlusCode }) => {
    const isAsked = city && trimmed(googleMapsPlusCode);
    return (
      isAsked && !plusCodePattern.test(googleMapsPlusCode ?? '') && new InvalidGoogleMapsPlusCode()
    );
  },
);
