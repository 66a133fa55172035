import { FieldName } from '@core/local-database';
import { atom } from 'jotai';
import { ListingEditPermissionsKey } from '../../../data/listings-wrapper/ListingEditPermissionsKey';
import { fieldOf } from '../../../kit/fields/fieldOf';
import { setCategoryTypeActionAtom, setCategoryTypeResultAtom } from '../state/listingTypeInputs';
import { categoryTypeAtom } from '../state/listingTypeOptions';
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
