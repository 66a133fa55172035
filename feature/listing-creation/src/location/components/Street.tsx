import { FieldName } from '@core/local-database';
import { useAtomValue, useSetAtom } from 'jotai';
import { ListingEditPermissionsKey } from '../../data/listings-wrapper/ListingEditPermissionsKey';
import { validateStreetResultAtom } from '../../steps/frame/checks/locationChecks';
import { setStreetActionAtom, setStreetResultAtom, streetAtom } from '../state/address';
import { fieldOf } from './fieldOf';
import { LocationText } from './LocationText';
import { useFailure } from './useFailure';
import { useLocationTexts } from './useLocationTexts';

function StreetText() {
  const t = useLocationTexts();
  return (
    <LocationText
      fieldName={FieldName.Street}
      fieldKey={ListingEditPermissionsKey.Street}
      title="location_street_title"
      placeholder="location_street_placeholder"
      testID="test-street"
      maxLength={250}
      isOptional
      value={useAtomValue(streetAtom).value}
      onUpdate={useSetAtom(setStreetActionAtom)}
      hasError={useFailure(validateStreetResultAtom) !== undefined}
      error={t('location_street_error')}
    />
  );
}

export const Street = fieldOf(FieldName.Street, [setStreetResultAtom], StreetText);
