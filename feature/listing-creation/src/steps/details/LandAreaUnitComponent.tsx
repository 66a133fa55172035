/*
 * Lets the agent pick the unit of the land area from radio buttons. The codes and labels come from
 * `landAreaUnitAtom`, while the current unit is read from and written to `landUnitAtom`. For a
 * Thai listing that atom keeps the choice apart from the draft, which stays in square metres;
 * elsewhere it passes the unit on to the draft.
 */
import { FieldName } from '@core/local-database';
import { RadioGroup } from '@tessel/selection';
import { useAtomValue } from 'jotai';
import { StyleSheet } from 'react-native';
import { ListingEditPermissionsKey } from '../../data/listings-wrapper/ListingEditPermissionsKey';
import { landAreaUnitAtom, setLandAreaUnitResultAtom } from '../../draft/details';
import type { Field } from '../../kit/fields/Field';
import { FieldChoices } from '../../kit/fields/FieldChoices';
import { FieldFrame } from '../../kit/fields/FieldFrame';
import { fieldOf } from '../../kit/fields/fieldOf';
import { useField } from '../../kit/fields/useField';
import { landUnitAtom } from './landUnitAtom';

/**
 * An empty value from the group is dropped, so a unit can be replaced but not cleared. Until the
 * list of units is there, the group has no buttons.
 */
function LandAreaUnits(options: Field<string>) {
  const { name, value, setValue, isEditable } = useField(options);
  const units = useAtomValue(landAreaUnitAtom);
  return (
    <FieldFrame fieldName={options.field} hasError={false}>
      <FieldChoices title={name} testID={options.testID}>
        <RadioGroup
          labelFirst={false}
          value={value}
          onValueChange={(unit) => unit && setValue(unit)}
        >
          {units?.map(({ code, description }) => (
            <RadioGroup.Radio
              key={code}
              value={code}
              disabled={!isEditable}
              testID={`${options.testID}-option-${code}`}
              style={styles.radio}
            >
              <RadioGroup.Radio.Label>{description}</RadioGroup.Radio.Label>
            </RadioGroup.Radio>
          ))}
        </RadioGroup>
      </FieldChoices>
    </FieldFrame>
  );
}

/**
 * `landUnitAtom` is both value and setter, so a Thai listing without a chosen unit can still show
 * one derived from its area.
 */
export const LandAreaUnitComponent = fieldOf(LandAreaUnits, {
  field: FieldName.UnitDetailsLandSizeUom,
  permission: ListingEditPermissionsKey.LandAreaUnit,
  title: 'land_area_unit',
  testID: 'test-land-area-unit',
  valueAtom: landUnitAtom,
  input: [landUnitAtom, setLandAreaUnitResultAtom],
});

const styles = StyleSheet.create({ radio: { paddingHorizontal: 0, paddingEnd: 16 } });
