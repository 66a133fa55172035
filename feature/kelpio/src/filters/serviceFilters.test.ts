import { SalesMySectorEnum } from '../vocabulary/propertyTypes';
import {
  COMMON_FILTER_DEFAULTS,
  LANDED_TRANSACTION_FILTER_DEFAULTS,
  type LandedTransactionFilters,
  PROJECT_FILTER_DEFAULTS,
  type ProjectFilters,
  TRANSACTION_FILTER_DEFAULTS,
  type TransactionFilters,
  type TransactionProject,
} from './records';
import { type ServiceFilters, toMarketShareFilters, toTransactionFilters } from './serviceFilters';

const { contractDateFrom, contractDateTo } = PROJECT_FILTER_DEFAULTS;
const always = {
  mySector: { eq: 'RESIDENTIAL' },
  contractDate: { gte: contractDateFrom, lte: contractDateTo },
  qualityFlag: { eq: true },
};
const landed = { buildingCategory: 'landed', buildingType: 'allLanded' } as const;
const landedTypes = [
  'BUNGALOW',
  'CLUSTER_HOUSE',
  'OTHERS',
  'SEMI_D',
  'TERRACE_HOUSE',
  'TOWN_HOUSE',
];

test.each<[Partial<ProjectFilters>, ServiceFilters]>([
  [{}, {}],
  [landed, { propertyTypeEnum: { in: landedTypes }, landedType: { eq: 'LANDED' } }],
  [{ priceMax: '500000' }, { transactedPrice: { lte: 500_000 } }],
  [{ tenure: 'freehold' }, { tenureType: { eq: 'FREEHOLD' } }],
])('projects narrowed by %j', (filters, expected) => {
  expect(
    toMarketShareFilters(COMMON_FILTER_DEFAULTS, { ...PROJECT_FILTER_DEFAULTS, ...filters }),
  ).toEqual({ ...always, ...expected });
});

test('a choice of types that a sector does not have finds nothing', () => {
  const common = { ...COMMON_FILTER_DEFAULTS, sector: SalesMySectorEnum.Land };
  const filters = { ...PROJECT_FILTER_DEFAULTS, buildingCategory: 'nonLanded' } as const;

  expect(toMarketShareFilters(common, filters).propertyTypeEnum).toEqual({ in: [] });
});

test.each<
  [Partial<TransactionFilters & LandedTransactionFilters>, TransactionProject, ServiceFilters]
>([
  [{ rooms: '3' }, {}, { bedrooms: { eq: '3' } }],
  [{ rooms: '5+' }, {}, { bedrooms: { in: ['5', '6'] } }],
  [{ floors: '3' }, {}, { myNoStorey: { eq: 3 } }],
  [{ floors: '5+' }, {}, {}],
  [{ landAreaMin: '500' }, {}, { landAreaSqft: { gte: 500 } }],
  [
    {},
    { projectName: 'SS 2', city: 'PJ', propertyType: ['SEMI-D'], priceMin: '1' },
    {
      projectName: { eq: 'SS 2' },
      state: { eq: 'SELANGOR' },
      city: { eq: 'PJ' },
      propertyTypeEnum: { in: ['SEMI_D'] },
      transactedPrice: { gte: 1 },
    },
  ],
  [{}, { ...landed, propertyType: ['FLAT'] }, { propertyTypeEnum: { in: landedTypes } }],
  [{ buildingCategory: 'any_building_type' }, { ...landed, propertyType: [] }, {}],
])('transactions narrowed by %j in %j', (filters, project, expected) => {
  const common = { ...COMMON_FILTER_DEFAULTS, state: 'SELANGOR', city: 'KLANG' };
  const place = { state: { eq: 'SELANGOR' }, city: { eq: 'KLANG' } };

  expect(
    toTransactionFilters(
      common,
      { ...TRANSACTION_FILTER_DEFAULTS, ...filters },
      project,
      ['1', '2', '5', '6'],
      [1, 2],
    ),
  ).toEqual({ ...always, ...place, ...expected });
});

test('farmland is told apart by its crops', () => {
  const common = { ...COMMON_FILTER_DEFAULTS, sector: SalesMySectorEnum.Agriculture };
  const project = { propertyType: ['OTHERS'], cropType: ['RUBBER'] };

  const filters = toTransactionFilters(common, LANDED_TRANSACTION_FILTER_DEFAULTS, project);

  expect(filters).toMatchObject({ cropType: { in: ['RUBBER'] } });
  expect(filters).not.toHaveProperty('propertyTypeEnum');
});
