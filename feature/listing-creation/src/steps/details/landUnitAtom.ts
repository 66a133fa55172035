import { marketOf } from '@core/env';
import { atom } from 'jotai';
import { flowAtom } from '../../base/flowAtom';
import { landAreaUnitAtom, setLandAreaUnitActionAtom } from '../../draft/details';
import { thaiUnits } from '../../draft/details/thaiUnits';
import { uiOf } from '../../draft/details/uiOf';
import { buildProfileAtom, endPauses } from '../../draft/state';

const storedUnitAtom = uiOf('landAreaUnit');
const storedAreaAtom = uiOf('landArea');

export const isThaiAtom = atom((get) => marketOf(get(buildProfileAtom)) === 'th');

const chosenThaiUnitAtom = flowAtom<string | undefined>(undefined);

const metresOf = (unit = '') => thaiUnits[unit] ?? 1;

/** The largest Thai unit in which an area is a whole number, or else the smallest of all. */
function thaiUnitOf(area: number, units: string[]) {
  const fromLarge = [...units].sort((a, b) => metresOf(b) - metresOf(a));
  return fromLarge.find((unit) => area % metresOf(unit) === 0) ?? fromLarge.at(-1);
}

/**
 * The unit in which the agent gives the land area. The draft of a Thai listing keeps square metres,
 * so there it is the unit that was chosen, or one that suits the area.
 */
export const landUnitAtom = atom(
  (get) => {
    const units = (get(landAreaUnitAtom) ?? []).map(({ code }) => code);
    if (!get(isThaiAtom)) return get(storedUnitAtom) || units[0];
    const area = get(storedAreaAtom);
    return get(chosenThaiUnitAtom) ?? (area ? thaiUnitOf(area, units) : units[0]);
  },
  (get, set, unit: string) => {
    if (get(isThaiAtom)) return set(chosenThaiUnitAtom, unit);
    // An area that was just typed would bring its unit back.
    endPauses();
    return set(setLandAreaUnitActionAtom, unit);
  },
);

/** The land area in that unit, as the agent types it. */
export const landAreaTextAtom = atom((get) => {
  const area = get(storedAreaAtom);
  if (area == null) return '';
  return String(get(isThaiAtom) ? Math.round(area / metresOf(get(landUnitAtom))) : area);
});
