import { FieldName } from '@core/local-database';
import { SearchMagnifyingGlassOutline } from '@tessel/icons';
import { SelectField } from '@tessel/select-field';
import { TextField } from '@tessel/text-field';
import { useTessel } from '@tessel/theme';
import { atom, useSetAtom } from 'jotai';
import { useState } from 'react';
import { ListingEditPermissionsKey } from '../../../data/listings-wrapper/ListingEditPermissionsKey';
import * as checks from '../../../draft/checks/locationChecks';
import { listingAtom } from '../../../draft/listingAtoms';
import type { Field } from '../../../kit/fields/Field';
import { FieldFrame } from '../../../kit/fields/FieldFrame';
import { fieldOf } from '../../../kit/fields/fieldOf';
import { useField } from '../../../kit/fields/useField';
import { pickedTextOf } from '../../../kit/SheetPicker';
import { LocationSearchModal } from '../search/LocationSearchModal';
import { beginSearchActionAtom } from '../search/searchAtoms';
import * as address from '../state/address';

function LocationSearchField(field: Field<string>) {
  const { t, name, value, isEditable, hasError, error } = useField(field);
  const begin = useSetAtom(beginSearchActionAtom);
  const tessel = useTessel();
  const [isOpen, setOpen] = useState(false);

  function open() {
    begin();
    setOpen(true);
  }

  const placeholder = t('location_search_placeholder');
  return (
    <FieldFrame fieldName={FieldName.PropertyName} hasError={hasError}>
      <SelectField isFullWidth disabled={!isEditable} error={hasError} testID={field.testID}>
        <SelectField.TitleLayout>
          <SelectField.TitleLayout.Title>{name}</SelectField.TitleLayout.Title>
        </SelectField.TitleLayout>
        <SelectField.InputLayout aria-label={`${name}, ${value || placeholder}`} onPress={open}>
          <TextField.InputLayout.Icon>
            <SearchMagnifyingGlassOutline />
          </TextField.InputLayout.Icon>
          <SelectField.InputLayout.Content
            value={value ?? ''}
            placeholder={placeholder}
            style={pickedTextOf(tessel)}
          />
        </SelectField.InputLayout>
        {error && (
          <TextField.HelperLayout>
            <TextField.HelperLayout.HelpText testID="test-property-name-input-error-message">
              {error}
            </TextField.HelperLayout.HelpText>
          </TextField.HelperLayout>
        )}
      </SelectField>
      <LocationSearchModal isVisible={isOpen} onClose={() => setOpen(false)} />
    </FieldFrame>
  );
}

/** What the property is called, and the way to the search for it. */
export const LocationSearch = fieldOf(LocationSearchField, {
  field: FieldName.LocationText,
  permission: ListingEditPermissionsKey.LocationText,
  title: 'location_search_title',
  testID: 'test-location-search',
  valueAtom: atom((get) => get(listingAtom)?.propertyName || get(listingAtom)?.projectName),
  input: [
    address.setLocationActionAtom,
    atom((get) => [get(address.setLocationResultAtom), get(address.setPropertyNameResultAtom)]),
  ],
  checkAtom: atom((get) =>
    [get(checks.validatePropertyNameResultAtom), get(checks.validateLocationTextResultAtom)].find(
      (result) => result?.status === 'failure',
    ),
  ),
  errorOf: ({ message }, t) => t(message || 'location_property_name_max_error'),
});
