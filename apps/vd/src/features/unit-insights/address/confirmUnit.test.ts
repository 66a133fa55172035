import dayjs from 'dayjs';
import { UnitInsightsData } from '../store/UnitInsightsData';
import { confirmUnit } from './confirmUnit';

const sale = (yearsAgo: number) => ({
  id: String(yearsAgo),
  address: '112 Bedok North Street 2',
  buildingNumber: '112',
  storey: '04 TO 06',
  flatTypeName: '4 ROOM',
  contractDate: dayjs().subtract(yearsAgo, 'year').format('YYYY-MM-DD'),
});

test('a unit takes nothing over from the one that was looked at before', () => {
  const data = new UnitInsightsData();
  data.openProject({ name: 'Bedok North', property_type_group: 'H', addresses: [] });
  confirmUnit(data, sale(8));
  expect(data.unitLeaseInfo?.ssdStatus).toBe('COMPLETE');
  data.setUnitValuationEstimates({ currentPrice: 500_000 });
  data.setSimilarSalesTransaction({ salesTransactionsSG: { edges: [] } });

  confirmUnit(data, sale(1));
  expect(data).toMatchObject({
    projectDetails: { name: 'Bedok North' },
    unitDetails: { block: '112', storey: '04 TO 06' },
    similarSalesTransaction: undefined,
    valuationEstimateData: { unitValuationEstimates: undefined },
  });
  expect(data.unitLeaseInfo?.ssdStatus).toBeUndefined();
});

test.each([
  ['0', 0, '0'],
  [undefined, undefined, ''],
  ['N.A.', undefined, ''],
])('a unit with %j bedrooms is compared with its like', (bedrooms, unitBedrooms, bed) => {
  const data = new UnitInsightsData();
  confirmUnit(data, { ...sale(1), bedrooms });
  expect(data).toMatchObject({ unitBedrooms, projectInsightsBedBath: { bed } });
});
