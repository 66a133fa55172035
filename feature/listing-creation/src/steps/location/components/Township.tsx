import { FieldName } from '@core/local-database';
import { atom, useAtomValue } from 'jotai';
import { ListingEditPermissionsKey } from '../../../data/listings-wrapper/ListingEditPermissionsKey';
import { TOWNSHIP_VALUE_OTHER } from '../../../data/places/map';
import {
  validateTownshipResultAtom,
  validateTownshipTextResultAtom,
} from '../../../draft/checks/locationChecks';
import { fieldOf } from '../../../kit/fields/fieldOf';
import { PickerField, type PickerFieldProps } from '../../../kit/fields/PickerField';
import * as address from '../state/address';
import { valueIn } from '../state/answers';
import { setTownshipsResultAtom, storedCityAtom } from '../state/placeLists';
import * as places from '../state/places';
import { townshipAtom } from '../state/places';
import { ListingInTownship } from './ListingInTownship';
import { PausedField } from './PausedField';
import { PlacesNotice } from './PlacesNotice';
import { placePickerOf } from './placeFields';

const picker = placePickerOf(places.townshipUIAtom);

/** The name of a township that the list does not hold. */
function TownshipText() {
  const isOther = useAtomValue(townshipAtom).value === TOWNSHIP_VALUE_OTHER.id;
  const isInNone = useAtomValue(address.listingInTownshipAtom).value;
  return isOther && !isInNone ? <PausedField {...townshipText} /> : null;
}

const townshipText = {
  field: FieldName.TownshipText,
  permission: ListingEditPermissionsKey.TownshipText,
  title: 'location_township_title',
  hasTitle: false,
  placeholder: 'location_township_text_placeholder',
  testID: 'test-township-text',
  maxLength: 50,
  valueAtom: valueIn(address.townshipTextAtom),
  input: [address.setTownshipTextActionAtom, address.setTownshipTextResultAtom],
  checkAtom: validateTownshipTextResultAtom,
} as const;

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
