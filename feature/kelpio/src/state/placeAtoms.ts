import { type Atom, atom, type Getter } from 'jotai';
import { EMPTY } from 'rxjs';
import type {
  LandedTransactionFilters,
  TransactionFilters,
  TransactionProject,
} from '../filters/records';
import {
  type PlaceFilters,
  type ServiceFilters,
  toCityMetadataFilters,
  toPlaceMetadataFilters,
  toStateMetadataFilters,
} from '../filters/serviceFilters';
import { FetchMetadataUseCase } from '../services/useCases';
import { LandedBuildingType } from '../vocabulary/filterChoices';
import { queryAtom } from './queryAtom';
import {
  commonFiltersAtom,
  draftLandedTransactionFiltersAtom,
  draftProjectFiltersAtom,
  draftStateForFilterAtom,
  draftTransactionFiltersAtom,
  isLandedProjectAtom,
  landedTransactionFiltersAtom,
  transactionFiltersAtom,
  transactionProjectAtom,
} from './searchAtoms';

/** Prices and areas are counted in so many steps. */
const BUCKET_SIZE = 10;

const metadataAtom = (filtersOf: (get: Getter) => ServiceFilters | undefined) =>
  queryAtom((invoke, get) => {
    const filters = filtersOf(get);
    return filters ? invoke(FetchMetadataUseCase, { filters, bucketSize: BUCKET_SIZE }) : EMPTY;
  });

/** The states with sales, whatever else the agent looks for. */
export const stateFilterMetadataAtom = metadataAtom((get) =>
  toStateMetadataFilters(get(commonFiltersAtom)),
);

export const cityFilterMetadataAtom = metadataAtom((get) => {
  const state = get(draftStateForFilterAtom);
  return state ? toCityMetadataFilters({ ...get(commonFiltersAtom), state }) : undefined;
});

/** The project whose transactions show; its own place comes before that of the search. */
export const shownProjectAtom = atom((get): TransactionProject => {
  const { state, city } = get(commonFiltersAtom);
  const project = get(transactionProjectAtom);
  return { ...project, state: project.state || state, city: project.city || city };
});

const projectPlaceAtom = atom((get) => {
  const { state, city, projectName } = get(shownProjectAtom);
  return { ...get(commonFiltersAtom), state, city, projectName };
});

export const currentTransactionFiltersAtom = atom(
  (get): TransactionFilters | LandedTransactionFilters =>
    get(isLandedProjectAtom) ? get(landedTransactionFiltersAtom) : get(transactionFiltersAtom),
);

/** The room and storey counts among the sales that are shown. */
export const shownSizesAtom = metadataAtom((get) =>
  toPlaceMetadataFilters({ ...get(projectPlaceAtom), ...get(currentTransactionFiltersAtom) }),
);

// What the open filters offer.

const draftTransactionsAtom = atom((get) => ({
  ...get(projectPlaceAtom),
  ...(get(isLandedProjectAtom)
    ? get(draftLandedTransactionFiltersAtom)
    : get(draftTransactionFiltersAtom)),
}));
const draftProjectsAtom = atom((get) => ({
  ...get(commonFiltersAtom),
  ...get(draftProjectFiltersAtom),
}));

/** One type that is chosen leaves the others of its category on offer. */
const buildingTypesAtom = (placeAtom: Atom<PlaceFilters>) =>
  metadataAtom((get) =>
    toPlaceMetadataFilters({ ...get(placeAtom), buildingType: LandedBuildingType.All }),
  );
export const projectBuildingTypesAtom = buildingTypesAtom(draftProjectsAtom);
export const transactionBuildingTypesAtom = buildingTypesAtom(draftTransactionsAtom);

export const offeredSizesAtom = metadataAtom((get) =>
  toPlaceMetadataFilters(get(draftTransactionsAtom)),
);
