import type { FieldName, UserEntity } from '@core/local-database';
import { succeededOr } from '@core/result';
import { useAtomValue } from 'jotai';
import { listingAtom } from '../../core/listingAtoms';
import { currentUserResultAtom, listingCreationConfigAtom } from '../../core/resultAtoms';
import type { ListingEditPermissionsKey } from '../../data/listings-wrapper/ListingEditPermissionsKey';
import { checkIsFieldEditable } from '../../data/payload/checkIsFieldEditable';
import { fieldsVisibilityAtom } from './visibility/fieldsVisibilityAtom';

export const checkUserCanEditListing = (user?: UserEntity) => user?.canEditListing === true;

interface Field {
  fieldName: FieldName;
  /** None where the service permits every change. */
  fieldKey?: ListingEditPermissionsKey;
}

/** Whether the agent may change a field. Its control is disabled otherwise. */
export function useIsFieldEditable({ fieldName, fieldKey }: Field) {
  const listing = useAtomValue(listingAtom);
  const user = succeededOr(useAtomValue(currentUserResultAtom), undefined);
  const fieldsConfig = succeededOr(useAtomValue(listingCreationConfigAtom), []);
  const allFieldsVisibility = useAtomValue(fieldsVisibilityAtom);

  if (!listing || !checkUserCanEditListing(user)) return checkUserCanEditListing(user);
  return checkIsFieldEditable({
    fieldsConfig,
    fieldName,
    fieldKey,
    currentListing: listing,
    listingEditPermissions: listing.listingEditPermissions,
    allFieldsVisibility,
  });
}
