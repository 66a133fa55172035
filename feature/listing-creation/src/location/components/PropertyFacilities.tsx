/*
 * Shows the facilities as chips that are switched on and off, and stores the chosen ones as one
 * string of codes joined by commas. A tap takes the list of codes, adds or removes one, joins it
 * again and hands it to the debounced local state, which passes it on to the draft. No check is
 * set, so the field never shows an error.
 */
import { FieldName } from '@core/local-database';
import { useAtomValue } from 'jotai';
import { ListingEditPermissionsKey } from '../../data/listings-wrapper/ListingEditPermissionsKey';
import { codesOf } from '../../fields/details/codesOf';
import { type Field, trueAtom } from '../../steps/fields/Field';
import { FieldChoices } from '../../steps/fields/FieldChoices';
import { FieldFrame } from '../../steps/fields/FieldFrame';
import { fieldOf } from '../../steps/fields/fieldOf';
import { useField } from '../../steps/fields/useField';
import { useDebouncedLocalState } from '../../steps/frame/useDebouncedLocalState';
import * as facts from '../state/facts';
import { valueIn } from '../state/valueIn';
import { FacilityChip } from './FacilityChip';

function FacilityChips(field: Field<string>) {
  const { name, note, value, setValue, isEditable } = useField(field);
  const options = useAtomValue(facts.propertyFacilitiesOptionsAtom);
  // The agent taps several in a row, faster than the draft answers.
  const { localValue, handleChange } = useDebouncedLocalState({
    initialValue: value,
    onUpdate: setValue,
  });
  // Read from the local value and not from the draft: otherwise a second quick tap would start
  // from the old list and lose the first.
  const chosen = codesOf(localValue);
  const isChosen = (id: string) => chosen.includes(id);
  // A new code goes to the end and the others keep their order: from "a,b", tapping c gives
  // "a,b,c" and tapping a gives "b". Removing the last code leaves an empty string.
  const toggled = (id: string) =>
    isChosen(id) ? chosen.filter((code) => code !== id) : [...chosen, id];

  return (
    <FieldFrame fieldName={field.field} hasError={false}>
      <FieldChoices title={name} note={note} testID={field.testID}>
        {options.map(({ code, description }) => (
          <FacilityChip
            key={code}
            facility={{ id: code, label: description }}
            isChosen={isChosen}
            onToggle={({ id }) => handleChange(toggled(id).join(','))}
            disabled={!isEditable}
          />
        ))}
      </FieldChoices>
    </FieldFrame>
  );
}

export const PropertyFacilities = fieldOf(FacilityChips, {
  field: FieldName.PropertyFacilities,
  permission: ListingEditPermissionsKey.PropertyFacilities,
  title: 'location_property_facilities_title',
  isOptionalAtom: trueAtom,
  testID: 'test-property-facilities',
  valueAtom: valueIn(facts.propertyFacilitiesAtom),
  input: [facts.setPropertyFacilitiesActionAtom, facts.setPropertyFacilitiesResultAtom],
});
