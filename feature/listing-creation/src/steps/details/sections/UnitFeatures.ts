import { FieldName } from '@core/local-database';
import { ListingEditPermissionsKey } from '../../../data/listings-wrapper/ListingEditPermissionsKey';
import * as details from '../../../draft/details';
import { uiOf } from '../../../draft/details/uiOf';
import { trueAtom } from '../../../kit/fields/Field';
import { fieldOf } from '../../../kit/fields/fieldOf';
import { FeaturesField } from '../FeaturesField';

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
