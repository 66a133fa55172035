import { MediaStatusCodes } from '@vd/base/constants/mediaCodes';
import type { DisplayedMedium } from './DisplayedMedium';

/** The places to which a photo may not come, while it is dragged to one. */
type BarredPlaces = (isDragged?: boolean, place?: number) => number[];

const notTheFirst: BarredPlaces = () => [0];

/**
 * For each photo, by its place. A suspended one never becomes the first, which stands for the listing.
 * Of a run of them behind the first photo, each changes places with its neighbour alone.
 */
export function getBlacklistPositions({
  displayedData,
}: {
  displayedData: readonly DisplayedMedium[];
}) {
  const rules: (BarredPlaces | null)[] = [];
  let isRunOver = false;
  for (const [place, medium] of displayedData.entries()) {
    const isSuspended = 'statusCode' in medium && medium.statusCode === MediaStatusCodes.Susp;
    const before = rules[place - 1];
    if (place > 0 && !isSuspended) isRunOver = true;
    if (place === 0 || !isSuspended) rules.push(null);
    else if (isRunOver || !before) rules.push(notTheFirst);
    else {
      rules.push((isDragged, to) =>
        isDragged && to !== place - 1 ? [...before(isDragged), place - 1] : [0],
      );
    }
  }
  return rules;
}
