import { FILTER_INITIAL_STATE, type FilterState } from '@orl/domain/lead/FilterState';
import {
  calFilterCounter,
  FILTER_DEFAULT_PARAMS,
  type FilterParams,
  getUpdatedFilterParams,
} from '@orl/domain/lead/filterParams';
import { useCallback, useMemo, useState } from 'react';

const initial = {
  filterState: FILTER_INITIAL_STATE,
  filterParams: FILTER_DEFAULT_PARAMS,
  filterCounter: 0,
};

/** The chosen filters. All three change at once, so that nobody asks for leads in between. */
export function useFilters() {
  const [filters, setFilters] = useState(initial);

  const setFilterState = useCallback(
    (filterState: FilterState) =>
      setFilters({
        filterState,
        filterParams: getUpdatedFilterParams(filterState),
        filterCounter: calFilterCounter(filterState),
      }),
    [],
  );
  const setFilterParams = useCallback(
    (filterParams: FilterParams) => setFilters((current) => ({ ...current, filterParams })),
    [],
  );
  const setFilterCounter = useCallback(
    (filterCounter: number) => setFilters((current) => ({ ...current, filterCounter })),
    [],
  );
  const clearFiltersContext = useCallback(() => setFilters(initial), []);

  return useMemo(
    () => ({ ...filters, setFilterState, setFilterParams, setFilterCounter, clearFiltersContext }),
    [filters, setFilterState, setFilterParams, setFilterCounter, clearFiltersContext],
  );
}
