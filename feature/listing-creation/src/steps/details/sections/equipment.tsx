import { marketOf } from '@core/env';
import { FieldName } from '@core/local-database';
import { atom } from 'jotai';
import { ListingEditPermissionsKey } from '../../../data/listings-wrapper/ListingEditPermissionsKey';
import * as details from '../../../draft/details';
import { uiOf } from '../../../draft/details/uiOf';
import { listingAtom } from '../../../draft/listingAtoms';
import { buildProfileAtom } from '../../../draft/state';
import {
  isConditionMandatory,
  isFurnishingMandatory,
} from '../../../draft/validation/detailsValidators';
import { ChipsField } from '../../../kit/fields/ChipsField';
import { trueAtom } from '../../../kit/fields/Field';
import { fieldOf } from '../../../kit/fields/fieldOf';
import { FeaturesField } from '../FeaturesField';

const unless = (isMandatory: typeof isFurnishingMandatory) =>
  atom((get) => {
    const listing = get(listingAtom);
    return listing !== undefined && !isMandatory(listing, marketOf(get(buildProfileAtom)));
  });

const FurnishingComponent = fieldOf(ChipsField, {
  field: FieldName.UnitDetailsFurnishing,
  permission: ListingEditPermissionsKey.Furnishing,
  title: 'furnishing',
  isOptionalAtom: unless(isFurnishingMandatory),
  testID: 'test-furnishing',
  valueAtom: uiOf('furnishing'),
  input: [details.setFurnishingActionAtom, details.setFurnishingResultAtom],
  checkAtom: details.validateFurnishingResultAtom,
  optionsAtom: details.furnishingAtom,
});

const FurnishingDetails = fieldOf(FeaturesField, {
  field: FieldName.UnitDetailsFurnishingDetails,
  permission: ListingEditPermissionsKey.FurnishingDetails,
  title: 'furnishing_details',
  isOptionalAtom: trueAtom,
  testID: 'test-furnishing-details',
  valueAtom: uiOf('furnishingDetails'),
  input: [details.setFurnishingDetailsActionAtom, details.setFurnishingDetailsResultAtom],
  groupsAtom: details.furnishingsAtom,
  offeredAtom: details.visibleFurnishingOptionsAtom,
  offer: [
    details.setVisibleFurnishingOptionsActionAtom,
    details.setVisibleFurnishingOptionsResultAtom,
  ],
});

export const Furnishing = () => (
  <>
    <FurnishingComponent />
    <FurnishingDetails />
  </>
);

export const Condition = fieldOf(ChipsField, {
  field: FieldName.UnitDetailsCondition,
  permission: ListingEditPermissionsKey.Condition,
  title: 'condition',
  isOptionalAtom: unless(isConditionMandatory),
  testID: 'test-condition',
  valueAtom: uiOf('condition'),
  input: [details.setConditionActionAtom, details.setConditionResultAtom],
  checkAtom: details.validateConditionResultAtom,
  optionsAtom: details.conditionAtom,
});

export const UnitFeatures = fieldOf(FeaturesField, {
  field: FieldName.UnitDetailsFeatures,
  permission: ListingEditPermissionsKey.UnitFeatures,
  title: 'unit_features',
  isOptionalAtom: trueAtom,
  testID: 'test-unit-features',
  valueAtom: uiOf('unitFeatures'),
  input: [details.setUnitFeaturesActionAtom, details.setUnitFeaturesResultAtom],
  groupsAtom: details.featuresAtom,
  offeredAtom: details.visibleFeatureOptionsAtom,
  offer: [details.setVisibleFeatureOptionsActionAtom, details.setVisibleFeatureOptionsResultAtom],
});

export const AirCon = fieldOf(ChipsField, {
  field: FieldName.UnitDetailsCentralAircon,
  permission: ListingEditPermissionsKey.Airconditioning,
  title: 'air_conditioning',
  isOptionalAtom: trueAtom,
  testID: 'test-air-conditioning',
  valueAtom: uiOf('airCon'),
  input: [details.setAirConActionAtom, details.setAirConResultAtom],
  optionsAtom: details.airConditionerAtom,
});
