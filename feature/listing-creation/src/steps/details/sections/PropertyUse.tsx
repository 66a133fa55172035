import { FieldName } from '@core/local-database';
import { MultiChips } from '@tessel/selection';
import { useAtomValue } from 'jotai';
import { ListingEditPermissionsKey } from '../../../data/listings-wrapper/ListingEditPermissionsKey';
import * as details from '../../../draft/details';
import type { Choice } from '../../../draft/details/choicesOf';
import { uiOf } from '../../../draft/details/uiOf';
import type { Field } from '../../../kit/fields/Field';
import { FieldChoices } from '../../../kit/fields/FieldChoices';
import { FieldFrame } from '../../../kit/fields/FieldFrame';
import { fieldOf } from '../../../kit/fields/fieldOf';
import { useField } from '../../../kit/fields/useField';
import { Separator } from '../Separator';

function PropertyUseComponent(options: Field<string[], Choice>) {
  const { name, value = [], setValue, isEditable, hasError, error } = useField(options);
  const uses = useAtomValue(details.propertyUsesAtom);
  return (
    <>
      <Separator />
      <FieldFrame fieldName={options.field} hasError={hasError}>
        <FieldChoices title={name} error={error} testID={options.testID}>
          {uses.map(({ code, description }) => (
            <MultiChips
              key={code}
              checked={value?.includes(code)}
              disabled={!isEditable}
              onSelectionChange={({ checked }) => setValue({ code, checked: !checked })}
              testID={`${options.testID}-chip-${code}`}
            >
              <MultiChips.Label>{description}</MultiChips.Label>
            </MultiChips>
          ))}
        </FieldChoices>
      </FieldFrame>
    </>
  );
}

export const PropertyUse = fieldOf(PropertyUseComponent, {
  field: FieldName.UnitDetailsPropertyUse,
  permission: ListingEditPermissionsKey.PropertyUses,
  title: 'property_use',
  testID: 'test-property-use',
  valueAtom: uiOf('propertyUse'),
  input: [details.setPropertyUseActionAtom, details.setPropertyUseResultAtom],
  checkAtom: details.validatePropertyUseResultAtom,
});
