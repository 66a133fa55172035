import { formatNumber } from '@core/i18n/format';
import { FieldName, type ListingCreationEntity } from '@core/local-database';
import { validatorOf } from './validatorOf';

const isRent = (draft: ListingCreationEntity) => draft.listingTypeCode === 'RENT';

const minPrices = {
  sg: { sale: 200_000, unit: 400, room: 200 },
  my: { sale: 10_000, unit: 200, room: 100 },
  th: { sale: 100_000, unit: 500, room: 500 },
};

export class EmptyPrice extends Error {}
/** Its message is the lowest price that will do. */
export class InvalidPrice extends Error {}
export const ValidatePriceUseCase = validatorOf(FieldName.PriceValue, (draft, { market }) => {
  if (!draft.priceValue) return new EmptyPrice();

  const rental = draft.unitDetailsRentalType === 'ROOM' ? 'room' : 'unit';
  const minPrice = minPrices[market][isRent(draft) ? rental : 'sale'];
  return draft.priceValue < minPrice && new InvalidPrice(formatNumber(minPrice));
});

const minPricesPerArea = {
  sg: { sale: '300', rent: '1.50' },
  my: { sale: '0.10', rent: '0.10' },
  th: { sale: '300', rent: '1.50' },
};

/** Its message is the lowest price per unit of floor area that will do. */
export class InvalidPricePerArea extends Error {}
export const ValidatePricePerAreaUseCase = validatorOf(
  FieldName.PricePerSqft,
  (draft, { market }) => {
    const { priceValue, unitDetailsFloorSizeValue: floorSize } = draft;
    if (!priceValue || !floorSize) return false;

    const minimum = minPricesPerArea[market][isRent(draft) ? 'rent' : 'sale'];
    const pricePerArea = Math.round((priceValue * 100) / floorSize) / 100;
    return pricePerArea < Number(minimum) && new InvalidPricePerArea(minimum);
  },
);
