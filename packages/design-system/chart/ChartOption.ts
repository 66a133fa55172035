/** A fill that changes from the top of a shape to its bottom. */
export interface LinearGradientFill {
  type: 'linear';
  x: number;
  y: number;
  x2: number;
  y2: number;
  colorStops: { offset: number; color: string }[];
}
export type Fill = string | LinearGradientFill;

interface ItemStyle {
  color?: Fill;
  /** Clockwise from the top left corner. */
  borderRadius?: number[];
}

export interface ChartSeries {
  name: string;
  type: 'bar' | 'line';
  /** One for each category; null where there is none. */
  data: (number | null)[];
  /** Series of one stack stand on each other. */
  stack?: string;
  itemStyle?: ItemStyle;
  emphasis?: { focus?: string };
  barWidth?: number;
  /** A share of the bar's width; "-100%" has the bars of all series in one place. */
  barGap?: string;
  barCategoryGap?: string;
  smooth?: boolean;
  symbol?: 'circle' | 'none';
  symbolSize?: number;
  lineStyle?: { width?: number; color?: Fill };
  areaStyle?: { color?: Fill; opacity?: number };
}

export interface Grid {
  /** Points, or a share of the chart such as "20%". */
  left?: number | string;
  right?: number | string;
  top?: number | string;
  bottom?: number | string;
}

export interface Axis {
  show?: boolean;
  type?: 'category' | 'value';
  data?: string[];
  /** Whether the first category keeps a distance from the edge. */
  boundaryGap?: boolean;
  name?: string;
  nameLocation?: string;
  nameGap?: number;
  nameRotate?: number;
  nameTextStyle?: { color?: string };
  min?: number;
  max?: number;
  interval?: number;
  /** The least distance between two ticks; 1 where there are no fractions. */
  minInterval?: number;
  offset?: number;
  axisLabel?: { show?: boolean; color?: string; formatter?: (value: string | number) => string };
  axisLine?: { lineStyle?: { color?: string } };
  splitLine?: { show?: boolean; lineStyle?: { type?: string; color?: string } };
}

/** The day, or whatever a category is, under the finger. */
export interface TooltipData {
  /** Its place in the plot. */
  x: number;
  /** Of the first series there. */
  y: number;
  index: number;
  row: PlotRow;
}

export type TooltipFormatter = (data: TooltipData) => string;

export interface TooltipOption {
  trigger?: string;
  confine?: boolean;
  /** Off when the caller draws what the tooltip says. */
  showContent?: boolean;
  formatter?: TooltipFormatter;
}

/** All that the chart view draws. */
export interface ChartOption {
  legend?: { top?: number; left?: string };
  grid?: Grid | Grid[] | null;
  xAxis?: Axis;
  yAxis?: Axis;
  tooltip?: TooltipOption | TooltipOption[];
  series?: ChartSeries[];
}

export type PlotRow = Readonly<Record<string, unknown>>;

export interface PlotSeries {
  /** "bar"; anything else is a line. */
  type: string;
  /** Names the values among those of a row. */
  dataKey: string;
  name?: string;
  /** A plot colour, a colour token or a colour. */
  color?: string;
  stack?: string;
  barWidth?: number;
  smooth?: boolean;
  area?: boolean;
  /** Laid over what is made of the rest. */
  options?: Partial<ChartSeries>;
}
