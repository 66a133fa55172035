import { type Atom, atom } from 'jotai';
import { valueIn } from '../state/answers';

interface PlacePicker {
  value: string | null | undefined;
  displayValue?: string | null;
  options: { id: string; name: string }[];
  isActiveListing: boolean;
}

/** The places of a list, as pickers offer them. */
export const placeOptionsOf = (placesAtom: Atom<PlacePicker['options']>) =>
  atom((get) => get(placesAtom).map(({ id, name }) => ({ code: id, description: name })));

/**
 * What a picker of places shows. What a posted listing says stays, and so does the place of the
 * project that was chosen.
 */
export function placePickerOf(
  pickerAtom: Atom<PlacePicker>,
  projectPlaceAtom: Atom<string | undefined> = atom(undefined),
) {
  const isClosedAtom = atom((get) => {
    const { value, isActiveListing } = get(pickerAtom);
    return Boolean(value) && (isActiveListing || get(projectPlaceAtom) === value);
  });
  return {
    valueAtom: valueIn(pickerAtom),
    displayAtom: atom((get) => get(pickerAtom).displayValue),
    optionsAtom: placeOptionsOf(atom((get) => get(pickerAtom).options)),
    isClosedAtom,
  };
}
