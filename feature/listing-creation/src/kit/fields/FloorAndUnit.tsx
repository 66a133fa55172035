import { FieldName } from '@core/local-database';
import { ListingEditPermissionsKey } from '../../data/listings-wrapper/ListingEditPermissionsKey';
import * as details from '../../draft/details';
import { uiOf } from '../../draft/details/uiOf';
import { trueAtom } from './Field';
import { fieldOf } from './fieldOf';
import { InputField } from './InputField';
import { Row } from './Row';

const part = { isOptionalAtom: trueAtom, maxLength: 10, isShort: true };

const Floor = fieldOf(InputField, {
  ...part,
  field: FieldName.LocationAddressFloor,
  permission: ListingEditPermissionsKey.UnitNumberFloor,
  title: 'address_floor',
  testID: 'test-address-floor',
  valueAtom: uiOf('addressFloor'),
  input: [details.setUnitFloorActionAtom, details.setUnitFloorResultAtom],
});

const Unit = fieldOf(InputField, {
  ...part,
  field: FieldName.LocationAddressUnit,
  permission: ListingEditPermissionsKey.UnitNumberUnit,
  title: 'address_unit',
  testID: 'test-address-unit',
  valueAtom: uiOf('addressUnit'),
  input: [details.setUnitNumberActionAtom, details.setUnitNumberResultAtom],
});

/** Which unit of its building it is. */
export const FloorAndUnit = () => (
  <Row>
    <Floor />
    <Unit />
  </Row>
);
