import { FieldName } from '@core/local-database';
import { useAtomValue, useSetAtom } from 'jotai';
import { ListingEditPermissionsKey } from '../../data/listings-wrapper/ListingEditPermissionsKey';
import { setListingInTownshipResultAtom, setTownshipTextResultAtom } from '../state/address';
import { setTownshipsResultAtom, storedCityAtom } from '../state/placeLists';
import { setTownshipActionAtom, setTownshipResultAtom, townshipUIAtom } from '../state/places';
import { fieldOf } from './fieldOf';
import { ListingInTownship } from './ListingInTownship';
import { LocationPicker, optionsOfPlaces } from './LocationPicker';
import { TownshipText } from './TownshipText';
import { usePlacesNotice } from './usePlacesNotice';

function TownshipPicker() {
  const { value, displayValue, options, hasError, isActiveListing, isListingInTownship } =
    useAtomValue(townshipUIAtom);
  const hasCity = Boolean(useAtomValue(storedCityAtom));
  return (
    <LocationPicker
      fieldName={FieldName.Township}
      fieldKey={ListingEditPermissionsKey.Township}
      title="location_township_title"
      testID="test-township"
      value={value}
      displayValue={displayValue}
      options={optionsOfPlaces(options)}
      onChange={useSetAtom(setTownshipActionAtom)}
      isFixed={isActiveListing}
      isClosed={isListingInTownship}
      hasError={hasError}
      footer={usePlacesNotice(setTownshipsResultAtom, !hasCity && 'location_choose_city_first')}
    />
  );
}

const TownshipControls = () => (
  <>
    <TownshipPicker />
    <TownshipText />
    <ListingInTownship />
  </>
);

/** The township: picked, typed, or none. */
export const Township = fieldOf(
  FieldName.Township,
  [setTownshipResultAtom, setTownshipTextResultAtom, setListingInTownshipResultAtom],
  TownshipControls,
);
