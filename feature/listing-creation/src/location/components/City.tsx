import { FieldName } from '@core/local-database';
import { useAtomValue, useSetAtom } from 'jotai';
import { ListingEditPermissionsKey } from '../../data/listings-wrapper/ListingEditPermissionsKey';
import { setCitiesResultAtom } from '../state/placeLists';
import {
  cityUIAtom,
  projectPlacesAtom,
  setCityActionAtom,
  setCityResultAtom,
  stateAtom,
} from '../state/places';
import { fieldOf } from './fieldOf';
import { LocationPicker, optionsOfPlaces } from './LocationPicker';
import { usePlacesNotice } from './usePlacesNotice';

function CityPicker() {
  const { value, displayValue, options, hasError, isActiveListing } = useAtomValue(cityUIAtom);
  const isOfProject = useAtomValue(projectPlacesAtom)?.level2?.code === value;
  const hasState = Boolean(useAtomValue(stateAtom).value);
  return (
    <LocationPicker
      fieldName={FieldName.City}
      fieldKey={ListingEditPermissionsKey.City}
      title="location_city_title"
      testID="test-city"
      value={value}
      displayValue={displayValue}
      options={optionsOfPlaces(options)}
      onChange={useSetAtom(setCityActionAtom)}
      isFixed={isActiveListing || isOfProject}
      hasError={hasError}
      footer={usePlacesNotice(setCitiesResultAtom, !hasState && 'location_choose_state_first')}
    />
  );
}

export const City = fieldOf(FieldName.City, [setCityResultAtom], CityPicker);
