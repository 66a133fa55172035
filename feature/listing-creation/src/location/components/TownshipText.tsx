import { FieldName } from '@core/local-database';
import { useAtomValue } from 'jotai';
import { ListingEditPermissionsKey } from '../../data/listings-wrapper/ListingEditPermissionsKey';
import { TOWNSHIP_VALUE_OTHER } from '../../data/places/map';
import { validateTownshipTextResultAtom } from '../../steps/frame/checks/locationChecks';
import * as address from '../state/address';
import { townshipAtom } from '../state/places';
import { valueIn } from '../state/valueIn';
import { PausedField } from './PausedField';

/** The name of a township that the list does not hold. */
export function TownshipText() {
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
