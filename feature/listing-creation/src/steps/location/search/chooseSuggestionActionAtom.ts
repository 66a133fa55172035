import { atom } from 'jotai';
import type { FoundPlace } from '../../../data/search/ProjectRepository';
import { setAreaActionAtom, setListingInTownshipActionAtom } from '../state/address';
import { isProjectVerifiedAtom } from '../state/answers';
import {
  setCityActionAtom,
  setDistrictActionAtom,
  setStateActionAtom,
  setTownshipActionAtom,
} from '../state/places';
import { searchTextAtom } from './searchAtoms';

/** Searches on in a place that was suggested, and begins the address with it. */
export const chooseSuggestionActionAtom = atom(
  null,
  (get, set, { displayText, meta }: FoundPlace) => {
    set(searchTextAtom, displayText.en);
    const place = meta?.location;
    // A chosen project keeps its place until another location is chosen.
    if (!place || get(isProjectVerifiedAtom)) return;
    set(setStateActionAtom, place.level300);
    set(setDistrictActionAtom, place.level500);
    set(setCityActionAtom, place.level600);
    set(setAreaActionAtom, place.level600);
    set(setTownshipActionAtom, place.level700);
    set(setListingInTownshipActionAtom, !place.level700);
  },
);
