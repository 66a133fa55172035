import type { FilterOption, FilterState } from '@orl/domain/lead/FilterState';

/** Several codes, or one. */
type Codes = string[] | string | null;

export const isDeepLinkParamEmpty = (value?: Codes) => !value?.length;

function choose(options: FilterOption[], codes: Codes = null, key: 'label' | 'value' = 'value') {
  const isMeant = (option: FilterOption) => !!codes?.includes(option[key].toUpperCase());
  const isKnown = !isDeepLinkParamEmpty(codes) && options.some(isMeant);
  return options.map((option) => ({
    ...option,
    checked: isKnown ? isMeant(option) : option.id === 'all',
  }));
}

/** Chooses the filters that a link names. Quality goes by the labels, the others by their codes. */
export const getUpdatedFilterState = (
  filterState: FilterState,
  leadQuality?: Codes,
  role?: Codes,
  leadType?: Codes,
  source?: Codes,
  unread = filterState.unread,
): FilterState => ({
  leadQuality: choose(filterState.leadQuality, leadQuality, 'label'),
  role: choose(filterState.role, role),
  leadType: choose(filterState.leadType, leadType),
  source: choose(filterState.source, source),
  unread,
});
