import { parentFilterActive } from '@vd/domain/listing/filters/chosenOptions';
import type { ListingFilter } from '@vd/domain/listing/filters/ListingFilter';
import { MainFilterType, NOTHING_CHOSEN } from '@vd/domain/listing/filters/ListingFilter';

const toggle = (selections: number[], place: number) =>
  selections.includes(place)
    ? selections.filter((chosen) => chosen !== place)
    : [...selections.filter((chosen) => chosen !== NOTHING_CHOSEN), place];

/** What a press on an option leaves chosen in its filter. */
const press: Record<MainFilterType, (filter: ListingFilter, place: number) => number[]> = {
  [MainFilterType.Radio]: (_, place) => [place],
  [MainFilterType.ChipSingleSelect]: (filter, place) => [
    filter.selections.includes(place) ? filter['default-selection'] : place,
  ],
  [MainFilterType.ChipMultiSelect]: ({ selections }, place) => toggle(selections, place),
  [MainFilterType.Sub]: ({ selections }, place) => toggle(selections, place),
};

/** The filters after a press on an option. What depends on an option that is not chosen is emptied. */
export function chooseOption(filters: ListingFilter[], { id }: ListingFilter, place: number) {
  const pressed = filters.map((filter) =>
    filter.id === id ? { ...filter, selections: press[filter.type](filter, place) } : filter,
  );
  return pressed.map((filter) =>
    parentFilterActive(pressed, filter) && filter.selections.length > 0
      ? filter
      : { ...filter, selections: [NOTHING_CHOSEN] },
  );
}
