export { Chart } from './Chart';
export type { ChartOption, PlotSeries, TooltipData } from './ChartOption';
export { ChartView } from './ChartView';
export { type ChartLayout, layoutOf } from './chartLayout';
export { CHART_HEIGHT } from './constants';
export { useLinearGradient } from './useLinearGradient';
