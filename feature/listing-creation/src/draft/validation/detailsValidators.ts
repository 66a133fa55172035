import type { marketOf } from '@core/env';
import { FieldName, type ListingCreationEntity } from '@core/local-database';
import { type Codes, malaysianLand, malaysianLandOrOther, singaporeLand } from './propertySubTypes';
import { validatorOf } from './validatorOf';

type Draft = ListingCreationEntity;
type Market = ReturnType<typeof marketOf>;
const isResidential = (draft: Draft) => draft.projectCategoryTypeCode === 'R';
const isRoom = (draft: Draft) => draft.unitDetailsRentalType === 'ROOM';
const isAuction = (draft: Draft) =>
  draft.listingTypeSubTypeCode === 'AUC' || draft.auctionDateToggled === true;
const isHdb = (draft: Draft) => draft.propertySubType === 'HDB';
const isHdbSale = (draft: Draft) =>
  isResidential(draft) && draft.listingTypeCode === 'SALE' && isHdb(draft);

const industrial: Codes = ['FAC', 'LIGHT', 'WAR'];
const isIndustrial = (draft: Draft) => industrial.includes(draft.propertySubType);

const withoutBedrooms: Codes = ['BLAND', 'RLAND', 'LAND'];
export class InvalidBedroom extends Error {}
export const ValidateBedroomUseCase = validatorOf(
  FieldName.UnitDetailsBedrooms,
  (draft) =>
    isResidential(draft) &&
    !isAuction(draft) &&
    !isRoom(draft) &&
    !withoutBedrooms.includes(draft.propertySubType) &&
    !draft.unitDetailsBedrooms &&
    new InvalidBedroom(),
);

const areBathroomsAsked = {
  sg: ({ projectCategoryTypeCode, propertySubType }: Draft) =>
    projectCategoryTypeCode !== 'C' && !singaporeLand.includes(propertySubType),
  my: ({ propertySubType }: Draft) => !malaysianLandOrOther.includes(propertySubType),
  th: (draft: Draft) => isResidential(draft) || draft.propertySubType !== 'LAND',
};
export class InvalidBathroom extends Error {}
export const ValidateBathroomUseCase = validatorOf(
  FieldName.UnitDetailsBathrooms,
  (draft, { market }) =>
    !isAuction(draft) &&
    areBathroomsAsked[market](draft) &&
    draft.unitDetailsBathrooms === null &&
    new InvalidBathroom(),
);

export class InvalidRoomType extends Error {}
export const ValidateRoomTypeUseCase = validatorOf(
  FieldName.UnitDetailsRoomType,
  (draft) => isRoom(draft) && !draft.unitDetailsRoomType && new InvalidRoomType(),
);

export class InvalidRoomSize extends Error {}
export const ValidateRoomSizeUseCase = validatorOf(
  FieldName.UnitDetailsRoomSizeValue,
  (draft) => isRoom(draft) && !draft.unitDetailsRoomSizeValue && new InvalidRoomSize(),
);

export class EmptyHdbType extends Error {}
export const ValidateHdbTypeUseCase = validatorOf(
  FieldName.UnitDetailsHdbTypeCode,
  (draft) => isHdb(draft) && !draft.unitDetailsHdbTypeCode && new EmptyHdbType(),
);

export class EmptySellerResidency extends Error {}
export const ValidateSellerResidencyUseCase = validatorOf(
  FieldName.UnitDetailsSellerResidency,
  (draft) => isHdbSale(draft) && !draft.unitDetailsSellerResidency && new EmptySellerResidency(),
);

export class EmptyQuotaSpr extends Error {}
export const ValidateQuotaSprUseCase = validatorOf(
  FieldName.UnitDetailsQuotaSpr,
  (draft) =>
    isHdbSale(draft) &&
    draft.unitDetailsSellerResidency === 'SPR' &&
    draft.unitDetailsQuotaSpr === null &&
    new EmptyQuotaSpr(),
);

export class EmptyQuotaEthnic extends Error {}
export const ValidateQuotaEthnicUseCase = validatorOf(FieldName.UnitDetailsQuotaEthnic, (draft) => {
  const isAnswered = draft.unitDetailsSellerResidency && draft.unitDetailsQuotaEthnic !== null;
  return isHdbSale(draft) && !isAnswered && new EmptyQuotaEthnic();
});

export class EmptyMaxTenant extends Error {}
export const ValidateMaxTenantUseCase = validatorOf(
  FieldName.UnitDetailsMaxTenants,
  (draft) => isRoom(draft) && !draft.unitDetailsMaxTenants && new EmptyMaxTenant(),
);

export class EmptyTenantGender extends Error {}
export const ValidateTenantGenderUseCase = validatorOf(
  FieldName.UnitDetailsTenantGender,
  (draft) => isRoom(draft) && !draft.unitDetailsTenantGender && new EmptyTenantGender(),
);

const isFurnishingAsked = {
  sg: ({ propertySubType }: Draft) => !singaporeLand.includes(propertySubType),
  my: ({ propertySubType }: Draft) => !malaysianLand.includes(propertySubType),
  th: () => false,
};
export const isFurnishingMandatory = (draft: Draft, market: Market) =>
  isResidential(draft) && !isAuction(draft) && isFurnishingAsked[market](draft);

export class EmptyFurnishing extends Error {}
export const ValidateFurnishingUseCase = validatorOf(
  FieldName.UnitDetailsFurnishing,
  (draft, { market }) =>
    isFurnishingMandatory(draft, market) && !draft.unitDetailsFurnishing && new EmptyFurnishing(),
);

export class EmptyRamp extends Error {}
export const ValidateRampUseCase = validatorOf(
  FieldName.UnitDetailsRamp,
  (draft) => isIndustrial(draft) && draft.unitDetailsRamp === null && new EmptyRamp(),
);

export const MAX_CEILING_HEIGHT = 99;
export class EmptyHighCeiling extends Error {}
export class InvalidCeilingHeight extends Error {
  override readonly name = 'InvalidCeilingHeight';
}
export const ValidateHighCeilingUseCase = validatorOf(
  FieldName.UnitDetailsIsHighCeiling,
  (draft) => {
    const { unitDetailsIsHighCeiling: isHigh, unitDetailsCeilingHeight: height } = draft;
    if (!isIndustrial(draft)) return false;
    if (isHigh === null) return new EmptyHighCeiling();
    return isHigh && (height ?? 0) > MAX_CEILING_HEIGHT && new InvalidCeilingHeight();
  },
);

export class EmptyFloorLoadingCategory extends Error {}
export const ValidateFloorLoadingCategoryUseCase = validatorOf(
  FieldName.UnitDetailsFloorLoadingCategory,
  (draft) =>
    isIndustrial(draft) &&
    draft.unitDetailsFloorLoadingCategory === null &&
    new EmptyFloorLoadingCategory(),
);

const withPropertyUse: Codes = ['FAC', 'LIGHT'];
export class EmptyPropertyUse extends Error {}
export const ValidatePropertyUseUseCase = validatorOf(
  FieldName.UnitDetailsPropertyUse,
  (draft) =>
    withPropertyUse.includes(draft.propertySubType) &&
    !draft.unitDetailsPropertyUse &&
    new EmptyPropertyUse(),
);

const malaysianWithoutCondition: Codes = ['CLAND', 'ALAND', 'ILAND', 'OTHER'];
const isConditionAsked = {
  sg: ({ projectCategoryTypeCode, propertySubType }: Draft) =>
    projectCategoryTypeCode === 'C' && !singaporeLand.includes(propertySubType),
  my: (draft: Draft) =>
    !isResidential(draft) && !malaysianWithoutCondition.includes(draft.propertySubType),
  th: () => false,
};
export const isConditionMandatory = (draft: Draft, market: Market) =>
  isConditionAsked[market](draft);

export class EmptyCondition extends Error {}
export const ValidateConditionUseCase = validatorOf(
  FieldName.UnitDetailsCondition,
  (draft, { market }) =>
    isConditionMandatory(draft, market) &&
    draft.unitDetailsCondition === null &&
    new EmptyCondition(),
);
