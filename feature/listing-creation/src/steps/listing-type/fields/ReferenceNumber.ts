import { FieldName } from '@core/local-database';
import { atom } from 'jotai';
import { ListingEditPermissionsKey } from '../../../data/listings-wrapper/ListingEditPermissionsKey';
import { trueAtom } from '../../../kit/fields/Field';
import { fieldOf } from '../../../kit/fields/fieldOf';
import { InputField } from '../../../kit/fields/InputField';
import {
  setReferenceNumberActionAtom,
  setReferenceNumberResultAtom,
} from '../state/listingTypeInputs';
import { listingTypeUIAtom } from '../state/listingTypeUIAtom';

export const ReferenceNumber = fieldOf(InputField, {
  field: FieldName.ReferenceNumber,
  permission: ListingEditPermissionsKey.ListingReference,
  title: 'reference_number',
  isOptionalAtom: trueAtom,
  testID: 'test-reference-number',
  maxLength: 50,
  valueAtom: atom((get) => get(listingTypeUIAtom).referenceNumber),
  input: [setReferenceNumberActionAtom, setReferenceNumberResultAtom],
});
