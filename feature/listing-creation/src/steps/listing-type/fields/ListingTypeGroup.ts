import { FieldName } from '@core/local-database';
import { atom } from 'jotai';
import { ListingEditPermissionsKey } from '../../../data/listings-wrapper/ListingEditPermissionsKey';
import { validateListingTypeResultAtom } from '../../../draft/checks/listingTypeChecks';
import { fieldOf } from '../../../kit/fields/fieldOf';
import { setListingTypeActionAtom, setListingTypeResultAtom } from '../state/listingTypeInputs';
import { listingTypeAtom } from '../state/listingTypeOptions';
import { listingTypeUIAtom } from '../state/listingTypeUIAtom';
import { TilesField } from './TilesField';

export const ListingTypeGroup = fieldOf(TilesField, {
  field: FieldName.ListingTypeCode,
  permission: ListingEditPermissionsKey.ListingType,
  title: 'for',
  testID: 'test-listing-type',
  valueAtom: atom((get) => get(listingTypeUIAtom).listingTypeCode),
  optionsAtom: listingTypeAtom,
  input: [setListingTypeActionAtom, setListingTypeResultAtom],
  checkAtom: validateListingTypeResultAtom,
  errorName: 'listing_type',
});
