import { FieldName } from '@core/local-database';
import { useAtomValue, useSetAtom } from 'jotai';
import { ListingEditPermissionsKey } from '../../data/listings-wrapper/ListingEditPermissionsKey';
import { validateAreaResultAtom } from '../../steps/frame/checks/locationChecks';
import { areaAtom, setAreaActionAtom, setAreaResultAtom } from '../state/address';
import { isProjectVerifiedAtom } from '../state/isProjectVerifiedAtom';
import { fieldOf } from './fieldOf';
import { LocationText } from './LocationText';
import { useFailure } from './useFailure';
import { useLocationTexts } from './useLocationTexts';

function AreaText() {
  const t = useLocationTexts();
  return (
    <LocationText
      fieldName={FieldName.Area}
      fieldKey={ListingEditPermissionsKey.City}
      title="location_area_title"
      placeholder="location_area_placeholder"
      testID="test-area"
      value={useAtomValue(areaAtom).value}
      onUpdate={useSetAtom(setAreaActionAtom)}
      isClosed={useAtomValue(isProjectVerifiedAtom)}
      hasError={useFailure(validateAreaResultAtom) !== undefined}
      error={t('location_area_error_message')}
    />
  );
}

export const Area = fieldOf(FieldName.Area, [setAreaResultAtom], AreaText);
