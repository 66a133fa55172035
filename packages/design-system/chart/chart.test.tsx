import { act, render, renderHook, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { Chart } from './Chart';
import type { ChartOption, PlotSeries } from './ChartOption';
import { layoutOf } from './chartLayout';
import { useChartSeries, useResolvedPalette, useSeriesFromType } from './useChartSeries';
import { type PlotOptionInput, usePlotOption } from './usePlotOption';

const rows = [
  { name: 'Mon', value: '12' },
  { label: 'Tue' },
  { name: 'Wed', value: 'abc' },
  { day: 0, value: Number.POSITIVE_INFINITY },
];

function seriesOf(series?: PlotSeries[], type?: string, colorPalette?: string[]) {
  const { result } = renderHook(() =>
    useChartSeries({
      data: rows,
      series: useSeriesFromType(series, type),
      resolvedPalette: useResolvedPalette(colorPalette),
      fallbackSeries: [],
    }),
  );
  return result.current;
}

const optionOf = (input: Partial<PlotOptionInput>) =>
  renderHook(() => usePlotOption({ data: rows, ...input })).result.current;

test('what is no number counts as nothing', () => {
  expect(seriesOf(undefined, 'bar')).toMatchObject([
    { name: 'value', type: 'bar', data: [12, 0, 0, 0] },
  ]);
  expect(seriesOf()).toEqual([]);
});

test('a series with a colour of its own leaves those of the palette to the others', () => {
  const series = [{ color: 'gold' }, {}, {}, {}].map((one, index) => ({
    type: 'line',
    dataKey: `${index}`,
    ...one,
  }));
  const colors = seriesOf(series, undefined, ['gold', 'fill/charts/gold', '#123456']).map(
    ({ itemStyle }) => itemStyle?.color,
  );

  const [gold] = colors;
  expect(colors).toEqual([gold, gold, '#123456', gold]);
});

test('options are laid over a series, their styles over its styles', () => {
  const [bar] = seriesOf([
    {
      type: 'bar',
      dataKey: 'value',
      color: '#123456',
      options: { barWidth: 2, itemStyle: { borderRadius: [] } },
    },
  ]);
  expect(bar).toMatchObject({ barWidth: 2, itemStyle: { color: '#123456', borderRadius: [] } });
});

const list = [{ top: 3 }];
test.each<[string, ChartOption, boolean, unknown]>([
  ['none named', {}, true, { left: 12, right: 16, bottom: 16, top: 8 }],
  ['named without a value', { grid: undefined }, true, undefined],
  ['null', { grid: null }, true, null],
  ['a list', { grid: list }, true, list],
  ['a record', { grid: { top: 3 } }, true, { left: 12, right: 16, bottom: 16, top: 3 }],
  ['a record over no grid', { grid: { top: 3 } }, false, { top: 3 }],
])('the grid of a caller: %s', (_, customOptions, showGrid, expected) => {
  expect(optionOf({ customOptions, showGrid }).grid).toEqual(expected);
});

test('a row is named by its key, its name or its label', () => {
  expect(optionOf({ xAxisKey: 'day' }).xAxis?.data).toEqual(['Mon', 'Tue', 'Wed', '0']);
});

test('without a tooltip there is none but that of the caller', () => {
  const tooltip = { confine: false };
  expect(optionOf({ showTooltip: false }).tooltip).toBeUndefined();
  expect(optionOf({ showTooltip: false, customOptions: { tooltip } }).tooltip).toEqual(tooltip);
});

test.each([
  [0, '0 1'],
  [2, '0 1 2'],
  [6, '0 2 4 6'],
  [10, '0 5 10'],
  [100, '0 25 50 75 100'],
])('what is counted up to %d has the ticks %s', (max, ticks) => {
  const layout = layoutOf({ yAxis: { max, minInterval: 1 } }, 300, 200);
  expect(layout.ticks.map(({ text }) => text).join(' ')).toBe(ticks);
});

test('the tooltip stands at the point under the finger until the rows change', async () => {
  const plotOf = (data: { value: number }[]) => (
    <Chart>
      <Chart.Plot
        type="line"
        data={data}
        width={300}
        renderTooltip={({ index }) => (
          <Chart.Tooltip testID="card" width={300}>
            <Text>{`value ${data[index]?.value}`}</Text>
          </Chart.Tooltip>
        )}
      />
    </Chart>
  );
  const { rerender } = render(plotOf([{ value: 3 }, { value: 5 }]));
  fireGestureHandler(getByGestureTestId('chart-tap'), [{ x: 290 }]);
  expect(await screen.findByText('value 5')).toBeTruthy();
  expect(screen.getByTestId('card')).toHaveStyle({ width: 250, left: 24 });

  rerender(plotOf([{ value: 7 }, { value: 8 }]));
  expect(screen.queryByTestId('card')).toBeNull();
});

test('while it loads, a chart shows nothing else', () => {
  render(
    <Chart isLoading>
      <Text>Title</Text>
    </Chart>,
  );
  expect(screen.getByTestId('loading-spinner')).toBeTruthy();
  expect(screen.queryByText('Title')).toBeNull();
});

test('a graph of sixteen marks moves from where it stands to where it belongs', () => {
  jest.useFakeTimers();
  const rising = Array.from({ length: 16 }, (_, value) => ({ value }));
  const plotOf = (data: { value: number }[]) => <Chart.Plot type="line" data={data} width={300} />;
  /** How high the line begins and ends. */
  const ends = () => {
    const [line] = screen.UNSAFE_root.findAll((node) => node.props.jestAnimatedProps?.value.d);
    const path: string = line?.props.jestAnimatedProps.value.d;
    return [path.split(/[ C]/)[1], path.split(' ').at(-1)].map(Number);
  };
  const wait = (time: number) => act(() => jest.advanceTimersByTime(time));
  const { rerender } = render(plotOf(rising));
  const [bottom = 0] = ends();
  wait(2000);
  const [start, top = 0] = ends();
  expect([start, top < bottom]).toEqual([bottom, true]);

  rerender(plotOf([...rising].reverse()));
  expect(ends()).toEqual([bottom, top]);
  wait(2000);
  expect(ends()).toEqual([top, bottom]);
});
