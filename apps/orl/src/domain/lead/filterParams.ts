/*
 * Turns the state of the lead filters into the variables of a request, and counts the kinds of
 * filters in use. The checked values of a group are joined with commas into one string, and
 * getRawValues then drops the keys that came out empty, so an unused filter is not sent at all.
 */
import { checkedValues, type FilterOption, type FilterState, filterGroups } from './FilterState';

export interface FilterParams {
  leadQuality?: string;
  role?: string;
  leadType?: string;
  source?: string;
  unread?: string;
}

/**
 * Names each key with undefined, so that spreading it over earlier params clears them; an empty
 * object would leave them as they were.
 */
export const FILTER_DEFAULT_PARAMS: FilterParams = {
  leadQuality: undefined,
  role: undefined,
  leadType: undefined,
  source: undefined,
  unread: undefined,
};

/** Leaves out what has no value. */
export const getRawValues = <Values extends object>(values: Values): Partial<Values> =>
  Object.fromEntries(
    Object.entries(values).filter(([, value]) => value != null && value !== ''),
  ) as Partial<Values>;

/**
 * Nothing checked gives an empty string, which getUpdatedFilterParams drops later.
 */
export const parseSelectedCheckboxValue = (options: FilterOption[]) =>
  checkedValues(options).join(',').replace(' ', '');

/** Who chooses all has chosen nothing in particular. */
export const parseCheckboxValueSingleSelect = (options: FilterOption[]) => {
  const values = checkedValues(options);
  // Both roles checked, 2 of 2, give undefined, and so does none, since the empty join falls
  // through. Only a part of the options limits the leads.
  return values.length === options.length ? undefined : values.join(',') || undefined;
};

/** The variables by which the service filters the leads. */
export const getUpdatedFilterParams = (filterState: FilterState): FilterParams =>
  getRawValues({
    leadQuality: parseSelectedCheckboxValue(filterState.leadQuality),
    role: parseCheckboxValueSingleSelect(filterState.role),
    leadType: parseSelectedCheckboxValue(filterState.leadType),
    source: parseSelectedCheckboxValue(filterState.source),
    unread: filterState.unread ? 'NEW' : undefined,
  });

/** How many kinds of filters are in use. */
export const calFilterCounter = (filterState: FilterState) =>
  filterGroups.filter((group) => checkedValues(filterState[group]).length > 0).length +
  Number(filterState.unread);
