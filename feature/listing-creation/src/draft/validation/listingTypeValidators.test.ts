import {
  ValidateAuctionDateUseCase,
  ValidateAvailableDateUseCase,
  ValidateListerEmailUseCase,
  ValidateListerLicenseUseCase,
  ValidateListerMobileUseCase,
  ValidateListerNameUseCase,
  ValidateListerPhoneUseCase,
  ValidateListingTypeUseCase,
  ValidateRentalTypeUseCase,
} from './listingTypeValidators';
import { testValidator } from './testing/testValidator';

const valid = 'success';
const minutesFromNow = (minutes: number) => new Date(Date.now() + minutes * 60_000);
const sale = { listingTypeCode: 'SALE' };
const rent = { listingTypeCode: 'RENT' };
const auction = { ...sale, auctionDateToggled: true };

testValidator('listing type', ValidateListingTypeUseCase, [
  [{}, 'InvalidListingType'],
  [sale, valid],
]);

testValidator('rental type', ValidateRentalTypeUseCase, [
  [{}, valid],
  [sale, valid],
  [rent, 'InvalidRentalType'],
  [{ ...rent, unitDetailsRentalType: 'ROOM' }, valid],
  [{ ...rent, projectCategoryTypeCode: 'C' }, valid],
  [{ listingTypeCode: 'OPT', unitDetailsRentalType: 'ROOM' }, 'InvalidRentalType'],
]);

testValidator('availability', ValidateAvailableDateUseCase, [
  [{}, valid],
  [sale, 'InvalidAvailableDate'],
  [{ ...sale, listingTypeSubTypeCode: 'AUC' }, 'InvalidAvailableDate'],
  [{ ...sale, unitDetailsIsAvailableNow: true }, valid],
  [{ ...sale, datesAvailable: minutesFromNow(-1) }, valid],
  [auction, valid],
]);

testValidator('auction date', ValidateAuctionDateUseCase, [
  [auction, 'EmptyAuctionDate'],
  [{ ...auction, datesAuction: minutesFromNow(1) }, valid],
  [{ ...auction, datesAuction: minutesFromNow(0) }, 'PastAuctionDate'],
  [{ ...sale, datesAuction: minutesFromNow(-1) }, valid],
]);

const [company, developer] = [[true] as const, [true, true] as const];
const typedLicense = { listerLicense: 'R1', pendingFetchLicense: true };

testValidator('licence', ValidateListerLicenseUseCase, [
  [typedLicense, valid],
  [typedLicense, 'PendingFetchLicense', 'sg', ...company],
  [typedLicense, 'PendingFetchLicense', 'sg', ...developer],
  [{ listerLicense: 'R1' }, valid, 'sg', ...company],
  [{}, 'EmptyListerLicense', 'sg', ...company],
  [{}, valid, 'sg', ...developer],
]);

testValidator('name', ValidateListerNameUseCase, [
  [{}, valid],
  [{}, 'EmptyListerName', 'sg', ...company],
  [{}, valid, 'th', ...company],
  [{ listerName: 'Mei' }, valid, 'sg', ...company],
]);

testValidator('mobile', ValidateListerMobileUseCase, [
  [{ listerMobile: '1' }, valid],
  [{}, 'EmptyListerMobile', 'sg', ...company],
  [{ listerMobile: '91234567' }, valid, 'sg', ...company],
  [{ listerMobile: '71234567' }, 'InvalidListerMobile', 'sg', ...company],
  [{ listerMobile: '9123456' }, 'InvalidListerMobile', 'sg', ...company],
  [{ listerMobile: '+6591234567' }, 'InvalidListerMobile', 'sg', ...company],
  [{}, valid, 'th', ...company],
  [{ listerMobile: '0812345678' }, valid, 'th', ...company],
  [{ listerMobile: '0712345678' }, 'InvalidListerMobile', 'th', ...company],
  [{ listerMobile: '812345678' }, 'InvalidListerMobile', 'th', ...company],
  [{ listerMobile: '+60 12' }, valid, 'orl', ...company],
]);

testValidator('phone', ValidateListerPhoneUseCase, [
  [{}, valid, 'th', ...company],
  [{ listerPhone: '61234567' }, 'InvalidListerPhone'],
]);

testValidator('e-mail', ValidateListerEmailUseCase, [
  [{ listerEmail: 'x' }, valid],
  [{}, 'EmptyListerEmail', 'sg', ...company],
  [{}, valid, 'th', ...company],
  [{ listerEmail: 'somchai at home' }, 'InvalidListerEmail', 'th', ...company],
  [{ listerEmail: 'Mei.Tan@a-b.co.sg , "m t"@[1.2.3.4]' }, valid, 'sg', ...company],
  [{ listerEmail: 'a@b.sg,' }, 'InvalidListerEmail', 'sg', ...company],
  [{ listerEmail: 'a@b.sg,c@d' }, 'InvalidListerEmail', 'sg', ...company],
  [{ listerEmail: 'a..b@c.sg' }, 'InvalidListerEmail', 'sg', ...company],
]);
