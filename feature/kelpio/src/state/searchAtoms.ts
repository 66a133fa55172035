import { agentAtom } from '@core/usecase';
import { atom } from 'jotai';
import {
  COMMON_FILTER_DEFAULTS,
  type CommonFilters,
  LANDED_TRANSACTION_FILTER_DEFAULTS,
  type LandedTransactionFilters,
  PROJECT_FILTER_DEFAULTS,
  type ProjectFilters,
  TRANSACTION_FILTER_DEFAULTS,
  type TransactionFilters,
  type TransactionProject,
} from '../filters/records';
import { allTypesOf, type BuildingCategory } from '../vocabulary/filterChoices';
import { LandedTypeEnum, type Sector } from '../vocabulary/propertyTypes';
import type { ProjectSortId, TransactionSortId } from '../vocabulary/sorting';

// What the agent looks for. The next agent begins anew.

/** Chosen above the search field; a search takes it over. */
export const draftSectorAtom = agentAtom<Sector>(COMMON_FILTER_DEFAULTS.sector);
/** Whose areas are offered. */
export const draftStateForFilterAtom = agentAtom<string | undefined>(undefined);

export const commonFiltersAtom = agentAtom<CommonFilters>(COMMON_FILTER_DEFAULTS);
export const transactionProjectAtom = agentAtom<TransactionProject>({});
export const isLandedProjectAtom = atom(
  (get) => get(transactionProjectAtom).landedType === LandedTypeEnum.Landed,
);

// Each beside what the agent has set in the open filters, but not yet applied.
export const projectFiltersAtom = agentAtom<ProjectFilters>(PROJECT_FILTER_DEFAULTS);
export const draftProjectFiltersAtom = agentAtom<ProjectFilters>(PROJECT_FILTER_DEFAULTS);
export const transactionFiltersAtom = agentAtom<TransactionFilters>(TRANSACTION_FILTER_DEFAULTS);
export const draftTransactionFiltersAtom = agentAtom<TransactionFilters>(
  TRANSACTION_FILTER_DEFAULTS,
);
export const landedTransactionFiltersAtom = agentAtom<LandedTransactionFilters>(
  LANDED_TRANSACTION_FILTER_DEFAULTS,
);
export const draftLandedTransactionFiltersAtom = agentAtom<LandedTransactionFilters>(
  LANDED_TRANSACTION_FILTER_DEFAULTS,
);

export const selectedProjectSortIdAtom = agentAtom<ProjectSortId | undefined>(undefined);
export const selectedTransactionSortIdAtom = agentAtom<TransactionSortId | undefined>(undefined);
/** Counted from 1. */
export const projectPageAtom = agentAtom(1);
/** After which the next transactions are asked for. */
export const transactionCursorAtom = agentAtom<string | undefined>(undefined);

// Whatever changes the order or the choice of a list also leads back to its beginning. The other
// list stays where the agent has left it.
export const startProjectsActionAtom = atom(null, (_get, set) => set(projectPageAtom, 1));
export const startTransactionsActionAtom = atom(null, (_get, set) =>
  set(transactionCursorAtom, undefined),
);

// Without a choice a list has its own order: the newest sales first, or the most sold projects.
export const applyProjectSortActionAtom = atom(null, (_get, set, id?: ProjectSortId) => {
  set(selectedProjectSortIdAtom, id);
  set(startProjectsActionAtom);
});
export const applyTransactionSortActionAtom = atom(null, (_get, set, id?: TransactionSortId) => {
  set(selectedTransactionSortIdAtom, id);
  set(startTransactionsActionAtom);
});

interface Dates {
  contractDateFrom?: string;
  contractDateTo?: string;
}

const resetTransactionFiltersActionAtom = atom(null, (_get, set, dates: Dates) => {
  const filters = { ...TRANSACTION_FILTER_DEFAULTS, ...dates };
  const landedFilters = { ...LANDED_TRANSACTION_FILTER_DEFAULTS, ...dates };
  set(transactionFiltersAtom, filters);
  set(draftTransactionFiltersAtom, filters);
  set(landedTransactionFiltersAtom, landedFilters);
  set(draftLandedTransactionFiltersAtom, landedFilters);
});

/** Begins a search at a place, with nothing else to narrow it. */
export const searchPlaceActionAtom = atom(null, (get, set, project: TransactionProject) => {
  const { state, city } = project;
  set(commonFiltersAtom, {
    ...get(commonFiltersAtom),
    sector: get(draftSectorAtom),
    state,
    city,
  });
  set(transactionProjectAtom, project);
  set(projectFiltersAtom, PROJECT_FILTER_DEFAULTS);
  set(draftProjectFiltersAtom, PROJECT_FILTER_DEFAULTS);
  set(resetTransactionFiltersActionAtom, {});
  set(applyProjectSortActionAtom);
  set(applyTransactionSortActionAtom);
});

/** Goes on to one project of the list, within its dates. */
export const openProjectActionAtom = atom(
  null,
  (_get, set, project: TransactionProject, dates: Required<Dates>) => {
    set(transactionProjectAtom, project);
    set(resetTransactionFiltersActionAtom, dates);
    set(applyTransactionSortActionAtom);
  },
);

export const chooseBuildingCategoryActionAtom = atom(
  null,
  (get, set, buildingCategory: BuildingCategory) => {
    const filters = {
      ...get(projectFiltersAtom),
      buildingCategory,
      buildingType: allTypesOf[buildingCategory],
    };
    set(projectFiltersAtom, filters);
    set(draftProjectFiltersAtom, filters);
    set(startProjectsActionAtom);
  },
);
