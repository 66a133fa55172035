import { BuildProfile, type BuildProfileId } from '@core/env';
import type { ListingCreationEntity } from '@core/local-database';
import { ProjectType } from '../../base/ProjectType';
import type { ServiceListing, ServiceProject } from '../listings-wrapper/ServiceListing';
import { draftMediaOf } from '../media/draftMediaOf';
import { placeId } from '../places/placeId';
import { plain } from './answerForms';
import { closablePlaces, openPlaces, ownPlaces } from './answerPlaces';
import { listerAnswers } from './lister';
import { getHeadlineDescription } from './listingTexts';
import { valueAt } from './nested';

type Draft = Partial<ListingCreationEntity>;

/** What the draft holds of a listing that is to be edited: the payloads, read backwards. */
export function draftOfListing(listing: ServiceListing, profile: BuildProfileId): Draft {
  const { listingType, location, project, media } = listing;
  const subType = listingType?.subTypeCode;
  const { address, street, hdbEstate } = location ?? {};
  const answers = [...openPlaces, ...ownPlaces, ...closablePlaces].map(
    ([path, field, , form = plain]) => [field, form.read(valueAt(listing, path))],
  );
  return {
    ...Object.fromEntries(answers),
    listingId: listing.id,
    listingVersion: listing.version,
    statusCode: listing.statusCode,
    postedOnBrands: listing.postedOnBrands,
    listingTypeCode: subType === 'OPT' ? 'OPT' : listingType?.code,
    listingTypeSubTypeCode: subType,
    auctionDateToggled: subType === 'AUC',
    referenceNumber: listing.referenceNumber,
    referenceNote: listing.referenceNote,
    parkingFee: listing.parkingFee,
    ...listerAnswers(listing),
    ...textsOf(listing, profile),

    postalCode: address?.postalCode,
    maskedLocation: address?.maskLocation,
    locationAddressBlock: address?.block,
    locationAddressFloor: address?.floor,
    locationAddressUnit: address?.unit,
    locationMaskUnitNumber: address?.maskUnitNumber,
    street,
    hdbEstate: hdbEstate?.code == null ? null : String(hdbEstate.code),
    projectIsVerified: project?.type === ProjectType.Verified,
    projectType: project?.type,
    ...projectAnswers(project?.metaByType?.[project.type] ?? {}, profile),

    ...draftMediaOf(media),
    mediaIncluded: media?.included ?? [],
    mediaExcluded: media?.excluded ?? [],
  };
}

function textsOf(listing: ServiceListing, profile: BuildProfileId): Draft {
  const text = (isPrimary: boolean, isHeadline: boolean) =>
    getHeadlineDescription(listing, isPrimary, isHeadline, profile);
  const texts = {
    primaryHeadline: text(true, true),
    primaryDescription: text(true, false),
    secondaryHeadline: text(false, true),
    secondaryDescription: text(false, false),
  };
  return Object.fromEntries(
    Object.entries(texts).flatMap(([name, entry]) => [
      [`${name}Text`, entry?.text],
      [`${name}Locale`, entry?.locale],
      [`${name}Brand`, entry?.brand],
    ]),
  );
}

function projectAnswers(project: ServiceProject, profile: BuildProfileId): Draft {
  const { property, name, names = [], locationLevels: levels, locationPoint } = project;
  const isSingapore = profile === BuildProfile.Singapore;
  const ownName =
    profile === BuildProfile.Thailand ? names.find(({ locale }) => locale === 'th') : names[0];
  const custom = levels?.customLevels?.[0];
  // Outside of all townships the draft holds an empty code.
  const withoutCode = custom?.noDataForCertainLevel ? '' : custom && 'other';
  return {
    projectId: project.id,
    projectLocationId: project.locationId,
    projectName: name,
    locationText: name,
    propertyName: ownName?.text ?? name,
    alternatePropertyName: names.find((one) => one !== ownName && one.locale === 'en')?.text,
    propertySubType: property?.subType,
    propertyUnitType: property?.unitType,
    tenure: project.tenureCode,
    completionYear: project.completionYear && String(project.completionYear),
    projectFloors: project.floors,
    projectDerivedInfoTotalFloors: project.floors,
    propertyFacilities: project.facilities?.join(','),
    state: placeId(isSingapore ? levels?.level200Id : levels?.level300Id),
    district: placeId(levels?.level500Id),
    city: placeId(levels?.level600Id),
    township: placeId(levels?.level700Id) ?? withoutCode,
    townshipText: custom?.customText,
    listingInTownship: custom?.noDataForCertainLevel ?? undefined,
    latitude: locationPoint?.lat,
    longitude: locationPoint?.lon,
  };
}
