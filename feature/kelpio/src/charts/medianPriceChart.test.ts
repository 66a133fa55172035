import { firstValueFrom } from 'rxjs';
import {
  BuildMedianPriceChartUseCase,
  generateYTicks,
  type MedianPrices,
} from './BuildMedianPriceChartUseCase';
import { buildGroup } from './MedianChartTooltip';

test.each([
  [[], [0, 1, 2, 3, 4, 5]],
  [
    [0, 0],
    [0, 1, 2, 3, 4, 5],
  ],
  [
    [7, 3],
    [0, 2, 4, 6, 8, 10],
  ],
  [[40], [0, 8, 16, 24, 32, 40]],
  [[1_230_000], [0, 300_000, 600_000, 900_000, 1_200_000, 1_500_000]],
])('values up to %j have the ticks %j', (values, ticks) => {
  expect(generateYTicks(values)).toEqual(ticks);
});

const sales = (...medians: (number | null)[]) => ({
  timeIntervalAggregation: medians.map((median, index) => ({
    name: `2025-0${index + 1}-01`,
    count: 0,
    pricePercentileAggregation: { percentile25th: 1, percentile50th: median, percentile75th: null },
  })),
});

async function build(data: MedianPrices) {
  const seriesLabels = { state: 'SELANGOR', project: 'SS 2' };
  const result = await firstValueFrom(
    new BuildMedianPriceChartUseCase().execute({ data, seriesLabels }),
  );
  return result.data;
}

test('places stand side by side, a missing median as a gap and no sales as 0', async () => {
  const { price, transactions } = await build({
    stateResult: sales(5, 6),
    cityResult: { timeIntervalAggregation: [] },
    projectResult: sales(null),
  });

  expect(price.data).toMatchObject([
    { month: 'Jan 2025', state: 5, project: null },
    { month: 'Feb 2025', state: 6, project: null },
  ]);
  expect(price.series.map(({ key, label }) => [key, label])).toEqual([
    ['state', 'Selangor'],
    ['project', 'SS 2'],
  ]);
  expect(transactions.data[0]).toEqual({ month: 'Jan 2025', state: 0, project: 0 });
});

test('few sales are counted in whole numbers', async () => {
  const timeIntervalAggregation = [{ name: '2025-01-01', count: 2 }];
  const { transactions } = await build({ cityResult: { timeIntervalAggregation } });
  expect(transactions.yTickValues).toEqual([0, 1, 2, 3, 4, 5]);
});

test('the tooltip tells the range only when all of it is known', async () => {
  const { price } = await build({ projectResult: sales(5) });
  const [row = { month: '' }] = price.data;
  const [series] = price.series;
  if (!series) throw new Error('no series');

  expect(buildGroup(row, series)?.rows).toEqual([{ value: 5 }]);
  expect(buildGroup({ ...row, project_p75: 9 }, series)?.rows.map(({ value }) => value)).toEqual([
    1, 5, 9,
  ]);
  expect(buildGroup({ ...row, project: null }, series)).toBeUndefined();
});
