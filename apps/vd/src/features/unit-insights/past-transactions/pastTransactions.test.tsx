import { renderHook } from '@testing-library/react-native';
import { AppStore } from '@vd/domain/AppStore';
import { StoreProvider } from '@vd/domain/StoreProvider';
import type { PropsWithChildren } from 'react';
import type { Transaction, UnitDetails } from '../store/records';
import type { PropertyTypeGroup } from '../store/transactionCodes';
import { unitInsightsDataOf } from '../store/UnitInsightsData';
import { getProjectInsightsPastTransactionColumns } from './transactionColumns';
import { usePastTransactionTabularData } from './usePastTransactionTabularData';
import { useOwnTransactionFilters } from './useTransactionFilters';

const app = new AppStore();
const data = unitInsightsDataOf(app);
const wrapper = ({ children }: PropsWithChildren) => (
  <StoreProvider value={app}>{children}</StoreProvider>
);

const open = (property_type_group: PropertyTypeGroup) =>
  data.openProject({
    property_id: 7,
    property_type_group,
    addresses: [{ street_name: 'Palm Road' }],
  });

const condo = { block: '23', floor: '05', stack: '12', areaSqft: 1234 };
const flat = { block: '112', storey: '04 TO 06', flatTypeName: '4 ROOM', areaSqft: 990 };
const place = { propertyIdVando: 7 };

test.each<[string, PropertyTypeGroup, UnitDetails | undefined, 'Sale' | 'Rent', object]>([
  [
    'a condominium by its number',
    'N',
    condo,
    'Sale',
    { ...place, buildingNumber: '23', floor: '05', stack: '12' },
  ],
  [
    'its rentals by their size',
    'N',
    condo,
    'Rent',
    { ...place, areaSqft: { gte: 1200, lte: 1300 } },
  ],
  [
    'a flat by its block and its kind',
    'H',
    flat,
    'Sale',
    { ...place, buildingNumber: '112', storey: '04 TO 06', flatTypeName: '4 ROOM' },
  ],
  ['a house by its number', 'L', { block: '3' }, 'Sale', { ...place, buildingNumber: '3' }],
  ['no unit by the street', 'N', undefined, 'Sale', { address: 'Palm Road' }],
])('the transactions of %s', (_, group, unit, intentType, expected) => {
  open(group);
  if (unit) data.setUnitDetails(unit);
  const { result } = renderHook(() => useOwnTransactionFilters(intentType), { wrapper });
  expect(result.current).toEqual(expected);
});

test.each<[PropertyTypeGroup, Partial<Transaction>, (string | undefined)[]]>([
  ['N', { floor: '05', stack: '12' }, ['23', '#05-12', '1,184 sqft', 'S$\u00A02.40M']],
  ['H', { storey: '04 TO 06' }, ['23', '04 TO 06', '1,184 sqft', 'S$\u00A02.40M']],
  ['L', { areaSqft: 0, transactedPrice: undefined }, ['23', 'N/A', 'N/A']],
])('a sale in group %s fills its columns', (group, sale, cells) => {
  open(group);
  const known = { buildingNumber: '23', areaSqft: 1184, transactedPrice: 2_400_000 };
  const dates = ['2024-03-20', '2024-03-02', '2024-02-11'];
  const edges = dates.map((contractDate) => ({
    node: { id: contractDate, contractDate, ...known, ...sale },
  }));
  data.setHaldenData({ salesTransactionsSG: { edges } });
  const { result } = renderHook(() => usePastTransactionTabularData(), { wrapper });

  const months = [...result.current.projectInsightsData];
  expect(months.map(([month, rows]) => [month, rows.length])).toEqual([
    ['Mar 2024', 2],
    ['Feb 2024', 1],
  ]);
  const columns = getProjectInsightsPastTransactionColumns(group, 'Sale');
  expect(columns.map(({ key }) => months[0]?.[1][0]?.[key])).toEqual(cells);
});
