import { FieldName } from '@core/local-database';
import { IconButton } from '@tessel/button';
import { InfoCircleTooltipOutline } from '@tessel/icons';
import { useState } from 'react';
import { ListingEditPermissionsKey } from '../../../data/listings-wrapper/ListingEditPermissionsKey';
import { validateGoogleMapsPlusCodeResultAtom } from '../../../draft/checks/locationChecks';
import { trueAtom } from '../../../kit/fields/Field';
import { fieldOf } from '../../../kit/fields/fieldOf';
import { useStepTexts } from '../../../kit/fields/useStepTexts';
import * as address from '../state/address';
import { valueIn } from '../state/answers';
import { GoogleMapPlusCodeInfo } from './GoogleMapPlusCodeInfo';
import { PausedField, type PausedFieldProps } from './PausedField';

function PlusCode(field: PausedFieldProps) {
  const t = useStepTexts();
  const [isInfoOpen, setInfoOpen] = useState(false);
  return (
    <>
      <PausedField
        {...field}
        titleButton={
          <IconButton
            small
            testID="test-google-maps-plus-code-info-button"
            aria-label={t('location_google_maps_tooltip_title')}
            onPress={() => setInfoOpen(true)}
          >
            <InfoCircleTooltipOutline />
          </IconButton>
        }
      />
      <GoogleMapPlusCodeInfo isVisible={isInfoOpen} onClose={() => setInfoOpen(false)} />
    </>
  );
}

/** The short code that a map shows for any spot. */
export const GoogleMapPlusCode = fieldOf(PlusCode, {
  field: FieldName.GoogleMapsPlusCode,
  scrollName: 'googleMapPlusCode',
  permission: ListingEditPermissionsKey.GoogleMapsPlusCode,
  title: 'location_google_maps_plus_code_title',
  placeholder: 'location_google_maps_plus_code_placeholder',
  isOptionalAtom: trueAtom,
  testID: 'test-google-maps-plus-code',
  testIDs: {
    title: 'test-google-maps-plus-code-title',
    note: 'test-google-maps-plus-code-subtitle',
  },
  returnKeyType: 'done',
  maxLength: 100,
  valueAtom: valueIn(address.googleMapsPlusCodeAtom),
  input: [address.setGoogleMapsPlusCodeActionAtom, address.setGoogleMapsPlusCodeResultAtom],
  checkAtom: validateGoogleMapsPlusCodeResultAtom,
  errorOf: (_finding, t) => t('location_google_maps_plus_code_error'),
});
