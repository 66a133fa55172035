import { type Atom, atom } from 'jotai';

interface KindPicker {
  options: { code: string; description: string }[];
  isActiveListing: boolean;
}

/** What a picker of property kinds shows. What a listing was posted as stays. */
export const kindPickerOf = <Picker extends KindPicker>(
  pickerAtom: Atom<Picker>,
  codeOf: (picker: Picker) => string | null | undefined,
) => ({
  valueAtom: atom((get) => codeOf(get(pickerAtom))),
  optionsAtom: atom((get) => get(pickerAtom).options),
  isClosedAtom: atom((get) => {
    const picker = get(pickerAtom);
    return picker.isActiveListing && Boolean(codeOf(picker));
  }),
});
