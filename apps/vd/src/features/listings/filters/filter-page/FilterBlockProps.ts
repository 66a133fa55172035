import type { FilterOption, ListingFilter } from '../../model';

export interface FilterBlockProps {
  id: string;
  /** Gives what a press on an option does. */
  onSelection: (filter: ListingFilter, place: number, option: FilterOption) => () => void;
}
