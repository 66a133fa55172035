import { FieldName } from '@core/local-database';
import type { FieldsVisibility } from '../../base/FieldsVisibility';
import { steadyAtom } from '../../base/steadyAtom';
import { uiVisibilityAtom as descriptionVisibilityAtom } from '../description/descriptionStep';
import { uiVisibilityAtom as detailsVisibilityAtom } from '../details/detailsStep';
import { flagsOf } from './flagsOf';
import { listingTypeVisibilityAtom } from './listingTypeVisibilityAtom';
import { priceVisibilityAtom } from './priceVisibilityAtom';

const locationFields = {
  isPropertyTypeVisible: FieldName.PropertyType,
  isPropertySubTypeVisible: FieldName.PropertySubType,
  isPropertyUnitTypeVisible: FieldName.PropertyUnitType,
  isPropertyAlternateNameVisible: FieldName.AlternatePropertyName,
  isStateVisible: FieldName.State,
  isDistrictVisible: FieldName.District,
  isCityVisible: FieldName.City,
  isHDBVisible: FieldName.HdbEstate,
  isAreaVisible: FieldName.Area,
  isTownshipVisible: FieldName.Township,
  isTownshipTextVisible: FieldName.TownshipText,
  isStreetVisible: FieldName.Street,
  isPostalCodeVisible: FieldName.PostalCode,
  isProjectLocationIdVisible: FieldName.ProjectLocationId,
  isMaskedLocationVisible: FieldName.MaskLocation,
  isGoogleMapsPlusCodeVisible: FieldName.GoogleMapsPlusCode,
  isTenureVisible: FieldName.Tenure,
  isCompletionYearVisible: FieldName.CompletionYear,
  isDeveloperNameVisible: FieldName.DeveloperName,
  isTitleTypeVisible: FieldName.TitleType,
  isLandTitleTypeVisible: FieldName.LandTitleType,
  isLeaseYearRemainingVisible: FieldName.LeaseYearRemaining,
  isBumiLotVisible: FieldName.BumiLot,
  isDirectionVisible: FieldName.Direction,
  isPropertyFacilitiesVisible: FieldName.PropertyFacilities,
};

/** Which fields of all steps show now. Of two flags of one name, the later step's counts. */
export const fieldsVisibilityAtom = steadyAtom(
  (get): FieldsVisibility => ({
    ...get(listingTypeVisibilityAtom),
    ...flagsOf(get, locationFields),
    ...get(detailsVisibilityAtom),
    ...get(priceVisibilityAtom),
    ...get(descriptionVisibilityAtom),
  }),
);
