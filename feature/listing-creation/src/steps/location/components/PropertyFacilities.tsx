import { FieldName } from '@core/local-database';
import { Chip } from '@tessel/chip';
import { Icon } from '@tessel/icon';
import {
  AsteriskPlaceholderOutline,
  CheckRadioCircleCheckboxCheckCheckmarkConfirmFill,
} from '@tessel/icons';
import { useAtomValue } from 'jotai';
import { FACILITY_ICONS_MAP } from '../../../base/FACILITY_ICONS_MAP';
import { ListingEditPermissionsKey } from '../../../data/listings-wrapper/ListingEditPermissionsKey';
import { codesOf } from '../../../draft/details/codesOf';
import { type Field, trueAtom } from '../../../kit/fields/Field';
import { FieldChoices } from '../../../kit/fields/FieldChoices';
import { FieldFrame } from '../../../kit/fields/FieldFrame';
import { fieldOf } from '../../../kit/fields/fieldOf';
import { useField } from '../../../kit/fields/useField';
import { useDebouncedLocalState } from '../../../kit/frame/useDebouncedLocalState';
import { valueIn } from '../state/answers';
import * as facts from '../state/facts';

function FacilityChips(field: Field<string>) {
  const { name, note, value, setValue, isEditable } = useField(field);
  const options = useAtomValue(facts.propertyFacilitiesOptionsAtom);
  // The agent taps several in a row, faster than the draft answers.
  const { localValue, handleChange } = useDebouncedLocalState({
    initialValue: value,
    onUpdate: setValue,
  });
  const chosen = codesOf(localValue);
  const isChosen = (id: string) => chosen.includes(id);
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

interface Facility {
  /** Its code. */
  id: string;
  label: string;
}

interface FacilityChipProps {
  facility: Facility;
  isChosen: (id: string) => boolean;
  onToggle: (facility: Facility) => void;
  disabled?: boolean;
}

function FacilityChip({ facility, isChosen, onToggle, disabled }: FacilityChipProps) {
  const active = isChosen(facility.id);
  const ownIcon = FACILITY_ICONS_MAP[facility.id] ?? AsteriskPlaceholderOutline;
  return (
    <Chip active={active} disabled={disabled} onPress={() => onToggle(facility)}>
      <Icon
        icon={active ? CheckRadioCircleCheckboxCheckCheckmarkConfirmFill : ownIcon}
        color={active ? 'icon/active/tertiary' : 'icon/active/primary'}
      />
      <Chip.Text>{facility.label}</Chip.Text>
    </Chip>
  );
}
