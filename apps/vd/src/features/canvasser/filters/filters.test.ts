import { defaultFilters } from '../store/CanvasserFilterValues';
import { initialFilters } from '../store/initialFilters';
import {
  changeFilterValue,
  type FilterValue,
  getDisplayValue,
  readFilterValue,
} from './FilterSection';
import { CANVASSER_FILTER_CONFIG, type FilterId, shouldShowFilter } from './filterConfig';

test.each<[FilterId, FilterValue, shown: string]>([
  ['valuationRange', '300000-', '300k - ∞'],
  ['valuationRange', '1500-999999', '2k - 1000k'],
  ['valuationRange', '-1000000', '0 - 1.0M'],
  ['sizeRange', '500-', '500-∞ sqft'],
  ['sizeRange', '-', 'All'],
  ['bedrooms', ['2', '5+'], '2, 5+'],
  ['bedrooms', [], 'All'],
  ['leaseType', '', 'All'],
  ['location', '', ''],
])('%s of %j is shown as "%s" and kept', (id, value, shown) => {
  expect(getDisplayValue(id, value, 'All')).toBe(shown);
  const kept = readFilterValue(changeFilterValue(defaultFilters, id, value), id);
  expect(kept).toEqual(value === '-' ? '' : value);
});

test('the time left stays chosen when flats take the place of other homes, and back', () => {
  const within = (status: string, type: string) =>
    changeFilterValue(
      changeFilterValue({ ...initialFilters(), leaseType: 'Freehold' }, 'ssd_status', status),
      'property_type',
      type,
    );
  expect(within('<1 year left', 'HDB')).toMatchObject({
    mop_status: '<1 year left',
    leaseType: '',
  });
  expect(within('No SSD', 'HDB')).toMatchObject({ mop_status: 'No MOP' });
  expect(within('<1 year left', 'Landed')).toMatchObject({
    ssd_status: '<1 year left',
    mop_status: 'No MOP',
    leaseType: 'Freehold',
  });
  const back = changeFilterValue(within('<1 year left', 'HDB'), 'mop_status', 'No MOP');
  expect(changeFilterValue(back, 'property_type', 'Condo')).toMatchObject({ ssd_status: 'No SSD' });
});

test.each([
  ['Condo', ['ssd_status', 'leaseType']],
  ['HDB', ['mop_status']],
])('for %s there are %j', (type, expected) => {
  const shown = CANVASSER_FILTER_CONFIG.filter(
    (filter) =>
      filter.visibility && shouldShowFilter(filter, { ...defaultFilters, property_type: type }),
  );
  expect(shown.map(({ id }) => id)).toEqual(expected);
});
