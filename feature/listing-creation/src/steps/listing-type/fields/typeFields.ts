import { FieldName } from '@core/local-database';
import { atom } from 'jotai';
import { ListingEditPermissionsKey } from '../../../data/listings-wrapper/ListingEditPermissionsKey';
import {
  validateListingTypeResultAtom,
  validateRentalTypeResultAtom,
} from '../../../draft/checks/listingTypeChecks';
import { trueAtom } from '../../../kit/fields/Field';
import { fieldOf } from '../../../kit/fields/fieldOf';
import { InputField } from '../../../kit/fields/InputField';
import { PickerField } from '../../../kit/fields/PickerField';
import { SwitchField } from '../../../kit/fields/SwitchField';
import {
  setCategoryTypeActionAtom,
  setCategoryTypeResultAtom,
  setCobrokeActionAtom,
  setCobrokeResultAtom,
  setLeaseTermActionAtom,
  setLeaseTermResultAtom,
  setListingTypeActionAtom,
  setListingTypeResultAtom,
  setReferenceNumberActionAtom,
  setReferenceNumberResultAtom,
  setRentalTypeActionAtom,
  setRentalTypeResultAtom,
} from '../state/listingTypeInputs';
import {
  categoryTypeAtom,
  leaseTermAtom,
  listingTypeAtom,
  rentalTypeAtom,
} from '../state/listingTypeOptions';
import { listingTypeUIAtom } from '../state/listingTypeUIAtom';
import { TilesField } from './TilesField';

/** The categories in which the agent may list, and the one of this listing. */
const permittedCategoriesAtom = atom((get) => {
  const { listingPermissionCategoryType: permitted, categoryTypeCode } = get(listingTypeUIAtom);
  return get(categoryTypeAtom).filter(
    ({ code }) => permitted.length === 0 || permitted.includes(code) || code === categoryTypeCode,
  );
});

export const CategoryType = fieldOf(TilesField, {
  field: FieldName.ProjectCategoryTypeCode,
  permission: ListingEditPermissionsKey.PropertyTypeGroup,
  title: 'property_category',
  testID: 'test-category-type',
  valueAtom: atom((get) => get(listingTypeUIAtom).categoryTypeCode),
  optionsAtom: permittedCategoriesAtom,
  input: [setCategoryTypeActionAtom, setCategoryTypeResultAtom],
});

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

export const RentalType = fieldOf(TilesField, {
  field: FieldName.UnitDetailsRentalType,
  permission: ListingEditPermissionsKey.RentalType,
  title: 'rental_type',
  testID: 'test-rental-type',
  valueAtom: atom((get) => get(listingTypeUIAtom).rentalTypeCode),
  optionsAtom: rentalTypeAtom,
  input: [setRentalTypeActionAtom, setRentalTypeResultAtom],
  checkAtom: validateRentalTypeResultAtom,
});

export const LeaseTerm = fieldOf(PickerField, {
  field: FieldName.LeaseCode,
  permission: ListingEditPermissionsKey.LeaseTerm,
  title: 'lease_term',
  isOptionalAtom: trueAtom,
  testID: 'test-lease-term',
  optionTestID: 'test-lease-term-option-',
  valueAtom: atom((get) => get(listingTypeUIAtom).leaseCode),
  optionsAtom: leaseTermAtom,
  input: [setLeaseTermActionAtom, setLeaseTermResultAtom],
});

export const Cobroke = fieldOf(SwitchField, {
  field: FieldName.Cobroke,
  title: 'cobroke',
  testID: 'test-cobroke',
  valueAtom: atom((get) => get(listingTypeUIAtom).isCobroke),
  input: [setCobrokeActionAtom, setCobrokeResultAtom],
});

export const ReferenceNumber = fieldOf(InputField, {
  field: FieldName.ReferenceNumber,
  permission: ListingEditPermissionsKey.ListingReference,
  title: 'reference_number',
  isOptionalAtom: trueAtom,
  testID: 'test-reference-number',
  maxLength: 50,
  valueAtom: atom((get) => get(listingTypeUIAtom).referenceNumber),
  input: [setReferenceNumberActionAtom, setReferenceNumberResultAtom],
});
