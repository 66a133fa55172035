import {
  ValidateFloorSizeDimensionUseCase,
  ValidateFloorSizeUseCase,
  ValidateLandAreaDimensionUseCase,
  ValidateLandAreaUseCase,
} from './sizeValidators';
import { testValidator } from './testing/testValidator';

const valid = 'success';
const room = { unitDetailsRentalType: 'ROOM' };
const floor = (unitDetailsFloorSizeValue: number) => ({ unitDetailsFloorSizeValue });

testValidator('floor size', ValidateFloorSizeUseCase, [
  [{}, 'Error: empty_error'],
  [floor(0), 'Error: empty_error'],
  [floor(49), 'Error: min_floor_size_error'],
  [floor(50), valid],
  [{ listingTypeCode: 'OPT' }, valid],
  [{ propertySubType: 'CBLOC' }, valid],
  [floor(19), 'Error: min_floor_size_error', 'my'],
  [floor(20), valid, 'orl'],
  [{ propertySubType: 'OTHER' }, valid, 'my'],
  [floor(1), valid, 'th'],
  [{ propertySubType: 'LAND' }, valid, 'th'],
  [room, valid, 'th'],
]);

testValidator('sides of the floor', ValidateFloorSizeDimensionUseCase, [
  [{}, valid],
  [{ unitDetailsFloorLengthValue: 10 }, 'EmptyFloorSizeWidth'],
  [{ unitDetailsFloorWidthValue: 10, unitDetailsFloorLengthValue: 0 }, 'EmptyFloorSizeLength'],
  [{ unitDetailsFloorWidthValue: 10, ...room }, valid],
  [{ unitDetailsFloorWidthValue: 10, propertySubType: 'OTHER' }, valid],
]);

const landed = { listingTypeCode: 'SALE', propertyType: 'L' };
const area = (unitDetailsLandSizeUom: string, unitDetailsLandSizeValue: number) => ({
  ...landed,
  unitDetailsLandSizeUom,
  unitDetailsLandSizeValue,
});

testValidator('land area', ValidateLandAreaUseCase, [
  [landed, 'InvalidLandArea'],
  [area('sqft', 0), 'LandAreaMinSqftNotReached'],
  [area('sqft', 19), 'LandAreaMinSqftNotReached'],
  [area('sqft', 20.5), 'LandAreaMinSqftNotReached'],
  [area('sqft', 20), valid],
  [area('acre', 0.005), 'LandAreaMinAcreNotReached'],
  [area('acre', 0.01), valid],
  [area('acre', 1.25), valid],
  [area('acre', 1.255), 'LandAreaMinAcreNotReached'],
  [area('sqm', 0), valid],
  [{ ...landed, ...room }, valid],
  [{ listingTypeCode: 'SALE', propertyType: 'A' }, valid],
  [{ propertySubType: 'SOHO' }, valid, 'my'],
  [{ propertySubType: 'RET' }, 'InvalidLandArea', 'orl'],
  [{ propertySubType: 'RET' }, valid, 'th'],
]);

testValidator('sides of the land', ValidateLandAreaDimensionUseCase, [
  [{ unitDetailsLandLengthValue: 10 }, 'EmptyLandAreaWidth'],
  [{ unitDetailsLandWidthValue: 10 }, 'EmptyLandAreaLength'],
  [{ unitDetailsLandWidthValue: 10, unitDetailsLandLengthValue: 10 }, valid],
  [{ unitDetailsLandWidthValue: 10, propertySubType: 'APT' }, valid],
]);
