import type { FieldRules, FieldTable } from '../FieldConfig';

export const always: FieldRules = {};

/** Can be edited, while no step shows it by itself and no check asks for it. */
export const onlyEditable: FieldRules = { dependencyMap: { listingTypeCode: ['NONE'] } };

/** Comes from the project that was chosen. */
export const ofProject: FieldRules = { readOnlyMap: { projectIsVerified: [true] } };

/** The project that was chosen has it already. */
export const withoutProject: FieldRules = { excludedFromMap: { projectIsVerified: [true] } };

export const nonResidential = ['C', 'I', 'A'];

/** Land, and blocks that are sold as one: there is no unit to describe. */
const land = ['LAND', 'BLAND', 'RLAND', 'CLAND', 'ALAND', 'ILAND', 'CBLOC'];
export const hasUnit: FieldRules = { excludedFromMap: { propertySubType: land } };

/** A room that is let on its own has no size and no rooms of a whole unit. */
export const wholeUnit: FieldRules = {
  excludedFromMap: { propertySubType: land, unitDetailsRentalType: ['ROOM'] },
};
export const roomRental: FieldRules = { dependencyMap: { unitDetailsRentalType: ['ROOM'] } };
export const residentialRent: FieldRules = {
  dependencyMap: { projectCategoryTypeCode: ['R'], listingTypeCode: ['RENT'] },
};

/** The fields that work alike in every market. */
export const commonFields: FieldTable = {
  projectCategoryTypeCode: always,
  listingTypeCode: always,
  unitDetailsRentalType: residentialRent,
  datesAvailable: always,
  unitDetailsIsAvailableNow: always,
  leaseCode: { dependencyMap: { listingTypeCode: ['RENT'] } },
  cobroke: always,
  referenceNumber: always,

  projectIsVerified: always,
  projectLocationId: { dependencyMap: { projectIsVerified: [true] } },
  locationText: always,
  propertyName: always,
  propertyType: always,
  propertySubType: always,
  street: always,
  postalCode: always,
  tenure: ofProject,
  completionYear: ofProject,
  direction: always,

  unitDetailsBedrooms: { ...wholeUnit, dependencyMap: { projectCategoryTypeCode: ['R'] } },
  unitDetailsRoomType: roomRental,
  unitDetailsRoomSizeValue: roomRental,
  unitDetailsBathrooms: hasUnit,
  unitDetailsExtrarooms: { ...wholeUnit, dependencyMap: { projectCategoryTypeCode: ['R'] } },
  unitDetailsFloorSizeValue: wholeUnit,
  unitDetailsFloorSizeUom: wholeUnit,
  unitDetailsFloorWidthValue: wholeUnit,
  unitDetailsFloorLengthValue: wholeUnit,
  unitDetailsFloorLevel: { excludedFromMap: { propertySubType: land, propertyType: ['L', 'D'] } },
  projectFloors: { ...hasUnit, ...ofProject },
  unitDetailsMaxTenants: roomRental,
  unitDetailsTenantGender: roomRental,
  unitDetailsOwnerStays: roomRental,
  unitDetailsCookingType: roomRental,
  unitDetailsPetFriendly: roomRental,
  unitDetailsWifiIncluded: roomRental,
  unitDetailsUtilitiesIncluded: roomRental,
  unitDetailsVisitorsAllowed: roomRental,
  unitDetailsParkingSpots: hasUnit,
  parkingFee: { ...hasUnit, dependencyMap: { listingTypeCode: ['RENT'] } },
  unitDetailsFurnishing: { ...hasUnit, dependencyMap: { projectCategoryTypeCode: ['R'] } },
  unitDetailsFurnishingDetails: { ...hasUnit, dependencyMap: { projectCategoryTypeCode: ['R'] } },
  unitDetailsFeatures: hasUnit,

  priceType: always,
  priceValue: always,
  pricePerSqft: wholeUnit,

  primaryHeadlineText: always,
  primaryDescriptionText: always,
};
