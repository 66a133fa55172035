import { Floors, Rooms } from '../vocabulary';

/** "Any", and each count that there is; "5+" when there is any of five or more. */
export const offeredCounts = <Choice extends Rooms | Floors>(
  choices: readonly Choice[],
  available: readonly (string | number)[] = [],
) =>
  choices.filter((choice) => {
    if (choice === Rooms.Any || choice === Floors.Any) return true;
    return choice === Rooms.FivePlus
      ? available.some((count) => Number(count) >= 5)
      : available.some((count) => String(count) === choice);
  });
