import type { ValueOf } from '@vd/base/constants/ValueOf';

/** How the options of a filter are chosen and drawn. */
export const MainFilterType = {
  /** Exactly one option; the list has one such filter, the listing status. */
  Radio: 'radio',
  ChipSingleSelect: 'chip-singleselect',
  ChipMultiSelect: 'chip-multiselect',
  /** Depends on an option of another filter, and shows only while that one is chosen. */
  Sub: 'sub-chip-multiselect',
} as const;
export type MainFilterType = ValueOf<typeof MainFilterType>;

export interface FilterOption {
  code: string;
  /** What the option stands for in requests, links and the store. */
  'filter-code': string;
  /** The key of its text. */
  label: string;
}

export interface ListingFilter {
  id: string;
  type: MainFilterType;
  /** The key of its heading. */
  label: string;
  options: FilterOption[];
  /** The places of the chosen options; −1 alone, or nothing, when none is chosen. */
  selections: number[];
  'default-selection': number;
  /** The name that the filter has in the listing request and in links. */
  'filter-param': string;
  /** The code of the option on which a dependent filter depends. */
  parent_filter?: string;
}

export const NOTHING_CHOSEN = -1;
