import type { marketOf } from '@core/env';
import { FieldName, type ListingCreationEntity } from '@core/local-database';
import { type Codes, malaysianLandOrOther, singaporeLand } from './propertySubTypes';
import { validatorOf } from './validatorOf';

type IsAsked = {
  readonly [M in ReturnType<typeof marketOf>]: (draft: ListingCreationEntity) => boolean;
};

const isRoom = (draft: ListingCreationEntity) => draft.unitDetailsRentalType === 'ROOM';

const saleOrRent: Codes = ['SALE', 'RENT'];
export const minFloorSize = { sg: 50, my: 20, th: 1 };
const isFloorSizeAsked: IsAsked = {
  sg: ({ listingTypeCode, propertySubType }) =>
    (!listingTypeCode || saleOrRent.includes(listingTypeCode)) &&
    !singaporeLand.includes(propertySubType),
  my: ({ propertySubType }) => !malaysianLandOrOther.includes(propertySubType),
  th: ({ propertySubType }) => propertySubType !== 'LAND',
};

export const ValidateFloorSizeUseCase = validatorOf(
  FieldName.UnitDetailsFloorSizeValue,
  (draft, { market }) => {
    const size = draft.unitDetailsFloorSizeValue;
    if (isRoom(draft) || !isFloorSizeAsked[market](draft)) return false;
    if (!size) return new Error('empty_error');
    return size < minFloorSize[market] && new Error('min_floor_size_error');
  },
);

export class EmptyFloorSizeWidth extends Error {}
export class EmptyFloorSizeLength extends Error {}
export const ValidateFloorSizeDimensionUseCase = validatorOf(
  FieldName.UnitDetailsFloorWidthValue,
  (draft) => {
    const { unitDetailsFloorWidthValue: width, unitDetailsFloorLengthValue: length } = draft;
    if (isRoom(draft) || malaysianLandOrOther.includes(draft.propertySubType)) return false;
    if (length && !width) return new EmptyFloorSizeWidth();
    return width && !length && new EmptyFloorSizeLength();
  },
);

const flats: Codes = ['CONDO', 'SRES', 'FLAT', 'APT'];
const landed: Codes = ['L', 'D'];
const malaysianUnits: Codes = [
  ...flats,
  ...['OFF', 'SHOP', 'SHOPO', 'RTLSP', 'RTLOF', 'SOFO', 'SOHO', 'SOVO'],
];
const thaiUnits: Codes = ['APT', 'CONDO', 'OFF', 'RET'];
/** Of a kind that is no longer offered nobody knows whether it ought to have land. */
const isOfOldKind = ({ listingId, propertyType }: ListingCreationEntity) =>
  Boolean(listingId) && !propertyType;
export const isLandAreaAsked: IsAsked = {
  sg: ({ listingTypeCode, propertyType }) =>
    saleOrRent.includes(listingTypeCode) && landed.includes(propertyType),
  my: (draft) => !isOfOldKind(draft) && !malaysianUnits.includes(draft.propertySubType),
  th: (draft) => !isOfOldKind(draft) && !thaiUnits.includes(draft.propertySubType),
};

export class InvalidLandArea extends Error {}
export class LandAreaMinSqftNotReached extends Error {}
export class LandAreaMinAcreNotReached extends Error {}
export const ValidateLandAreaUseCase = validatorOf(
  FieldName.UnitDetailsLandSizeValue,
  (draft, { market }) => {
    const { unitDetailsLandSizeValue: size, unitDetailsLandSizeUom: unit } = draft;
    if (isRoom(draft) || !isLandAreaAsked[market](draft)) return false;
    if (size === null || Number.isNaN(size)) return new InvalidLandArea();

    const decimals = String(size).split('.')[1] ?? '';
    if (unit === 'sqft') return (decimals || size < 20) && new LandAreaMinSqftNotReached();
    if (unit === 'acre') {
      return (decimals.length > 2 || size < 0.01) && new LandAreaMinAcreNotReached();
    }
    return false;
  },
);

export class EmptyLandAreaWidth extends Error {}
export class EmptyLandAreaLength extends Error {}
export const ValidateLandAreaDimensionUseCase = validatorOf(
  FieldName.UnitDetailsLandWidthValue,
  (draft) => {
    const { unitDetailsLandWidthValue: width, unitDetailsLandLengthValue: length } = draft;
    if (isRoom(draft) || flats.includes(draft.propertySubType)) return false;
    if (length && !width) return new EmptyLandAreaWidth();
    return width && !length && new EmptyLandAreaLength();
  },
);
