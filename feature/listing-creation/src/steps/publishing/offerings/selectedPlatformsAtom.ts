import { atom } from 'jotai';
import { flowAtom } from '../../../base/flowAtom';
import type { Marketplace } from '../../../data/listings-wrapper/codes';
import { platformPostingOptionsAtom } from './platformPostingOptionsAtom';

type Selection = readonly Marketplace[];

/** What the agent has chosen; nothing before the first choice. */
const choiceAtom = flowAtom<Selection | undefined>(undefined);

const errorFreeAtom = atom(
  (get): Selection =>
    get(platformPostingOptionsAtom)
      .filter(({ error }) => !error)
      .map(({ id }) => id),
);

const selectableAtom = atom((get): Selection => {
  const enabled = get(platformPostingOptionsAtom).filter(({ isDisabled }) => !isDisabled);
  return [...get(errorFreeAtom), ...enabled.map(({ id }) => id)];
});

/** The portals on which the listing is to stand. Those that are out of the question never are. */
export const selectedPlatformsAtom = atom(
  (get): Selection => {
    const selectable = get(selectableAtom);
    return (get(choiceAtom) ?? get(errorFreeAtom)).filter((id) => selectable.includes(id));
  },
  (get, set, change: Selection | ((selection: Selection) => Selection)) => {
    const selection = typeof change === 'function' ? change(get(selectedPlatformsAtom)) : change;
    const selectable = get(selectableAtom);
    // A portal that is chosen twice would be paid twice.
    const chosen = new Set(selection.filter((id) => selectable.includes(id)));
    set(choiceAtom, [...chosen]);
  },
);

/** Begins with every portal on which the listing can stand. */
export const setDefaultSelectedPlatformsOnLoadAtom = atom(null, (get, set) => {
  const errorFree = get(errorFreeAtom);
  if (!get(choiceAtom)?.length && errorFree.length > 0) set(choiceAtom, errorFree);
});
