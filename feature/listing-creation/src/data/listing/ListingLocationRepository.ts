import { injects } from '@core/injection';
import { ListingDao } from '@core/local-database';
import type { ProjectAddress } from '../project/ProjectDetails';
import { cleared } from './cleared';
import { DraftRepository } from './DraftRepository';
import { answersOfLocation } from './dependentAnswers';
import { streetOf } from './streetOf';

/** Where the property of a draft lies, and the project it belongs to. */
export class ListingLocationRepository extends DraftRepository {
  updateRegion = this.writes('region');
  updateDistrict = this.writes('district');
  updateArea = this.writes('area');
  updateTownship = this.writes('township');
  updateTownshipText = this.writes('townshipText');
  updateListingInTownship = this.writes('listingInTownship');
  updateLocationText = this.writes('locationText');
  updateHdbEstate = this.writes('hdbEstate');
  updateStreet = this.writes('street');
  updatePostalCode = this.writes('postalCode');
  updatePropertyName = this.writes('propertyName');
  updateAlternatePropertyName = this.writes('alternatePropertyName');
  updateProjectId = this.writes('projectId');
  updateProjectLocationId = this.writes('projectLocationId');
  updateProjectName = this.writes('projectName');
  updateProjectIsVerified = this.writes('projectIsVerified');
  updateProjectType = this.writes('projectType');
  updateTenure = this.writes('tenure');
  updateTitleType = this.writes('titleType');
  updateLandTitleType = this.writes('landTitleType');
  updateLeaseYearRemaining = this.writes('leaseYearRemaining');
  updateBumiLot = this.writes('bumiLot');
  updateDirection = this.writes('direction');
  updatePropertyFacilities = this.writes('propertyFacilities');
  updateGoogleMapsPlusCode = this.writes('googleMapsPlusCode');
  updateMaskedLocation = this.writes('maskedLocation');

  /** Another state has other cities and townships. */
  updateState(draftId: string, state?: string | null) {
    return this.dao.upsertListing(draftId, (draft) => {
      if (draft.state === (state ?? null)) return;
      Object.assign(draft, cleared('stateText', 'city', 'township', 'townshipText'), { state });
    });
  }

  updateCity(draftId: string, city?: string | null) {
    return this.dao.upsertListing(draftId, (draft) => {
      if (draft.city === (city ?? null)) return;
      Object.assign(draft, cleared('township', 'townshipText'), { city });
    });
  }

  /** Another address of the project lies in a street and at a point of its own. */
  updateProjectAddress(draftId: string, address: ProjectAddress) {
    return this.dao.upsertListing(draftId, (draft) => {
      if (String(draft.projectLocationId) === String(address.id)) return;
      Object.assign(draft, streetOf(address), { projectLocationId: address.id });
    });
  }

  clearLocationFields(draftId: string) {
    return this.write(draftId, {
      ...cleared(...answersOfLocation),
      projectName: '',
      mediaIncluded: [],
      mediaExcluded: [],
    });
  }

  /** An auction has a date of its own in place of the availability. */
  updateAuctionToggled(draftId: string, isAuction: boolean) {
    return this.write(draftId, {
      ...cleared('unitDetailsIsAvailableNow', 'datesAvailable'),
      ...(!isAuction && cleared('listingTypeSubTypeCode')),
      auctionDateToggled: isAuction,
    });
  }
}
injects(ListingLocationRepository, [ListingDao], 'Singleton');
