import { Chip } from '@tessel/chip';
import { Icon } from '@tessel/icon';
import {
  AsteriskPlaceholderOutline,
  CheckRadioCircleCheckboxCheckCheckmarkConfirmFill,
} from '@tessel/icons';
import { FACILITY_ICONS_MAP } from '../../core/FACILITY_ICONS_MAP';

export interface Facility {
  /** Its code. */
  id: string;
  label: string;
}

interface Props {
  facility: Facility;
  isChosen: (id: string) => boolean;
  onToggle: (facility: Facility) => void;
  disabled?: boolean;
}

export function FacilityChip({ facility, isChosen, onToggle, disabled }: Props) {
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
