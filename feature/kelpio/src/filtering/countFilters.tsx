import { RetryChoices } from '../RetryChoices';
import { offeredSizesAtom } from '../state';
import { useTexts } from '../useTexts';
import {
  Floors,
  floorsLabelKey,
  Rooms,
  roomsLabelKey,
  Tenure,
  tenureLabelKey,
} from '../vocabulary/filterChoices';
import { ChoiceChips } from './ChoiceChips';
import type { ControlProps } from './FilterSection';
import { useOffered } from './useOffered';

export function RoomsFilter({ filters, onChange }: ControlProps<{ rooms: Rooms }>) {
  const t = useTexts();
  const { bedrooms } = useOffered(offeredSizesAtom);
  return (
    <>
      <ChoiceChips
        choices={offeredCounts(Object.values(Rooms), bedrooms ?? []).map((value) => ({
          value,
          label: t(roomsLabelKey(value)),
        }))}
        value={filters.rooms}
        onChange={(rooms) => onChange({ rooms })}
      />
      <RetryChoices query={offeredSizesAtom} />
    </>
  );
}

export function FloorsFilter({ filters, onChange }: ControlProps<{ floors: Floors }>) {
  const t = useTexts();
  const { myNoStorey } = useOffered(offeredSizesAtom);
  return (
    <>
      <ChoiceChips
        choices={offeredCounts(Object.values(Floors), myNoStorey ?? []).map((value) => ({
          value,
          label: t(floorsLabelKey(value)),
        }))}
        value={filters.floors}
        onChange={(floors) => onChange({ floors })}
      />
      <RetryChoices query={offeredSizesAtom} />
    </>
  );
}

export function TenureFilter({ filters, onChange }: ControlProps<{ tenure: Tenure }>) {
  const t = useTexts();
  return (
    <ChoiceChips
      choices={Object.values(Tenure).map((value) => ({ value, label: t(tenureLabelKey(value)) }))}
      value={filters.tenure}
      onChange={(tenure) => onChange({ tenure })}
    />
  );
}

/** "Any", and each count that there is; "5+" when there is any of five or more. */
const offeredCounts = <Choice extends Rooms | Floors>(
  choices: readonly Choice[],
  available: readonly (string | number)[] = [],
) =>
  choices.filter((choice) => {
    if (choice === Rooms.Any || choice === Floors.Any) return true;
    return choice === Rooms.FivePlus
      ? available.some((count) => Number(count) >= 5)
      : available.some((count) => String(count) === choice);
  });
