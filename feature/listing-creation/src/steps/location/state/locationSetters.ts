/*
 * Defines the writes to the draft that the location step can make. Most are a setterOf pair: the
 * name under which the request carries the value, and the method of the listings store that saves
 * it. Writes that need more than one value or more than one call use writerOf, with one function
 * that builds the request and one that carries it out. Inputs use these one at a time, while the
 * choice of a project runs many of them in a fixed sequence.
 */
import type { ProjectAddress, ProjectDetails } from '../../../data/project/ProjectDetails';
import { setterOf, writerOf } from '../../../draft/state';
import type { Code } from './subjects';

// Places
export const SetStateUseCase = setterOf('state', 'updateState');
export const SetCityUseCase = setterOf('city', 'updateCity');
export const SetTownshipUseCase = setterOf('township', 'updateTownship');
export const SetTownshipTextUseCase = setterOf('townshipText', 'updateTownshipText');
export const SetListingInTownshipUseCase = setterOf('value', 'updateListingInTownship');
export const SetDistrictUseCase = setterOf('district', 'updateDistrict');
export const SetRegionUseCase = setterOf('region', 'updateRegion');
export const SetAreaUseCase = setterOf('area', 'updateArea');
export const SetStreetUseCase = setterOf('street', 'updateStreet');
export const SetHdbEstateUseCase = setterOf('hdbEstate', 'updateHdbEstate');
export const SetGoogleMapsPlusCodeUseCase = setterOf(
  'googleMapsPlusCode',
  'updateGoogleMapsPlusCode',
);
export const SetMaskedLocationUseCase = setterOf('value', 'updateMaskedLocation');

/**
 * The address is left out when a whole project is taken over, because the location id is then
 * written by a setter of its own.
 */
interface PostalCode {
  listingId: string;
  postalCode: Code;
  /** The address of the project that the code belongs to, if it is one of them. */
  address?: ProjectAddress;
}
/**
 * The request built here never has an address. A caller that knows the matching one has to add it
 * to the request.
 */
export const SetPostalCodeUseCase = writerOf(
  (listingId: string, postalCode: Code): PostalCode => ({ listingId, postalCode }),
  async (listings, { listingId, postalCode, address }) => {
    // The code is saved first, exactly as given, and a failure there leaves the address alone.
    // Without a matching address the earlier one stays: emptying the code keeps location 72 if
    // that was the last match.
    await listings.updatePostalCode(listingId, postalCode);
    if (address?.id) await listings.updateProjectAddress(listingId, address);
  },
);

// Names
export const SetLocationTextUseCase = setterOf('locationText', 'updateLocationText');
export const SetPropertyNameUseCase = setterOf('propertyName', 'updatePropertyName');
export const SetAlternatePropertyNameUseCase = setterOf(
  'propertyName',
  'updateAlternatePropertyName',
);

// Kind of property
const kindOf = (listingId: string, type: Code) => ({ listingId, type, text: '' as Code });

/**
 * The text is '' unless the caller sends a request with its own.
 */
export const SetPropertyTypeUseCase = writerOf(kindOf, (listings, { listingId, type, text }) =>
  listings.updatePropertyType(listingId, type, text),
);
/** What the property is used for depends on what it is. */
export const SetPropertySubTypeUseCase = writerOf(
  kindOf,
  async (listings, { listingId, type, text }) => {
    // The use is updated from the listing id alone, so the new sub type must be saved before it.
    // In the other order the use would be worked out while the draft still held the old one.
    await listings.updatePropertySubType(listingId, type, text);
    await listings.updatePropertyUse(listingId);
  },
);
export const SetPropertyUnitTypeUseCase = setterOf('type', 'updatePropertyUnitType');

// Title and building
export const SetTenureUseCase = setterOf('tenure', 'updateTenure');
export const SetLeaseYearRemainingUseCase = setterOf(
  'leaseYearRemaining',
  'updateLeaseYearRemaining',
);
export const SetTitleTypeUseCase = setterOf('titleType', 'updateTitleType');
export const SetLandTitleTypeUseCase = setterOf('landTitleType', 'updateLandTitleType');
export const SetBumiLotUseCase = setterOf('bumiLot', 'updateBumiLot');
export const SetCompletionYearUseCase = setterOf('completionYear', 'updateCompletionYear');
export const SetDeveloperNameUseCase = setterOf('developerName', 'updateDeveloperName');
export const SetDirectionUseCase = setterOf('direction', 'updateDirection');
export const SetPropertyFacilitiesUseCase = setterOf(
  'propertyFacilities',
  'updatePropertyFacilities',
);

// Project
export const SetProjectIdUseCase = setterOf('projectId', 'updateProjectId');
/**
 * Holds the id of one address within the project, not that of the project. A project without
 * addresses gives undefined here.
 */
export const SetProjectLocationIdUseCase = setterOf('locationId', 'updateProjectLocationId');
export const SetProjectNameUseCase = setterOf('name', 'updateProjectName');
/**
 * Comes last when a project is taken over. The sequence stops at the first failure, so a project
 * that was stored only in part is not marked as verified by it.
 */
export const SetProjectIsVerifiedUseCase = setterOf('isVerified', 'updateProjectIsVerified');
export const SetProjectTypeUseCase = setterOf('projectType', 'updateProjectType');

/**
 * The primary address is the first one the project lists, and is missing when it lists none. The
 * name in the data has already been replaced by the search result's English name if it was empty.
 */
interface KnownProject {
  data: ProjectDetails;
  primaryAddress?: ProjectAddress;
}
export const SetProjectDataUseCase = writerOf(
  (id: string, project: KnownProject) => ({ id, ...project }),
  (listings, { id, data, primaryAddress }) => listings.updateProjectData(id, data, primaryAddress),
);

/**
 * Runs before the new name is written when a draft with a project gets a typed one.
 */
export const ClearLocationFieldsUseCase = writerOf(
  (listingId: string) => ({ listingId }),
  (listings, { listingId }) => listings.clearLocationFields(listingId),
);
