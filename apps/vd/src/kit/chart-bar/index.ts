export { ChartBar, type ChartBarProps } from './ChartBar';
export type { DayEntry } from './chartData';
export { PromoteChartBar, type PromoteChartBarProps } from './PromoteChartBar';
