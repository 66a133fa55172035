import { Config } from '@core/env';
import { chooseListingStatus } from './chooseListingStatus';
import {
  filterSelection,
  filterSubs,
  getFilterSelectedValues,
  getStatusCodeFilter,
  isFilterEqualDefault,
} from './chosenOptions';
import {
  getDefaultFilters,
  getFiltersVersion,
  getFreshFilters,
  initializeFilters,
} from './defaultFilters';
import { filterSelectionParams } from './filterSelectionParams';
import type { ListingFilter } from './ListingFilter';
import { chooseListingType, getListingTypeCode } from './listingTypeFilter';
import { readListingQuery } from './readListingQuery';

const everyListing = { 'MOVRIN-904-EPIC-ALL-LISTINGS-EXPERIENCE': true };
const withoutLumeno = { 'adproduct-lumeno-hidden': true };

/** Chooses options by the id of their filter. */
const choose = (choices: Record<string, number[]>, filters = getFreshFilters({})) =>
  filters.map((filter) => ({ ...filter, selections: choices[filter.id] ?? filter.selections }));

const find = (filters: ListingFilter[], id: string) =>
  filters.find((filter) => filter.id === id) as ListingFilter;
const codesOf = (filters: ListingFilter[], id: string) =>
  find(filters, id).options.map((option) => option['filter-code']);

beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 4, 10) }));
afterEach(() => jest.useRealTimers());

test.each<[Record<string, number[]>, Record<string, string>, number]>([
  [{}, {}, 0],
  [{ listing_type_filter: [0] }, { listing_type: 'sale' }, 1],
  [{ listing_type_filter: [0, 1] }, {}, 0],
  [{ adproducts_filter: [1, 0] }, { products: 'isBoosted,isZippon' }, 2],
  [{ repost_filter: [1] }, { maxstartdate: '2024-04-26' }, 1],
  [{ residential_property_type_filter: [0] }, {}, 0],
  [
    { market_type_filter: [0], residential_property_type_filter: [0, 1] },
    { market_type: 'residential', property_type_group: 'H,N' },
    3,
  ],
  [
    { market_type_filter: [0, 1], residential_property_type_filter: [0] },
    { market_type: 'residential,commercial', property_type_group: 'H,R,O,I' },
    3,
  ],
  [{ performance_filter: [] }, {}, 0],
])('the choices %j ask for %j', (choices, params, count) => {
  const filters = choose(choices);

  expect(filterSelectionParams(filters)).toEqual({ status_code: 'ACT', ...params });
  expect(filterSelection(filters)).toHaveLength(count + 1);
  expect(isFilterEqualDefault(filters, {})).toBe(count === 0);
});

test('past listings are asked for by their three codes', () => {
  const filters = choose({ listing_status_filter: [2] });

  expect(filterSelectionParams(filters)).toEqual({ status_code: 'COMP,DEL,EXP' });
  expect(isFilterEqualDefault(filters, {})).toBe(false);
});

test.each([
  ['sg', {}, true],
  ['sg', withoutLumeno, false],
  ['my', {}, true],
  ['th', {}, true],
] as const)('in %s with the switches %j Lumeno is a filter: %s', (country, flags, hasLumeno) => {
  jest.replaceProperty(Config, 'COUNTRY', country);
  const filters = getDefaultFilters(getFiltersVersion(flags));

  expect(codesOf(filters, 'adproducts_filter').some((code) => code.includes('isLumeno'))).toBe(
    hasLumeno,
  );
  expect(codesOf(filters, 'residential_property_type_filter').includes('H')).toBe(country === 'sg');

  jest.replaceProperty(Config, 'COUNTRY', 'sg');
});

test('suspended listings are offered by the switch itself alone', () => {
  const offered = (flags: object) =>
    codesOf(getFreshFilters({ ...flags }), 'listing_status_filter');

  expect(offered(everyListing)).toEqual(['ACT', 'DRAFT', 'COMP,DEL,EXP', 'SUSP']);
  expect(offered({ 'MOVRIN-904-EPIC-ALL-LISTINGS-EXPERIENCE': 'true' })).not.toContain('SUSP');
});

test('filters are reset or kept', () => {
  const filters = choose({ listing_status_filter: [1], performance_filter: [2, 0] });

  expect(initializeFilters(filters, 'item-changed')).toEqual(filters);
  expect(initializeFilters(filters, 'default')).toEqual(getFreshFilters({}));
});

test('a filter knows those that depend on it', () => {
  const filters = getFreshFilters({});

  expect(filterSubs(filters, find(filters, 'market_type_filter')).map(({ id }) => id)).toEqual([
    'residential_property_type_filter',
    'commercial_property_type_filter',
  ]);
  expect(filterSubs(filters, find(filters, 'performance_filter'))).toEqual([]);
});

test.each([
  [[0], 'sale'],
  [[1], 'rent'],
  [[0, 1], 'all'],
  [[1, 0], 'all'],
  [[], 'all'],
  [[-1], 'all'],
])('the choice %j of types means %s', (selections, code) => {
  expect(getListingTypeCode(choose({ listing_type_filter: selections }))).toBe(code);
});

test('a type or status is chosen by its code', () => {
  const filters = getFreshFilters({});
  const statusOf = (list: ListingFilter[]) => {
    const filter = getStatusCodeFilter(list);
    return filter && getFilterSelectedValues(filter);
  };

  expect(getListingTypeCode(chooseListingType(filters, 'rent'))).toBe('rent');
  expect(statusOf(chooseListingStatus(filters, 'DRAFT'))).toEqual(['DRAFT']);
  expect(statusOf(chooseListingStatus(filters, 'SUSP'))).toEqual([]);
});

test.each<[Record<string, string | string[]>, string, Record<string, string>, object]>([
  [{}, 'ACT', {}, {}],
  [
    { agent: '7', status_code: ['DRAFT', 'ACT'], queryInitTime: '1' },
    'DRAFT',
    { status_code: 'DRAFT' },
    { agent: '7' },
  ],
  [{ status_code: 'EXP,COMP,DEL' }, 'COMP,DEL,EXP', { status_code: 'COMP,DEL,EXP' }, {}],
  [
    {
      products: ['isZippon', 'isBoosted', 'isUnknown'],
      listing_type: 'rent',
      'listing_id[]': ['1'],
    },
    'ACT',
    { listing_type: 'rent' },
    { products: ['isZippon', 'isBoosted', 'isUnknown'], 'listing_id[]': ['1'] },
  ],
  [{ products: ['isZippon', 'isBoosted'] }, 'ACT', { products: 'isZippon,isBoosted' }, {}],
  [{ products: 'isRankedLumeno' }, 'ACT', { products: 'isLumeno,isRankedLumeno' }, {}],
])('the link query %j shows %s', (query, statusCode, filterParams, params) => {
  const link = readListingQuery(query, {});

  expect(link).toMatchObject({ statusCode, params });
  expect(filterSelectionParams(link.filters)).toEqual({ status_code: 'ACT', ...filterParams });
});

test('a status that no option carries is shown as the link names it', () => {
  const link = readListingQuery({ status_code: 'SUSP' }, {});

  expect(link.statusCode).toBe('SUSP');
  expect(filterSelectionParams(link.filters)).toEqual({});
});
