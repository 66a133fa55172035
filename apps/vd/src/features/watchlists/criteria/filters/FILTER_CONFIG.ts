import type { Country } from '@vd/shell/constants/markets';
import type { ListingType, PropertyGroupType } from '../../model/listingAttributes';
import { ListingTypeConst, PropertyGroupTypeConst } from '../../model/listingAttributes';
import type { Clause } from '../checkVisibilityCondition';
import type { FilterDescriptor } from './FilterDescriptor';
import { filterFields } from './filterFields';

export interface FilterConfig {
  FILTER: Record<PropertyGroupType, Record<ListingType, { values: FilterDescriptor[] }>>;
  CONDITION: { id: string; condition: Clause[] }[];
}

const { Residential, Commercial } = PropertyGroupTypeConst;
const { Rent, Sale } = ListingTypeConst;

function formsOf(fields: typeof filterFields, country?: 'sg' | 'my'): FilterConfig['FILTER'] {
  const form = (group: PropertyGroupType, listingType: ListingType) => ({
    values: fields
      .filter(({ scope = {} }) => {
        const here = { country, group, listingType };
        return Object.entries({ ...here, ...scope }).every(
          ([name, value]) => value === Reflect.get(here, name),
        );
      })
      .map(({ scope, ...field }) => field),
  });
  const forms = (group: PropertyGroupType) => ({
    [Rent]: form(group, Rent),
    [Sale]: form(group, Sale),
  });
  return { [Residential]: forms(Residential), [Commercial]: forms(Commercial) };
}

const ofGroup = (code: string, isVisible: boolean): Clause => ({
  leftOperand: 'propertyTypeGroup',
  operation: 'equals',
  rightOperand: code,
  isVisible,
});

// L is landed houses, D and G are land without a building.
const CONDITION: FilterConfig['CONDITION'] = [
  {
    id: 'around-a-point',
    condition: [{ leftOperand: 'centerLatitude', operation: 'not_null', isVisible: true }],
  },
  {
    id: 'with-rooms',
    condition: [
      ofGroup('D', false),
      // Whoever rents a room asks for no number of rooms.
      { leftOperand: 'rentalType', operation: 'equals', rightOperand: '1', isVisible: false },
    ],
  },
  { id: 'with-a-building', condition: [ofGroup('D', false), ofGroup('G', false)] },
  { id: 'with-land', condition: [ofGroup('L', true), ofGroup('D', true), ofGroup('G', true)] },
  {
    id: 'with-floors',
    condition: [ofGroup('L', false), ofGroup('D', false), ofGroup('G', false)],
  },
];

/** The criteria forms of each market. Thailand has none. */
export const FILTER_CONFIG: Record<Country, FilterConfig> = {
  sg: { FILTER: formsOf(filterFields, 'sg'), CONDITION },
  my: { FILTER: formsOf(filterFields, 'my'), CONDITION },
  th: { FILTER: formsOf([]), CONDITION: [] },
};
