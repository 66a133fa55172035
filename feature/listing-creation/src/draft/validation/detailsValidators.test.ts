import {
  ValidateBathroomUseCase,
  ValidateBedroomUseCase,
  ValidateConditionUseCase,
  ValidateFloorLoadingCategoryUseCase,
  ValidateFurnishingUseCase,
  ValidateHdbTypeUseCase,
  ValidateHighCeilingUseCase,
  ValidateMaxTenantUseCase,
  ValidatePropertyUseUseCase,
  ValidateQuotaEthnicUseCase,
  ValidateQuotaSprUseCase,
  ValidateRampUseCase,
  ValidateRoomSizeUseCase,
  ValidateSellerResidencyUseCase,
} from './detailsValidators';
import { testValidator } from './testing/testValidator';

const valid = 'success';
const home = { projectCategoryTypeCode: 'R' };
const room = { ...home, unitDetailsRentalType: 'ROOM' };

testValidator('bedrooms', ValidateBedroomUseCase, [
  [home, 'InvalidBedroom'],
  [{ ...home, unitDetailsBedrooms: 0 }, 'InvalidBedroom'],
  [{ ...home, unitDetailsBedrooms: -1 }, valid],
  [{ ...home, auctionDateToggled: true }, valid],
  [{ ...home, propertySubType: 'LAND' }, valid],
  [room, valid],
  [{}, valid],
]);

testValidator('bathrooms', ValidateBathroomUseCase, [
  [home, 'InvalidBathroom'],
  [{ ...home, unitDetailsBathrooms: 0 }, valid],
  [{ ...home, listingTypeSubTypeCode: 'AUC' }, valid],
  [{ projectCategoryTypeCode: 'C' }, valid],
  [{ projectCategoryTypeCode: 'C', propertySubType: 'SHOP' }, 'InvalidBathroom', 'my'],
  [{ ...home, propertySubType: 'CLAND' }, valid, 'orl'],
  [{ ...home, propertySubType: 'LAND' }, 'InvalidBathroom', 'th'],
  [{ propertySubType: 'LAND' }, valid, 'th'],
]);

testValidator('room size', ValidateRoomSizeUseCase, [
  [{ ...room, unitDetailsRoomSizeValue: 0 }, 'InvalidRoomSize'],
  [home, valid],
]);

testValidator('tenants', ValidateMaxTenantUseCase, [
  [room, 'EmptyMaxTenant'],
  [{ ...room, unitDetailsMaxTenants: 2 }, valid],
]);

const hdbSale = { ...home, listingTypeCode: 'SALE', propertySubType: 'HDB' };
const resident = { ...hdbSale, unitDetailsSellerResidency: 'SPR' };

testValidator('flat type', ValidateHdbTypeUseCase, [
  [hdbSale, 'EmptyHdbType'],
  [home, valid],
]);
testValidator('seller', ValidateSellerResidencyUseCase, [
  [hdbSale, 'EmptySellerResidency'],
  [resident, valid],
  [{ ...hdbSale, listingTypeCode: 'RENT' }, valid],
]);
testValidator('quota of residents', ValidateQuotaSprUseCase, [
  [hdbSale, valid],
  [resident, 'EmptyQuotaSpr'],
  [{ ...resident, unitDetailsQuotaSpr: false }, valid],
]);
testValidator('ethnic quota', ValidateQuotaEthnicUseCase, [
  [{ ...hdbSale, unitDetailsQuotaEthnic: true }, 'EmptyQuotaEthnic'],
  [resident, 'EmptyQuotaEthnic'],
  [{ ...resident, unitDetailsQuotaEthnic: false }, valid],
]);

testValidator('furnishing', ValidateFurnishingUseCase, [
  [home, 'EmptyFurnishing'],
  [{ ...home, auctionDateToggled: true }, valid],
  [{ ...home, propertySubType: 'CBLOC' }, valid],
  [{ ...home, propertySubType: 'OTHER' }, 'EmptyFurnishing', 'my'],
  [{ ...home, propertySubType: 'ILAND' }, valid, 'orl'],
  [home, valid, 'th'],
]);

const factory = { projectCategoryTypeCode: 'C', propertySubType: 'FAC' };
const warehouse = { ...factory, propertySubType: 'WAR' };
const shop = { ...factory, propertySubType: 'SHOP' };

testValidator('ramp', ValidateRampUseCase, [
  [warehouse, 'EmptyRamp'],
  [{ ...warehouse, unitDetailsRamp: false }, valid],
  [shop, valid],
]);
testValidator('ceiling', ValidateHighCeilingUseCase, [
  [factory, 'EmptyHighCeiling'],
  [{ ...factory, unitDetailsIsHighCeiling: true }, valid],
  [{ ...factory, unitDetailsIsHighCeiling: true, unitDetailsCeilingHeight: 99 }, valid],
  [
    { ...factory, unitDetailsIsHighCeiling: true, unitDetailsCeilingHeight: 99.5 },
    'InvalidCeilingHeight',
  ],
  [{ ...factory, unitDetailsIsHighCeiling: false, unitDetailsCeilingHeight: 100 }, valid],
  [shop, valid],
]);
testValidator('floor loading', ValidateFloorLoadingCategoryUseCase, [
  [warehouse, 'EmptyFloorLoadingCategory'],
  [shop, valid],
]);
testValidator('use', ValidatePropertyUseUseCase, [
  [factory, 'EmptyPropertyUse'],
  [warehouse, valid],
]);

testValidator('condition', ValidateConditionUseCase, [
  [shop, 'EmptyCondition'],
  [{ ...shop, propertySubType: 'CLAND' }, valid],
  [{ projectCategoryTypeCode: 'A' }, valid],
  [{ projectCategoryTypeCode: 'A' }, 'EmptyCondition', 'my'],
  [home, valid, 'my'],
  [shop, valid, 'th'],
]);
