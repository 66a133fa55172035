import { injects } from '@core/injection';
import { type ListingCreationEntity, ListingDao } from '@core/local-database';
import type { ProjectAddress } from '../project/ProjectDetails';
import { cleared } from './cleared';
import { DraftRepository } from './DraftRepository';
import { answersOfLocation } from './dependentAnswers';
import { streetOf } from './streetOf';

/** Where the property of a draft lies, and the project it belongs to. */
export class ListingLocationRepository extends DraftRepository {
  updateState = this.moves('state', 'stateText', 'city', 'township', 'townshipText');
  updateCity = this.moves('city', 'township', 'townshipText');
  updateDistrict = this.moves('district');
  updateRegion = this.writes('region');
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

  /**
   * The operation that stores a place. Another one has other places within it, and what was typed
   * by hand no longer lies at its former point on the map.
   */
  private moves(field: 'state' | 'city' | 'district', ...within: (keyof ListingCreationEntity)[]) {
    return (draftId: string, place?: string | null) =>
      this.dao.upsertListing(draftId, (draft) => {
        if (draft[field] === (place ?? null)) return;
        const isMoved = draft[field] && !draft.projectIsVerified;
        const point = isMoved ? cleared('latitude', 'longitude') : {};
        Object.assign(draft, cleared(...within), point, { [field]: place });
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
