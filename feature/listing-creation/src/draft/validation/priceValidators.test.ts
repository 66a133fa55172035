import { ValidatePricePerAreaUseCase, ValidatePriceUseCase } from './priceValidators';
import { testValidator } from './testing/testValidator';

const valid = 'success';
const rent = { listingTypeCode: 'RENT' };
const room = { ...rent, unitDetailsRentalType: 'ROOM' };

testValidator('price', ValidatePriceUseCase, [
  [{}, 'EmptyPrice'],
  [{ priceValue: 0 }, 'EmptyPrice'],
  [{ priceValue: 199_999 }, 'InvalidPrice: 200,000'],
  [{ priceValue: 200_000 }, valid],
  [{ ...rent, priceValue: 399 }, 'InvalidPrice: 400'],
  [{ ...room, priceValue: 199 }, 'InvalidPrice: 200'],
  [{ ...room, priceValue: 200 }, valid],
  [{ listingTypeCode: 'OPT', priceValue: 9999 }, 'InvalidPrice: 10,000', 'orl'],
  [{ ...room, priceValue: 499 }, 'InvalidPrice: 500', 'th'],
]);

const perArea = (priceValue: number, unitDetailsFloorSizeValue: number) => ({
  priceValue,
  unitDetailsFloorSizeValue,
});

testValidator('price per area', ValidatePricePerAreaUseCase, [
  [{ priceValue: 1 }, valid],
  [perArea(1_000_000, 3334), 'InvalidPricePerArea: 300'],
  [perArea(1_000_000, 3333), valid],
  [{ ...rent, ...perArea(1495, 1000) }, valid, 'th'],
  [{ ...rent, ...perArea(1494, 1000) }, 'InvalidPricePerArea: 1.50', 'th'],
  [perArea(95, 1000), valid, 'my'],
  [perArea(94, 1000), 'InvalidPricePerArea: 0.10', 'orl'],
]);
