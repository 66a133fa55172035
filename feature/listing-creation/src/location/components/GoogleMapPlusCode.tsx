import { FieldName } from '@core/local-database';
import { IconButton } from '@tessel/button';
import { InfoCircleTooltipOutline } from '@tessel/icons';
import { useAtomValue, useSetAtom } from 'jotai';
import { useState } from 'react';
import { ListingEditPermissionsKey } from '../../data/listings-wrapper/ListingEditPermissionsKey';
import { validateGoogleMapsPlusCodeResultAtom } from '../../steps/frame/checks/locationChecks';
import {
  googleMapsPlusCodeAtom,
  setGoogleMapsPlusCodeActionAtom,
  setGoogleMapsPlusCodeResultAtom,
} from '../state/address';
import { fieldOf } from './fieldOf';
import { GoogleMapPlusCodeInfo } from './GoogleMapPlusCodeInfo';
import { LocationText } from './LocationText';
import { useFailure } from './useFailure';
import { useLocationTexts } from './useLocationTexts';

function PlusCode() {
  const t = useLocationTexts();
  const [isInfoOpen, setInfoOpen] = useState(false);
  return (
    <>
      <LocationText
        fieldName={FieldName.GoogleMapsPlusCode}
        fieldKey={ListingEditPermissionsKey.GoogleMapsPlusCode}
        scrollName="googleMapPlusCode"
        title="location_google_maps_plus_code_title"
        placeholder="location_google_maps_plus_code_placeholder"
        testID="test-google-maps-plus-code"
        titleTestID="test-google-maps-plus-code-title"
        inputMode="numeric"
        returnKeyType="done"
        maxLength={100}
        isOptional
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
        value={useAtomValue(googleMapsPlusCodeAtom).value}
        onUpdate={useSetAtom(setGoogleMapsPlusCodeActionAtom)}
        hasError={useFailure(validateGoogleMapsPlusCodeResultAtom) !== undefined}
        error={t('location_google_maps_plus_code_error')}
      />
      <GoogleMapPlusCodeInfo isVisible={isInfoOpen} onClose={() => setInfoOpen(false)} />
    </>
  );
}

/** The short code that a map shows for any spot. */
export const GoogleMapPlusCode = fieldOf(
  FieldName.GoogleMapsPlusCode,
  [setGoogleMapsPlusCodeResultAtom],
  PlusCode,
);
