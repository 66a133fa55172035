import type { FieldName, UserEntity } from '@core/local-database';
import { succeededOr } from '@core/result';
import { atom, useAtomValue } from 'jotai';
import { useMemo } from 'react';
import type { ListingEditPermissionsKey } from '../../data/listings-wrapper/ListingEditPermissionsKey';
import { checkIsFieldEditable } from '../../data/payload/checkIsFieldEditable';
import { editPermissionsAtom } from '../../draft/listingAtoms';
import { currentUserResultAtom, listingCreationConfigAtom } from '../../draft/resultAtoms';
import { ruledAnswersAtom } from '../../draft/state/ruledAnswersAtom';
import { fieldsVisibilityAtom } from '../../draft/visibility/fieldsVisibilityAtom';

export const checkUserCanEditListing = (user?: UserEntity) => user?.canEditListing === true;

interface Field {
  fieldName: FieldName;
  /** None where the service permits every change. */
  fieldKey?: ListingEditPermissionsKey;
}

const editableAtomOf = ({ fieldName, fieldKey }: Field) =>
  atom((get) => {
    const answers = get(ruledAnswersAtom);
    const user = succeededOr(get(currentUserResultAtom), undefined);
    if (!answers || !checkUserCanEditListing(user)) return checkUserCanEditListing(user);
    return checkIsFieldEditable({
      fieldsConfig: succeededOr(get(listingCreationConfigAtom), []),
      fieldName,
      fieldKey,
      currentListing: answers,
      listingEditPermissions: get(editPermissionsAtom),
      allFieldsVisibility: get(fieldsVisibilityAtom),
    });
  });

/**
 * Whether the agent may change a field. Its control is disabled otherwise. Only another answer draws
 * the control again, not every letter that is typed anywhere in the step.
 */
export function useIsFieldEditable({ fieldName, fieldKey }: Field) {
  const editableAtom = useMemo(
    () => editableAtomOf({ fieldName, fieldKey }),
    [fieldName, fieldKey],
  );
  return useAtomValue(editableAtom);
}
