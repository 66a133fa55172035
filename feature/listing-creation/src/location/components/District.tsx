import { FieldName } from '@core/local-database';
import { useAtomValue, useSetAtom } from 'jotai';
import { ListingEditPermissionsKey } from '../../data/listings-wrapper/ListingEditPermissionsKey';
import { validateDistrictResultAtom } from '../../steps/frame/checks/locationChecks';
import { setDistrictsResultAtom, storedSubTypeAtom } from '../state/placeLists';
import {
  districtAtom,
  districtsListAtom,
  setDistrictActionAtom,
  setDistrictResultAtom,
} from '../state/places';
import { fieldOf } from './fieldOf';
import { LocationPicker, optionsOfPlaces } from './LocationPicker';
import { useFailure } from './useFailure';
import { usePlacesNotice } from './usePlacesNotice';

function DistrictPicker() {
  const hasSubType = Boolean(useAtomValue(storedSubTypeAtom));
  return (
    <LocationPicker
      fieldName={FieldName.District}
      fieldKey={ListingEditPermissionsKey.District}
      title="location_district_title"
      testID="test-district"
      value={useAtomValue(districtAtom).value}
      options={optionsOfPlaces(useAtomValue(districtsListAtom))}
      onChange={useSetAtom(setDistrictActionAtom)}
      hasError={useFailure(validateDistrictResultAtom) !== undefined}
      footer={usePlacesNotice(
        setDistrictsResultAtom,
        !hasSubType && 'location_choose_sub_type_first',
      )}
    />
  );
}

export const District = fieldOf(FieldName.District, [setDistrictResultAtom], DistrictPicker);
