import type { FieldRules, Market } from '../FieldConfig';
import { fieldList } from '../fieldList';
import {
  always,
  commonFields,
  hasUnit,
  nonResidential,
  onlyEditable,
  residentialRent,
  wholeUnit,
  withoutProject,
} from './commonFields';

const hdbSale: FieldRules = {
  dependencyMap: {
    projectCategoryTypeCode: ['R'],
    listingTypeCode: ['SALE'],
    propertySubType: ['HDB'],
  },
};
const commercial: FieldRules = {
  ...hasUnit,
  dependencyMap: { projectCategoryTypeCode: nonResidential },
};
const industrial: FieldRules = { dependencyMap: { propertySubType: ['FAC', 'LIGHT', 'WAR'] } };
const withLand: FieldRules = {
  dependencyMap: { propertyType: ['L', 'D', 'G'] },
  excludedFromMap: { unitDetailsRentalType: ['ROOM'] },
};

export const singapore: Market = {
  previewUrl: '/listing/{{listingId}}/preview',
  fieldsConfig: fieldList({
    ...commonFields,
    listerName: always,
    listerMobile: always,
    listerPhone: always,
    listerEmail: always,
    listerLicense: always,

    district: withoutProject,
    hdbEstate: { ...withoutProject, dependencyMap: { propertySubType: ['HDB'] } },

    unitDetailsHdbTypeCode: { dependencyMap: { propertySubType: ['HDB'] } },
    unitDetailsLandSizeValue: withLand,
    // There is no choice of units, but a size says nothing without its unit.
    unitDetailsLandSizeUom: onlyEditable,
    unitDetailsLandWidthValue: withLand,
    unitDetailsLandLengthValue: withLand,
    locationAddressBlock: hasUnit,
    locationAddressFloor: hasUnit,
    locationAddressUnit: hasUnit,
    locationMaskUnitNumber: hasUnit,
    unitDetailsSellerResidency: hdbSale,
    unitDetailsSellerEthnic: hdbSale,
    unitDetailsQuotaSpr: { dependencyMap: { unitDetailsSellerResidency: ['SPR'] } },
    unitDetailsQuotaEthnic: hdbSale,
    unitDetailsTenantEligibility: residentialRent,
    unitDetailsCondition: commercial,
    unitDetailsRamp: industrial,
    unitDetailsIsHighCeiling: industrial,
    unitDetailsCeilingHeight: { dependencyMap: { unitDetailsIsHighCeiling: [true] } },
    unitDetailsFloorLoadingCategory: industrial,
    unitDetailsFloorLoadingCapacity: industrial,
    unitDetailsPropertyUse: { dependencyMap: { propertySubType: ['FAC', 'LIGHT'] } },
    unitDetailsElectricityPhase: commercial,
    unitDetailsElectricitySupply: commercial,
    unitDetailsLiftCargo: commercial,
    unitDetailsLiftTotalPassenger: commercial,
    unitDetailsLiftCapacity: commercial,
    unitDetailsCentralAircon: commercial,
    unitDetailsCentralAirconHours: commercial,

    priceMaintenanceFee: wholeUnit,
    priceInsights: { ...wholeUnit, dependencyMap: { projectCategoryTypeCode: ['R'] } },

    referenceNote: always,
  }),
};
