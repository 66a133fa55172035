import type { agentAtom } from '@core/usecase';
import { useAtom, useAtomValue } from 'jotai';
import { useAtomCallback } from 'jotai/utils';
import { useCallback, useState } from 'react';
import {
  LANDED_TRANSACTION_FILTER_DEFAULTS,
  type LandedTransactionFilters,
  PROJECT_FILTER_DEFAULTS,
  type ProjectFilters,
  TRANSACTION_FILTER_DEFAULTS,
  type TransactionFilters,
} from '../filters/records';
import {
  draftLandedTransactionFiltersAtom,
  draftProjectFiltersAtom,
  draftTransactionFiltersAtom,
  landedTransactionFiltersAtom,
  projectFiltersAtom,
  startProjectsActionAtom,
  startTransactionsActionAtom,
  transactionFiltersAtom,
} from '../state';
import { useTexts } from '../useTexts';
import { isReversed, LandAreaFilter, PriceFilter } from './BoundsFilter';
import { ProjectBuildingTypeFilter, TransactionBuildingTypeFilter } from './BuildingTypeFilter';
import { FloorsFilter, RoomsFilter, TenureFilter } from './countFilters';
import { DateRangeFilter, FullDateRangeFilter } from './DateRangeFilter';
import type { FilterField, FilterSection } from './FilterSection';
import { useChoiceTexts } from './useChoiceTexts';

type FiltersAtom<Filters> = ReturnType<typeof agentAtom<Filters>>;

interface FilterScreen<Filters> {
  filtersAtom: FiltersAtom<Filters>;
  /** What is set in the open filters. */
  draftAtom: FiltersAtom<Filters>;
  defaults: Filters;
  /** Leads back to the beginning of the list. */
  startAtom: typeof startProjectsActionAtom;
  sections: FilterField<Filters>[];
}

const dates: ('contractDateFrom' | 'contractDateTo')[] = ['contractDateFrom', 'contractDateTo'];
const building: ('buildingCategory' | 'buildingType')[] = ['buildingCategory', 'buildingType'];

const tenure: FilterField<{ tenure: ProjectFilters['tenure'] }> = {
  id: 'tenure',
  fields: ['tenure'],
  Control: TenureFilter,
};
const fullDates: FilterField<Pick<TransactionFilters, (typeof dates)[number]>> = {
  id: 'dateRange',
  fields: dates,
  Control: FullDateRangeFilter,
};
const rooms: FilterField<Pick<TransactionFilters, 'rooms'>> = {
  id: 'rooms',
  fields: ['rooms'],
  Control: RoomsFilter,
};
const landArea: FilterField<Pick<TransactionFilters, 'landAreaMin' | 'landAreaMax'>> = {
  id: 'landArea',
  fields: ['landAreaMin', 'landAreaMax'],
  Control: LandAreaFilter,
  hasError: ({ landAreaMin, landAreaMax }) => isReversed(landAreaMin, landAreaMax),
};

const projects: FilterScreen<ProjectFilters> = {
  filtersAtom: projectFiltersAtom,
  draftAtom: draftProjectFiltersAtom,
  defaults: PROJECT_FILTER_DEFAULTS,
  startAtom: startProjectsActionAtom,
  sections: [
    { id: 'dateRange', fields: dates, Control: DateRangeFilter },
    { id: 'buildingType', fields: building, Control: ProjectBuildingTypeFilter },
    {
      id: 'price',
      fields: ['priceMin', 'priceMax'],
      Control: PriceFilter,
      hasError: ({ priceMin, priceMax }) => isReversed(priceMin, priceMax),
    },
    tenure,
  ],
};

const transactions: FilterScreen<TransactionFilters> = {
  filtersAtom: transactionFiltersAtom,
  draftAtom: draftTransactionFiltersAtom,
  defaults: TRANSACTION_FILTER_DEFAULTS,
  startAtom: startTransactionsActionAtom,
  sections: [fullDates, rooms, landArea],
};

const landedTransactions: FilterScreen<LandedTransactionFilters> = {
  filtersAtom: landedTransactionFiltersAtom,
  draftAtom: draftLandedTransactionFiltersAtom,
  defaults: LANDED_TRANSACTION_FILTER_DEFAULTS,
  startAtom: startTransactionsActionAtom,
  sections: [
    fullDates,
    { id: 'buildingType', fields: building, Control: TransactionBuildingTypeFilter },
    rooms,
    tenure,
    landArea,
    { id: 'floors', fields: ['floors'], Control: FloorsFilter },
  ],
};

/** The filters of a screen: what is in force, and what the agent is about to change. */
function useFilters<Filters extends Partial<ProjectFilters & LandedTransactionFilters>>({
  filtersAtom,
  draftAtom,
  defaults,
  startAtom,
  sections,
}: FilterScreen<Filters>) {
  const t = useTexts();
  const choiceTexts = useChoiceTexts();
  const filters = useAtomValue(filtersAtom);
  const [draft, setDraft] = useAtom(draftAtom);
  const [visible, setVisible] = useState(false);
  const [activeFilterId, setActiveFilterId] = useState<string>();

  // All at once, so that the service is asked once.
  const apply = useAtomCallback(
    useCallback(
      (_get, set, next: Filters) => {
        set(startAtom);
        set(filtersAtom, next);
        set(draftAtom, next);
      },
      [filtersAtom, draftAtom, startAtom],
    ),
  );

  return {
    open(id?: string) {
      setDraft(filters);
      setActiveFilterId(id);
      setVisible(true);
    },
    modal: {
      visible,
      activeFilterId,
      onClose: () => setVisible(false),
      onApply: () => apply(draft),
      onClear: () => apply(defaults),
      filters: sections.map(({ id, fields, Control, hasError }): FilterSection => {
        const label = t(`filters.sections.${id}`);
        const applied = fields.some((field) => filters[field] !== defaults[field]);
        return {
          id,
          label,
          summary: (applied && choiceTexts[id]?.(filters)) || label,
          applied,
          hasError: hasError?.(draft) ?? false,
          renderContent: () => (
            <Control filters={draft} onChange={(change) => setDraft({ ...draft, ...change })} />
          ),
        };
      }),
    },
  };
}

export const useProjectFilters = () => useFilters(projects);
export const useTransactionFilters = () => useFilters(transactions);
export const useLandedTransactionFilters = () => useFilters(landedTransactions);
