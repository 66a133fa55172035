import { FieldName } from '@core/local-database';
import { atom } from 'jotai';
import { fieldOf } from '../../../kit/fields/fieldOf';
import { SwitchField } from '../../../kit/fields/SwitchField';
import { setCobrokeActionAtom, setCobrokeResultAtom } from '../state/listingTypeInputs';
import { listingTypeUIAtom } from '../state/listingTypeUIAtom';

export const Cobroke = fieldOf(SwitchField, {
  field: FieldName.Cobroke,
  title: 'cobroke',
  testID: 'test-cobroke',
  valueAtom: atom((get) => get(listingTypeUIAtom).isCobroke),
  input: [setCobrokeActionAtom, setCobrokeResultAtom],
});
