import { marketOf } from '@core/env';
import { atom } from 'jotai';
import { flowAtom } from '../../../core/flowAtom';
import { landAreaUnitAtom, setLandAreaUnitActionAtom } from '../../../fields/details';
import { thaiUnits } from '../../../fields/details/thaiUnits';
import { buildProfileAtom } from '../../../fields/state';
import { uiOf } from '../uiOf';

const storedUnitAtom = uiOf('landAreaUnit');
const storedAreaAtom = uiOf('landArea');

export const isThaiAtom = atom((get) => marketOf(get(buildProfileAtom)) === 'th');

const chosenThaiUnitAtom = flowAtom<string | undefined>(undefined);

/**
 * The unit in which the agent gives the land area. The draft of a Thai listing keeps square metres,
 * so there it is the unit that was chosen, or the largest in which the area is a whole number.
 */
export const landUnitAtom = atom(
  (get) => {
    const units = (get(landAreaUnitAtom) ?? []).map(({ code }) => code);
    if (!get(isThaiAtom)) return get(storedUnitAtom) || units[0];
    const area = get(storedAreaAtom);
    const isWhole = (unit: string) => area && area % (thaiUnits[unit] ?? 1) === 0;
    return get(chosenThaiUnitAtom) ?? (area ? units.find(isWhole) : undefined) ?? units[0];
  },
  (get, set, unit: string) =>
    get(isThaiAtom) ? set(chosenThaiUnitAtom, unit) : set(setLandAreaUnitActionAtom, unit),
);

/** The land area in that unit, as the agent types it. */
export const landAreaTextAtom = atom((get) => {
  const area = get(storedAreaAtom);
  if (area == null) return '';
  const squareMetres = get(isThaiAtom) ? (thaiUnits[get(landUnitAtom) ?? ''] ?? 1) : 1;
  return String(Math.round((area / squareMetres) * 100) / 100);
});
