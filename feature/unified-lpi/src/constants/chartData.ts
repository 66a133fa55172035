import type { AdProductFlag } from './serviceCodes';

/** One day. */
export interface ChartPoint extends Partial<Record<AdProductFlag, boolean>> {
  x: string;
  y: number;
}

export interface ChartData {
  maxYValue: number;
  maxXValue: number;
  lineChartData: ChartPoint[];
  isDataAvailable: boolean;
}

export const EMPTY_CHART_DATA: ChartData = {
  maxYValue: 0,
  maxXValue: 0,
  lineChartData: [],
  isDataAvailable: false,
};
