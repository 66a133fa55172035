import { FieldName } from '@core/local-database';
import { Chip } from '@tessel/chip';
import { useAtomValue } from 'jotai';
import { ListingEditPermissionsKey } from '../../../data/listings-wrapper/ListingEditPermissionsKey';
import { validateTitleTypeResultAtom } from '../../../draft/checks/locationChecks';
import type { Field } from '../../../kit/fields/Field';
import { FieldChoices } from '../../../kit/fields/FieldChoices';
import { FieldFrame } from '../../../kit/fields/FieldFrame';
import { fieldOf } from '../../../kit/fields/fieldOf';
import { useField } from '../../../kit/fields/useField';
import { valueIn } from '../state/answers';
import * as facts from '../state/facts';

/** Pressing the chosen chip takes the choice back. */
function TitleTypeChips(field: Field<string>) {
  const { name, value, setValue, isEditable, hasError, error } = useField(field);
  const options = useAtomValue(facts.titleTypesOptionsAtom);
  return (
    <FieldFrame fieldName={field.field} hasError={hasError}>
      <FieldChoices title={name} error={error} testID={field.testID}>
        {options.map(({ code, description }) => (
          <Chip
            key={code}
            testID={`${field.testID}-option-${code}`}
            active={code === value}
            disabled={!isEditable}
            onPress={() => setValue(code === value ? '' : code)}
          >
            <Chip.Text>{description}</Chip.Text>
          </Chip>
        ))}
      </FieldChoices>
    </FieldFrame>
  );
}

export const TitleType = fieldOf(TitleTypeChips, {
  field: FieldName.TitleType,
  permission: ListingEditPermissionsKey.TitleType,
  title: 'location_title_type_title',
  testID: 'test-title-type',
  valueAtom: valueIn(facts.titleTypeAtom),
  input: [facts.setTitleTypeActionAtom, facts.setTitleTypeResultAtom],
  checkAtom: validateTitleTypeResultAtom,
});
