import { FieldName, type ListingCreationEntity, type UserEntity } from '@core/local-database';
import { renderHook, waitFor } from '@testing-library/react-native';
import { type Atom, Provider } from 'jotai';
import type { PropsWithChildren } from 'react';
import { ListingEditPermissionsKey } from '../../data/listings-wrapper/ListingEditPermissionsKey';
import {
  currentUserResultAtom,
  listingCreationConfigAtom,
  listingResultAtom,
} from '../../draft/resultAtoms';
import { fieldsVisibilityAtom } from '../../draft/visibility/fieldsVisibilityAtom';
import { openWizard } from './testing/openWizard';
import { useIsFieldEditable } from './useIsFieldEditable';

const tenure = { fieldName: FieldName.Tenure, fieldKey: ListingEditPermissionsKey.Tenure };
const region = { fieldName: FieldName.Region, fieldKey: ListingEditPermissionsKey.Region };

test.each<
  [
    string,
    typeof tenure | typeof region,
    Partial<ListingCreationEntity>,
    Partial<UserEntity>,
    boolean,
  ]
>([
  ['a new listing is open', tenure, {}, {}, true],
  ['an agent without the right changes nothing', tenure, {}, { canEditListing: false }, false],
  ['the market asks for the field', region, {}, {}, false],
  ['a project from the database is given', tenure, { projectIsVerified: true }, {}, false],
  ['the service may forbid it', tenure, { listingEditPermissions: { tenure: false } }, {}, false],
])('%s', async (_, field, answers, agent, isEditable) => {
  const { store, show } = await openWizard(answers, agent);
  const { result } = renderHook(() => useIsFieldEditable(field), {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
  const loaded: Atom<unknown>[] = [
    listingResultAtom,
    currentUserResultAtom,
    listingCreationConfigAtom,
  ];
  show(...loaded);
  await waitFor(() => {
    for (const atom of loaded) expect(store.get(atom)).toMatchObject({ status: 'success' });
  });
  await waitFor(() => expect(result.current).toBe(isEditable));
});

test('the flags of all steps lie in one map', async () => {
  const company = { accountType: 'CORPORATE' };
  const flat = { projectCategoryTypeCode: 'R', listingTypeCode: 'RENT', propertySubType: 'HDB' };
  const wizard = await openWizard(flat, company);
  wizard.show(fieldsVisibilityAtom);

  await waitFor(() =>
    expect(wizard.store.get(fieldsVisibilityAtom)).toMatchObject({
      isRentalTypeVisible: true,
      isLicenseVisible: true,
      isListerInfoVisible: false,
      isHDBVisible: true,
      isStateVisible: false,
      isBedroomVisible: true,
      isPriceInsightsVisible: true,
      isReferenceNoteVisible: true,
    }),
  );
});
