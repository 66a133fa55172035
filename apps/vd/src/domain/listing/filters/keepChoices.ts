import type { ListingFilter } from './ListingFilter';

/** Chooses in other filters what was chosen before, as far as they offer it. */
export const keepChoices = (filters: ListingFilter[], earlier: ListingFilter[]) =>
  filters.map((filter) => {
    const { options = [], selections = [] } = earlier.find(({ id }) => id === filter.id) ?? {};
    const codes = selections.map((place) => options[place]?.code);
    const kept = filter.options.flatMap(({ code }, place) => (codes.includes(code) ? place : []));
    return { ...filter, selections: kept.length > 0 ? kept : [filter['default-selection']] };
  });
