import type { ChartOption, ChartSeries } from './ChartOption';

const LABEL_HEIGHT = 20;
const TITLE_HEIGHT = 20;
const CHARACTER_WIDTH = 6.5;

export type ChartLayout = ReturnType<typeof layoutOf>;

const lengthOf = (edge: number | string = 0, size: number) =>
  typeof edge === 'number' ? edge : (Number.parseFloat(edge) / 100) * size;

/** From where to where each value reaches: from 0, or from the end of the one beneath it in its stack. */
function spansOf(series: readonly ChartSeries[]) {
  const stacks = new Map<string, number[]>();
  return series.map(({ data, stack }) => {
    const beneath = (stack && stacks.get(stack)) || [];
    const spans = data.map((value, index) => {
      const from = beneath[index] ?? 0;
      return value === null ? null : { from, to: from + value };
    });
    if (stack) {
      const ends = spans.map((span, index) => span?.to ?? beneath[index] ?? 0);
      stacks.set(stack, ends);
    }
    return spans;
  });
}

/**
 * A round distance between ticks that has about four of them up to the highest value. With a least
 * distance it is a multiple of that, so that what is counted has no tick at a half.
 */
function tickStep(highest: number, least = 0) {
  const size = Math.max((highest || 1) / 4, least);
  const magnitude = 10 ** Math.floor(Math.log10(size));
  const isFitting = (step: number) => step >= size && (!least || step % least === 0);
  return [1, 2, 2.5, 5].map((factor) => factor * magnitude).find(isFitting) ?? 10 * magnitude;
}

/** Where everything of a chart stands. The labels of the axes have their place within the grid. */
export function layoutOf(option: ChartOption, width: number, height: number) {
  const { legend, xAxis = {}, yAxis = {}, series = [] } = option;
  const grid = [option.grid].flat()[0] ?? {};
  const spans = spansOf(series);
  const min = yAxis.min ?? 0;
  const highest = Math.max(min, ...spans.flatMap((ends) => ends.map((end) => end?.to ?? 0)));
  const interval = yAxis.interval ?? tickStep((yAxis.max ?? highest) - min, yAxis.minInterval);
  const max = yAxis.max || Math.max(Math.ceil(highest / interval), 1) * interval;
  const ticks = Array.from(
    { length: Math.floor((max - min) / interval) + 1 },
    (_, index) => min + index * interval,
  );
  const write = yAxis.axisLabel?.formatter ?? String;
  const tickTexts = ticks.map(write);

  const hasXAxis = xAxis.show !== false;
  const tickWidth = Math.max(...tickTexts.map(({ length }) => length)) * CHARACTER_WIDTH;
  const left =
    lengthOf(grid.left, width) +
    (yAxis.show === false ? 0 : tickWidth + 8) +
    (yAxis.name ? TITLE_HEIGHT : 0);
  const right = width - lengthOf(grid.right, width);
  const top = lengthOf(grid.top, height) + (legend ? TITLE_HEIGHT : 0);
  const bottom =
    height -
    lengthOf(grid.bottom, height) -
    (hasXAxis ? LABEL_HEIGHT : 0) -
    (xAxis.name ? TITLE_HEIGHT : 0);

  const labels = xAxis.data ?? series[0]?.data.map(() => '') ?? [];
  const step = (right - left) / Math.max(labels.length - (xAxis.boundaryGap ? 0 : 1), 1);
  const start = left + (xAxis.boundaryGap ? step / 2 : 0);

  return {
    width,
    left,
    right,
    top,
    bottom,
    step,
    spans,
    labels,
    ticks: ticks.map((value, index) => ({ value, text: tickTexts[index] ?? '' })),
    /** Only every so manieth label has room. */
    labelEvery: Math.ceil(
      (Math.max(0, ...labels.map(({ length }) => length)) * CHARACTER_WIDTH + 12) /
        Math.max(step, 1),
    ),
    xOf: (index: number) => start + index * step,
    yOf: (value: number) => bottom - ((value - min) / (max - min)) * (bottom - top),
  };
}
