import { FieldName } from '@core/local-database';
import { atom } from 'jotai';
import { ListingEditPermissionsKey } from '../../data/listings-wrapper/ListingEditPermissionsKey';
import { fieldOf } from '../../steps/fields/fieldOf';
import { PickerField, type PickerFieldProps } from '../../steps/fields/PickerField';
import { validateTownshipResultAtom } from '../../steps/frame/checks/locationChecks';
import * as address from '../state/address';
import { setTownshipsResultAtom, storedCityAtom } from '../state/placeLists';
import * as places from '../state/places';
import { ListingInTownship } from './ListingInTownship';
import { PlacesNotice } from './PlacesNotice';
import { placePickerOf } from './placePickerOf';
import { TownshipText } from './TownshipText';

const picker = placePickerOf(places.townshipUIAtom);

/** The township: picked, typed, or none. */
export const Township = fieldOf(
  (props: PickerFieldProps) => (
    <>
      <PickerField {...props} />
      <TownshipText />
      <ListingInTownship />
    </>
  ),
  {
    ...picker,
    isClosedAtom: atom(
      (get) => get(picker.isClosedAtom) || get(places.townshipUIAtom).isListingInTownship,
    ),
    field: FieldName.Township,
    permission: ListingEditPermissionsKey.Township,
    title: 'location_township_title',
    testID: 'test-township',
    optionTestID: 'test-township-option-',
    input: [
      places.setTownshipActionAtom,
      atom((get) => [
        get(places.setTownshipResultAtom),
        get(address.setTownshipTextResultAtom),
        get(address.setListingInTownshipResultAtom),
      ]),
    ],
    checkAtom: atom((get) =>
      get(places.townshipUIAtom).hasError ? get(validateTownshipResultAtom) : undefined,
    ),
    footer: (
      <PlacesNotice
        listAtom={setTownshipsResultAtom}
        parentAtom={storedCityAtom}
        missingText="location_choose_city_first"
      />
    ),
  },
);
