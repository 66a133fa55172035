import {
  buildSalesTransactionsSGFilters,
  buildTransactionAggregationSGFilters,
} from './haldenFilters';

test('each filter is compared in its own way, and what has no value is left out', () => {
  const types = ['Apartment', 'Condominium'];
  const area = { gte: 900, lte: 1000 };
  const { filters } = buildSalesTransactionsSGFilters({
    areaSqft: area,
    propertyTypeLiteral: types,
    bedrooms: '2',
    projectName: 'Palm Grove',
    floor: '',
    stack: undefined,
    tenureType: [],
    ...{ postcode: '560123' },
  });
  expect(JSON.stringify(filters)).toBe(
    JSON.stringify({
      projectName: { contains: 'Palm Grove' },
      bedrooms: { eq: '2' },
      propertyTypeLiteral: { in: types },
      areaSqft: area,
    }),
  );
  expect(buildSalesTransactionsSGFilters()).toEqual({ filters: {} });
});

test('an aggregation is of one area', () => {
  const others = { contractDate: { gte: '2026-01-01' } };
  expect(
    buildTransactionAggregationSGFilters({ areaSqft: 850, bedrooms: '', bathrooms: 2, ...others }),
  ).toEqual({ filters: { bathrooms: { eq: 2 }, areaSqft: { eq: 850 } } });
});
