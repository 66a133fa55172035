import { FieldName } from '@core/local-database';
import { ListingEditPermissionsKey } from '../../../data/listings-wrapper/ListingEditPermissionsKey';
import * as details from '../../../fields/details';
import { trueAtom } from '../../fields/Field';
import { fieldOf } from '../../fields/fieldOf';
import { InputField } from '../../fields/InputField';
import { SwitchField } from '../../fields/SwitchField';
import { uiOf } from '../uiOf';
import { FloorAndUnit } from './FloorAndUnit';

const Block = fieldOf(InputField, {
  isOptionalAtom: trueAtom,
  maxLength: 10,
  field: FieldName.LocationAddressBlock,
  permission: ListingEditPermissionsKey.UnitNumberBlock,
  title: 'address_block',
  testID: 'test-address-block',
  valueAtom: uiOf('addressBlock'),
  input: [details.setUnitBlockActionAtom, details.setUnitBlockResultAtom],
});

const Mask = fieldOf(SwitchField, {
  field: FieldName.LocationMaskUnitNumber,
  permission: ListingEditPermissionsKey.UnitNumberHidden,
  title: 'mask_unit_number',
  testID: 'test-mask-unit-number',
  valueAtom: uiOf('isUnitNumberMasked'),
  input: [details.setMaskUnitNumberActionAtom, details.setMaskUnitNumberResultAtom],
});

export const UnitNumberComponent = () => (
  <>
    <Block />
    <FloorAndUnit />
    <Mask />
  </>
);
