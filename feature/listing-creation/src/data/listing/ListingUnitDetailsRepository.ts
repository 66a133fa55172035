import { injects } from '@core/injection';
import { ListingDao } from '@core/local-database';
import { cleared } from './cleared';
import { DraftRepository } from './DraftRepository';
import { answersOfListingType, answersOfRentalType } from './dependentAnswers';

/** What the unit of a draft is like, and how it is offered. */
export class ListingUnitDetailsRepository extends DraftRepository {
  updateBedroom = this.writes('unitDetailsBedrooms');
  updateBathroom = this.writes('unitDetailsBathrooms');
  updateExtraroom = this.writes('unitDetailsExtrarooms');
  updateFloorLength = this.writes('unitDetailsFloorLengthValue');
  updateFloorWidth = this.writes('unitDetailsFloorWidthValue');
  updateLandSizeUnit = this.writes('unitDetailsLandSizeUom');
  updateLandLength = this.writes('unitDetailsLandLengthValue');
  updateLandWidth = this.writes('unitDetailsLandWidthValue');
  updateRoomSize = this.writes('unitDetailsRoomSizeValue');
  updateRoomType = this.writes('unitDetailsRoomType');
  updateFloorLevel = this.writes('unitDetailsFloorLevel');
  updateNumberOfFloor = this.writes('projectFloors');
  updateAddressBlock = this.writes('locationAddressBlock');
  updateAddressFloor = this.writes('locationAddressFloor');
  updateAddressUnit = this.writes('locationAddressUnit');
  updateMaskUnitNumber = this.writes('locationMaskUnitNumber');
  updateHdbType = this.writes('unitDetailsHdbTypeCode');
  updateFurnishing = this.writes('unitDetailsFurnishing');
  updateFurnishingDetails = this.writes('unitDetailsFurnishingDetails');
  updateVisibleFurnishingOptions = this.writes('visibleFurnishingOptions');
  updateFeatures = this.writes('unitDetailsFeatures');
  updateVisibleFeatureOptions = this.writes('visibleFeatureOptions');
  updateCondition = this.writes('unitDetailsCondition');
  updateElectricitySupply = this.writes('unitDetailsElectricitySupply');
  updateElectricityPhase = this.writes('unitDetailsElectricityPhase');
  updateLiftCargo = this.writes('unitDetailsLiftCargo');
  updateLiftTotalPassenger = this.writes('unitDetailsLiftTotalPassenger');
  updateLiftCapacity = this.writes('unitDetailsLiftCapacity');
  updateIsHighCeiling = this.writes('unitDetailsIsHighCeiling');
  updateCeilingHeight = this.writes('unitDetailsCeilingHeight');
  updateFloorLoadingCategory = this.writes('unitDetailsFloorLoadingCategory');
  updateFloorLoadingCapacity = this.writes('unitDetailsFloorLoadingCapacity');
  updateRamp = this.writes('unitDetailsRamp');
  updatePropertyUse = this.writes('unitDetailsPropertyUse');
  updateParkingSpots = this.writes('unitDetailsParkingSpots');
  updateParkingFee = this.writes('parkingFee');
  updateMaxTenants = this.writes('unitDetailsMaxTenants');
  updateTenantGender = this.writes('unitDetailsTenantGender');
  updateTenantEligibility = this.writes('unitDetailsTenantEligibility');
  updateOwnerStays = this.writes('unitDetailsOwnerStays');
  updateCookingType = this.writes('unitDetailsCookingType');
  updatePetFriendly = this.writes('unitDetailsPetFriendly');
  updateWifiIncluded = this.writes('unitDetailsWifiIncluded');
  updateUtilitiesIncluded = this.writes('unitDetailsUtilitiesIncluded');
  updateVisitorsAllowed = this.writes('unitDetailsVisitorsAllowed');
  updateSellerResidency = this.writes('unitDetailsSellerResidency');
  updateSellerEthnic = this.writes('unitDetailsSellerEthnic');
  updateQuotaSpr = this.writes('unitDetailsQuotaSpr');
  updateQuotaEthnic = this.writes('unitDetailsQuotaEthnic');

  updateFloorSize(draftId: string, size?: number | null, unit?: string | null) {
    return this.write(draftId, {
      unitDetailsFloorSizeValue: size,
      unitDetailsFloorSizeUom: unit,
    });
  }

  updateLandSize(draftId: string, size?: number | null, unit?: string | null) {
    return this.write(draftId, { unitDetailsLandSizeValue: size, unitDetailsLandSizeUom: unit });
  }

  updateCentralAirconHours(draftId: string, hours?: string | null, hasAircon?: boolean | null) {
    return this.write(draftId, {
      unitDetailsCentralAirconHours: hours,
      unitDetailsCentralAircon: hasAircon,
    });
  }

  updateRentalType(draftId: string, rentalType?: string | null) {
    return this.write(draftId, {
      ...cleared(...answersOfRentalType),
      unitDetailsRentalType: rentalType,
    });
  }

  updateListingType(draftId: string, listingType?: string | null, subType?: string | null) {
    return this.write(draftId, {
      ...cleared(...answersOfListingType),
      listingTypeCode: listingType,
      listingTypeSubTypeCode: subType,
      auctionDateToggled: false,
    });
  }
}
injects(ListingUnitDetailsRepository, [ListingDao], 'Singleton');
