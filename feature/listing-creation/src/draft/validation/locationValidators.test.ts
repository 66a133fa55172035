import {
  ValidateAlternatePropertyNameUseCase,
  ValidateCityUseCase,
  ValidateCompletionYearUseCase,
  ValidateDistrictUseCase,
  ValidateGoogleMapsPlusCodeUseCase,
  ValidateHdbEstateUseCase,
  ValidateLandTitleTypeUseCase,
  ValidateLeaseYearRemainingUseCase,
  ValidateLocationTextUseCase,
  ValidatePropertyNameUseCase,
  ValidatePropertyUnitTypeUseCase,
  ValidateStreetUseCase,
  ValidateTenureUseCase,
  ValidateTitleTypeUseCase,
  ValidateTownshipTextUseCase,
  ValidateTownshipUseCase,
} from './locationValidators';
import { testValidator } from './testing/testValidator';

const valid = 'success';
const letters = (count: number) => 'x'.repeat(count);
const hdb = { propertySubType: 'HDB' };
const city = { city: 'KL' };

testValidator('unit type', ValidatePropertyUnitTypeUseCase, [
  [{}, 'InvalidPropertyUnitType'],
  [{ propertyUnitType: 'DUPLEX' }, valid],
  [{ propertySubType: 'HTLRT' }, valid],
]);

testValidator('city', ValidateCityUseCase, [
  [{}, 'InvalidCity'],
  [city, valid],
]);

testValidator('district', ValidateDistrictUseCase, [
  [{}, 'InvalidDistrict'],
  [hdb, valid],
  [hdb, 'InvalidDistrict', 'my'],
]);

testValidator('estate', ValidateHdbEstateUseCase, [
  [hdb, 'InvalidHdbEstate'],
  [{ ...hdb, projectType: 'verified' }, valid],
  [{ propertySubType: 'CONDO' }, valid],
]);

testValidator('title type', ValidateTitleTypeUseCase, [
  [{ locationText: 'Hill' }, 'InvalidTitleType', 'orl'],
  [{ locationText: 'Hill', titleType: ' ' }, 'InvalidTitleType', 'my'],
  [{ locationText: 'Hill' }, valid, 'sg'],
  [{ locationText: ' ' }, valid, 'my'],
  [{ locationText: 'Hill', unitDetailsRentalType: 'ROOM' }, valid, 'my'],
]);

const land = { ...city, propertySubType: 'BLAND' };
testValidator('land title type', ValidateLandTitleTypeUseCase, [
  [land, 'InvalidLandTitleType'],
  [{ ...land, projectIsVerified: true }, valid],
  [{ ...land, city: '' }, valid],
]);

testValidator('tenure', ValidateTenureUseCase, [
  [{ projectCategoryTypeCode: 'R' }, 'EmptyTenure'],
  [{ projectCategoryTypeCode: 'R', projectIsVerified: true }, valid],
  [{ projectCategoryTypeCode: 'A' }, valid],
]);

const leased = { ...city, tenure: 'L' };
testValidator('remaining lease', ValidateLeaseYearRemainingUseCase, [
  [{ ...leased, leaseYearRemaining: '' }, valid],
  [{ ...leased, leaseYearRemaining: 0 }, 'InvalidLeaseYearRemaining'],
  [{ ...leased, leaseYearRemaining: '999 years' }, valid],
  [{ ...leased, leaseYearRemaining: '1000' }, 'InvalidLeaseYearRemaining'],
  [{ ...leased, leaseYearRemaining: 'many' }, 'InvalidLeaseYearRemaining'],
  [{ ...leased, leaseYearRemaining: 0, tenure: 'F' }, valid],
  [{ tenure: 'L', leaseYearRemaining: 0 }, valid],
]);

testValidator('street', ValidateStreetUseCase, [
  [{ street: letters(250) }, valid],
  [{ street: `${letters(250)} ` }, 'InvalidStreet'],
]);

testValidator('location text', ValidateLocationTextUseCase, [
  [{}, valid],
  [{ locationText: `${letters(100)} ` }, 'InvalidLocationText'],
]);

const tooLong = 'PropertyNameTooLong: location_property_name_max_error';
testValidator('property name', ValidatePropertyNameUseCase, [
  [{ propertyName: ' ' }, 'EmptyPropertyName: location_property_name_empty_error'],
  [{ propertyName: ` ${letters(100)} ` }, valid],
  [{ propertyName: letters(101) }, tooLong],
  [{ listingEditPermissions: { locationText: false } }, valid],
]);

testValidator('alternate name', ValidateAlternatePropertyNameUseCase, [
  [{ alternatePropertyName: `${letters(100)} ` }, valid],
  [{ alternatePropertyName: letters(101) }, 'InvalidPropertyName: Invalid AlternatePropertyName'],
]);

const sale = { listingTypeCode: 'SALE' };
const noYear = 'InvalidCompletionYearFormat: location_completion_year_error';
const noSuchYear = 'InvalidCompletionYearRange: location_completion_year_range_error';
testValidator('completion year', ValidateCompletionYearUseCase, [
  [sale, valid],
  [{ ...sale, completionYear: '0' }, valid],
  [{ ...sale, completionYear: 1850 }, valid],
  [{ ...sale, completionYear: '2050' }, valid],
  [{ ...sale, completionYear: 1849 }, noSuchYear],
  [{ ...sale, completionYear: '2051' }, noSuchYear],
  [{ ...sale, completionYear: '999' }, noYear],
  [{ ...sale, completionYear: 2020.5 }, noYear],
  [{ listingTypeCode: 'RENT', completionYear: 'x' }, valid],
]);

testValidator('township', ValidateTownshipUseCase, [
  [{}, 'InvalidTownship'],
  [{ listingInTownship: true }, valid],
  [{ projectType: 'verified' }, valid],
]);

const other = { township: 'other' };
testValidator('typed township', ValidateTownshipTextUseCase, [
  [{ ...other, townshipText: ' ' }, 'EmptyTownshipText: empty_error'],
  [{ ...other, townshipText: letters(50) }, valid],
  [{ ...other, townshipText: letters(51) }, 'TooLongTownshipText: location_township_text_error'],
  [{ township: '700' }, valid],
]);

testValidator('plus code', ValidateGoogleMapsPlusCodeUseCase, [
  [{ ...city, googleMapsPlusCode: '7VP3+PR' }, valid],
  [{ ...city, googleMapsPlusCode: '6PH57VP3+PR' }, valid],
  [{ ...city, googleMapsPlusCode: ' ' }, valid],
  [{ ...city, googleMapsPlusCode: 'VP3+PR' }, 'InvalidGoogleMapsPlusCode'],
  [{ ...city, googleMapsPlusCode: '7vp3+pr' }, 'InvalidGoogleMapsPlusCode'],
  [{ ...city, googleMapsPlusCode: ' 7VP3+PR' }, 'InvalidGoogleMapsPlusCode'],
  [{ googleMapsPlusCode: '?' }, valid],
]);
