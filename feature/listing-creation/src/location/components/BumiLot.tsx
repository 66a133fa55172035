import { FieldName } from '@core/local-database';
import { useAtomValue, useSetAtom } from 'jotai';
import { ListingEditPermissionsKey } from '../../data/listings-wrapper/ListingEditPermissionsKey';
import {
  bumiLotAtom,
  bumiLotOptionsAtom,
  setBumiLotActionAtom,
  setBumiLotResultAtom,
} from '../state/facts';
import { fieldOf } from './fieldOf';
import { LocationPicker, optionsOfEntries } from './LocationPicker';

function BumiLotPicker() {
  return (
    <LocationPicker
      fieldName={FieldName.BumiLot}
      fieldKey={ListingEditPermissionsKey.BumiLot}
      title="location_bumi_lot_title"
      testID="test-bumi-lot"
      value={useAtomValue(bumiLotAtom).value}
      options={optionsOfEntries(useAtomValue(bumiLotOptionsAtom))}
      onChange={useSetAtom(setBumiLotActionAtom)}
      isOptional
    />
  );
}

export const BumiLot = fieldOf(FieldName.BumiLot, [setBumiLotResultAtom], BumiLotPicker);
