import { BuildProfile, type BuildProfileId } from '@core/env';
import { type FieldName, getFieldsConfig, type ListingCreationEntity } from '@core/local-database';
import type { FieldsVisibility } from '../../base/FieldsVisibility';
import { ProjectType } from '../../base/ProjectType';
import { ListingEditPermissionsKey } from '../listings-wrapper/ListingEditPermissionsKey';
import { sanitizeFloor } from '../pricing/sanitizeFloor';
import { type Answers, answersOf } from './answersOf';
import { checkIsFieldEditable } from './checkIsFieldEditable';
import {
  commonSections,
  isAuctioned,
  optionToBuy,
  parkingFeeOf,
  type Say,
  TOWNSHIP_LEVEL,
} from './commonSections';
import { convertDescription, convertHeadline } from './listingTexts';
import { removeEmpty } from './nested';
import { permissionKeys } from './permissionKeys';
import { stringToArray } from './stringToArray';

type IsEditable = (field: FieldName) => boolean;
type Draft = ListingCreationEntity;
type LocationField = 'region' | 'state' | 'district' | 'city' | 'area' | 'township';

/**
 * What an edited draft changes on its listing. What the agent may not change is left out; what no
 * longer shows becomes null.
 */
export function constructUpdateListingPayload(
  currentListing: Draft,
  visibility: FieldsVisibility,
  profile: BuildProfileId,
) {
  const draft = answersOf(currentListing);
  const fieldsConfig = getFieldsConfig(profile);
  const isEditable: IsEditable = (fieldName) =>
    checkIsFieldEditable({
      fieldsConfig,
      fieldName,
      fieldKey: permissionKeys[fieldName],
      currentListing,
      listingEditPermissions: currentListing.listingEditPermissions,
      allFieldsVisibility: visibility,
    });
  const say: Say = (isShown, answer, field) => {
    if (field && !isEditable(field)) return undefined;
    return isShown ? (answer ?? null) : null;
  };

  const { isReferenceNumberVisible, isReferenceNoteVisible, isParkingFeeVisible } = visibility;
  return removeEmpty({
    ...commonSections(draft, visibility, profile, say),
    listingType: listingTypeOf(draft, visibility, isEditable),
    location: locationOf(currentListing, visibility, isEditable, say),
    headlines:
      draft.primaryHeadlineText && isEditable('primaryHeadlineText')
        ? convertHeadline(currentListing)
        : undefined,
    descriptions:
      draft.primaryDescriptionText && isEditable('primaryDescriptionText')
        ? convertDescription(currentListing)
        : undefined,
    project: projectOf(currentListing, visibility, profile, isEditable, say),
    referenceNumber: (isReferenceNumberVisible && draft.referenceNumber) || null,
    referenceNote: isReferenceNoteVisible ? draft.referenceNote || null : undefined,
    parkingFee: say(isParkingFeeVisible, parkingFeeOf(draft), 'parkingFee'),
  });
}

function listingTypeOf(
  draft: Answers,
  { isAuctionVisible }: FieldsVisibility,
  isEditable: IsEditable,
) {
  if (draft.listingTypeCode === 'OPT') return optionToBuy;
  if (!isEditable('listingTypeCode')) return undefined;
  const auction = isAuctionVisible && isAuctioned(draft) ? 'AUC' : null;
  return {
    code: draft.listingTypeCode,
    subTypeCode: isEditable('listingTypeSubTypeCode') ? auction : undefined,
  };
}

function locationOf(draft: Draft, visibility: FieldsVisibility, isEditable: IsEditable, say: Say) {
  const { isAddressBlockVisible, isAddressFloorVisible, isAddressUnitVisible } = visibility;
  const isMasked = Boolean(visibility.isMaskUnitNumberVisible && draft.locationMaskUnitNumber);
  return {
    address: {
      postalCode: isEditable('postalCode') ? draft.postalCode : undefined,
      block: say(isAddressBlockVisible, draft.locationAddressBlock, 'locationAddressBlock'),
      floor: say(
        isAddressFloorVisible,
        sanitizeFloor(draft.locationAddressFloor),
        'locationAddressFloor',
      ),
      unit: say(isAddressUnitVisible, draft.locationAddressUnit, 'locationAddressUnit'),
      maskLocation: visibility.isMaskedLocationVisible ? Boolean(draft.maskedLocation) : undefined,
      maskUnitNumber: isEditable('locationMaskUnitNumber') ? isMasked : undefined,
    },
    street: visibility.isStreetVisible && isEditable('street') ? draft.street : undefined,
    hdbEstate: hdbEstateOf(draft, visibility, isEditable),
  };
}

/** An estate that the agent may not change stays as it is. */
function hdbEstateOf(
  { hdbEstate }: Draft,
  { isHDBVisible }: FieldsVisibility,
  isEditable: IsEditable,
) {
  if (!isEditable('hdbEstate')) return hdbEstate ? undefined : null;
  return { code: isHDBVisible && hdbEstate ? Number(hdbEstate) : null };
}

function projectOf(
  draft: Draft,
  visibility: FieldsVisibility,
  profile: BuildProfileId,
  isEditable: IsEditable,
  say: Say,
) {
  const isNameEditable = isEditable('locationText');
  const property = {
    subType: say(visibility.isPropertySubTypeVisible, draft.propertySubType, 'propertySubType'),
    unitType: say(visibility.isPropertyUnitTypeVisible, draft.propertyUnitType, 'propertyUnitType'),
  };
  if (draft.projectIsVerified) {
    const hasAddress = visibility.isProjectLocationIdVisible && draft.projectLocationId;
    const verified = {
      property,
      id: isNameEditable ? draft.projectId : undefined,
      locationId: isNameEditable && hasAddress ? Number(draft.projectLocationId) : undefined,
    };
    return removeEmpty(verified) && { type: ProjectType.Verified, metaByType: { verified } };
  }

  const { isCompletionYearVisible, isNumberOfFloorVisible } = visibility;
  const mayChangePoint =
    draft.listingEditPermissions?.[ListingEditPermissionsKey.GoogleMapsPlusCode] ?? true;
  const unverified = {
    name: isNameEditable ? draft.locationText?.trim() : undefined,
    names: namesOf(draft, visibility, profile),
    tenureCode: visibility.isTenureVisible ? draft.tenure : undefined,
    completionYear: isCompletionYearVisible ? numberSaid(draft.completionYear) : undefined,
    facilities: visibility.isPropertyFacilitiesVisible
      ? (stringToArray(draft.propertyFacilities) ?? null)
      : undefined,
    locationLevels: locationLevelsOf(draft, visibility, isEditable),
    property,
    locationPoint: mayChangePoint ? { lat: draft.latitude, lon: draft.longitude } : undefined,
    floors: isNumberOfFloorVisible ? numberSaid(draft.projectFloors) : undefined,
  };
  return { type: ProjectType.Unverified, metaByType: { unverified } };
}

/** An answer that was deleted is null, or buyers would go on seeing it. */
const numberSaid = (answer: string | number | null) =>
  answer === null || answer === '' ? null : Number(answer) || undefined;

function namesOf(
  { propertyName, alternatePropertyName }: Draft,
  { isPropertyNameVisible, isPropertyAlternateNameVisible }: FieldsVisibility,
  profile: BuildProfileId,
) {
  const names = [
    {
      text: isPropertyNameVisible && propertyName,
      locale: profile === BuildProfile.Thailand ? 'th' : 'en',
    },
    { text: isPropertyAlternateNameVisible && alternatePropertyName?.trim(), locale: 'en' },
  ].filter(({ text }) => text);
  return names.length > 0 ? names : undefined;
}

function locationLevelsOf(draft: Draft, visibility: FieldsVisibility, isEditable: IsEditable) {
  const { isRegionVisible, isStateVisible, isDistrictVisible } = visibility;
  const { isCityVisible, isAreaVisible, isTownshipVisible, isTownshipTextVisible } = visibility;
  const level = (field: LocationField, isShown: boolean | undefined) =>
    isShown && isEditable(field) ? draft[field] : undefined;

  const isTownshipOpen = isEditable('township');
  const isTextOpen = isEditable('townshipText');
  const isOutsideTownships = draft.listingInTownship === true && isEditable('listingInTownship');
  const township = level('township', isTownshipVisible);
  const city = level('city', isCityVisible);
  const levels = {
    level200Id: level('region', isRegionVisible),
    level300Id: level('state', isStateVisible),
    level500Id: level('district', isDistrictVisible),
    level600Id: city === undefined ? level('area', isAreaVisible) : city,
  };

  if (township && township !== 'other') {
    return { ...levels, level700Id: township, customLevels: null };
  }
  const noTownship = isTownshipOpen ? null : undefined;
  if (isOutsideTownships || (isTownshipTextVisible && isTextOpen)) {
    const custom = isOutsideTownships
      ? { noDataForCertainLevel: true, customText: null }
      : { noDataForCertainLevel: null, customText: draft.townshipText ?? '' };
    return {
      ...levels,
      level700Id: noTownship,
      customLevels: [{ level: TOWNSHIP_LEVEL, ...custom }],
    };
  }
  return !isTownshipTextVisible && (isTownshipOpen || isTextOpen)
    ? { ...levels, level700Id: noTownship, customLevels: null }
    : levels;
}
