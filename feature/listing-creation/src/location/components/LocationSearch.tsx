/*
 * Shows the property's name in a field that looks like a select but opens the search modal when
 * pressed. The name is read from the listing, and nothing is written to it here: the press starts
 * a search through beginSearchActionAtom and the modal does the rest. Two checks, on the property
 * name and on the location text, share one error line.
 */
import { FieldName } from '@core/local-database';
import { SearchMagnifyingGlassOutline } from '@tessel/icons';
import { SelectField } from '@tessel/select-field';
import { TextField } from '@tessel/text-field';
import { useAtomValue, useSetAtom } from 'jotai';
import { useState } from 'react';
import { listingAtom } from '../../core/listingAtoms';
import { ListingEditPermissionsKey } from '../../data/listings-wrapper/ListingEditPermissionsKey';
import {
  validateLocationTextResultAtom,
  validatePropertyNameResultAtom,
} from '../../steps/frame/checks/locationChecks';
import { useIsFieldEditable } from '../../steps/frame/useIsFieldEditable';
import { LocationSearchModal } from '../search/LocationSearchModal';
import { beginSearchActionAtom } from '../search/searchAtoms';
import { setLocationResultAtom, setPropertyNameResultAtom } from '../state/address';
import { fieldOf } from './fieldOf';
import { LocationField } from './LocationField';
import { useFailure } from './useFailure';
import { useLocationTexts } from './useLocationTexts';

function LocationSearchField() {
  const t = useLocationTexts();
  const listing = useAtomValue(listingAtom);
  const begin = useSetAtom(beginSearchActionAtom);
  const [isOpen, setOpen] = useState(false);
  // Kept whole, unlike the check below, because its message chooses the error text. If it has no
  // message, or only the location text fails, the text falls back to
  // location_property_name_max_error.
  const nameFailure = useFailure(validatePropertyNameResultAtom);
  const isTooLong = useFailure(validateLocationTextResultAtom) !== undefined;
  const hasError = nameFailure !== undefined || isTooLong;
  // Whether the field can be edited depends on LocationText, while the frame below carries the
  // name PropertyName. The two names serve different ends and should not be merged.
  const isEditable = useIsFieldEditable({
    fieldName: FieldName.LocationText,
    fieldKey: ListingEditPermissionsKey.LocationText,
  });

  // The search is begun before the modal is made visible, so both updates belong to the same press
  // and the begin action has run by the time the modal shows.
  function open() {
    begin();
    setOpen(true);
  }

  const title = t('location_search_title');
  const placeholder = t('location_search_placeholder');
  // An empty propertyName also falls through to projectName, which ?? would not do: "" and "Park"
  // give "Park". With neither, the placeholder stands in the field and in its aria-label.
  const name = listing?.propertyName || listing?.projectName;
  return (
    <LocationField fieldName={FieldName.PropertyName} hasError={hasError}>
      <SelectField
        isFullWidth
        disabled={!isEditable}
        error={hasError}
        testID="test-location-search"
      >
        <SelectField.TitleLayout>
          <SelectField.TitleLayout.Title>{title}</SelectField.TitleLayout.Title>
        </SelectField.TitleLayout>
        <SelectField.InputLayout aria-label={`${title}, ${name || placeholder}`} onPress={open}>
          <TextField.InputLayout.Icon>
            <SearchMagnifyingGlassOutline />
          </TextField.InputLayout.Icon>
          <SelectField.InputLayout.Content value={name ?? ''} placeholder={placeholder} />
        </SelectField.InputLayout>
        {hasError && (
          <TextField.HelperLayout>
            <TextField.HelperLayout.HelpText testID="test-property-name-input-error-message">
              {t(nameFailure?.message || 'location_property_name_max_error')}
            </TextField.HelperLayout.HelpText>
          </TextField.HelperLayout>
        )}
      </SelectField>
      <LocationSearchModal isVisible={isOpen} onClose={() => setOpen(false)} />
    </LocationField>
  );
}

/** What the property is called, and the way to the search for it. */
export const LocationSearch = fieldOf(
  FieldName.LocationText,
  [setPropertyNameResultAtom, setLocationResultAtom],
  LocationSearchField,
);
