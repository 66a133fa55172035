import { BuildProfile, type BuildProfileId } from '@core/env';
import { getFieldsConfig, type ListingCreationEntity } from '@core/local-database';
import type { FieldsVisibility } from '../../base/FieldsVisibility';
import { ProjectType } from '../../base/ProjectType';
import { sanitizeFloor } from '../pricing/sanitizeFloor';
import { type Answers, answersOf } from './answersOf';
import { checkIsFieldEditable } from './checkIsFieldEditable';
import {
  commonSections,
  isAuctioned,
  optionToBuy,
  parkingFeeOf,
  TOWNSHIP_LEVEL,
} from './commonSections';
import { convertDescription, convertHeadline } from './listingTexts';
import { removeEmpty } from './nested';
import { stringToArray } from './stringToArray';

/** The listing that a draft becomes. It says what the agent sees on the steps. */
export function constructCreateListingPayload(
  currentListing: ListingCreationEntity,
  visibility: FieldsVisibility,
  profile: BuildProfileId,
  defaultLandAreaUnit?: string,
) {
  const draft = answersOf(currentListing);
  if (draft.unitDetailsLandSizeValue) draft.unitDetailsLandSizeUom ||= defaultLandAreaUnit;

  const fieldsConfig = getFieldsConfig(profile);
  const isEditable = (fieldName: 'street' | 'hdbEstate') =>
    checkIsFieldEditable({
      fieldsConfig,
      fieldName,
      currentListing,
      allFieldsVisibility: visibility,
    });
  return removeEmpty({
    ...commonSections(draft, visibility, profile, (isShown, answer) =>
      isShown ? answer : undefined,
    ),
    listingType: listingTypeOf(draft, visibility),
    referenceNumber: (visibility.isReferenceNumberVisible && draft.referenceNumber) || undefined,
    referenceNote: (visibility.isReferenceNoteVisible && draft.referenceNote) || undefined,
    location: {
      address: addressOf(draft, visibility),
      street:
        visibility.isStreetVisible && isEditable('street') ? currentListing.street : undefined,
      hdbEstate: {
        code: (visibility.isHDBVisible && isEditable('hdbEstate') && draft.hdbEstate) || undefined,
      },
    },
    project: projectOf(draft, visibility, profile),
    parkingFee: visibility.isParkingFeeVisible ? parkingFeeOf(draft) : undefined,
    headlines: convertHeadline(currentListing),
    descriptions: convertDescription(currentListing),
  });
}

/** An auction or an option to buy is a sale of its own kind. */
function listingTypeOf(draft: Answers, { isAuctionVisible }: FieldsVisibility) {
  if (draft.listingTypeCode === 'OPT') return optionToBuy;
  const subTypeCode = isAuctionVisible && isAuctioned(draft) ? 'AUC' : undefined;
  return { code: draft.listingTypeCode, subTypeCode };
}

function addressOf(draft: Answers, visibility: FieldsVisibility) {
  const { isAddressBlockVisible, isAddressFloorVisible, isAddressUnitVisible } = visibility;
  const address = {
    postalCode: visibility.isPostalCodeVisible ? draft.postalCode : undefined,
    maskLocation: visibility.isMaskedLocationVisible ? Boolean(draft.maskedLocation) : undefined,
    block: isAddressBlockVisible ? draft.locationAddressBlock : undefined,
    floor: isAddressFloorVisible ? sanitizeFloor(draft.locationAddressFloor) : undefined,
    unit: isAddressUnitVisible ? draft.locationAddressUnit : undefined,
    maskUnitNumber: visibility.isMaskUnitNumberVisible ? draft.locationMaskUnitNumber : false,
  };
  // Hiding alone says nothing of a place.
  return Object.values(address).some((part) => part !== undefined && part !== false)
    ? address
    : undefined;
}

function projectOf(draft: Answers, visibility: FieldsVisibility, profile: BuildProfileId) {
  const property = {
    subType: visibility.isPropertySubTypeVisible ? draft.propertySubType : undefined,
    unitType: visibility.isPropertyUnitTypeVisible ? draft.propertyUnitType : undefined,
  };
  if (draft.projectIsVerified) {
    const verified = { id: draft.projectId, locationId: draft.projectLocationId, property };
    return { type: ProjectType.Verified, metaByType: { verified } };
  }

  const { latitude: lat, longitude: lon } = draft;
  const floors = draft.projectFloors ?? draft.projectDerivedInfoTotalFloors;
  const unverified = {
    completionYear:
      visibility.isCompletionYearVisible && draft.completionYear
        ? Number.parseInt(String(draft.completionYear), 10)
        : undefined,
    tenureCode: visibility.isTenureVisible ? draft.tenure : undefined,
    floors: visibility.isNumberOfFloorVisible ? floors : undefined,
    name: draft.propertyName || draft.locationText,
    names: namesOf(draft, profile),
    property,
    facilities: visibility.isPropertyFacilitiesVisible
      ? stringToArray(draft.propertyFacilities)
      : undefined,
    locationLevels: locationLevelsOf(draft, visibility, profile),
    locationPoint: lat && lon ? { lat, lon } : undefined,
  };
  return { type: ProjectType.Unverified, metaByType: { unverified } };
}

function namesOf({ propertyName, alternatePropertyName }: Answers, profile: BuildProfileId) {
  const own = profile === BuildProfile.Thailand ? 'th' : 'en';
  const names = [
    { locale: own, text: propertyName?.trim() },
    { locale: 'en', text: alternatePropertyName?.trim() },
  ].filter(({ text }) => text);
  return names.length > 0 ? names : undefined;
}

function locationLevelsOf(draft: Answers, visibility: FieldsVisibility, profile: BuildProfileId) {
  const state = visibility.isStateVisible ? draft.state : undefined;
  const levels =
    profile === BuildProfile.Singapore
      ? {
          level200Id: state,
          level500Id: visibility.isDistrictVisible ? draft.district : undefined,
        }
      : { level300Id: state, level600Id: visibility.isCityVisible ? draft.city : undefined };

  const { township, townshipText = '', listingInTownship: isOutsideTownships } = draft;
  if (township && township !== 'other') return { ...levels, level700Id: township };
  if (!visibility.isTownshipTextVisible && !isOutsideTownships) return levels;
  return {
    ...levels,
    level700Id: null,
    customLevels: [
      isOutsideTownships
        ? { level: TOWNSHIP_LEVEL, noDataForCertainLevel: true, customText: null }
        : { level: TOWNSHIP_LEVEL, customText: townshipText },
    ],
  };
}
