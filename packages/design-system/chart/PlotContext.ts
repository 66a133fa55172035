import { createContext, useContext } from 'react';
import type { TooltipData } from './ChartOption';
import { CHART_WIDTH } from './constants';

interface PlotState {
  width: number;
  /** Null while no tooltip is open. */
  tooltipData: TooltipData | null;
}

export const PlotContext = createContext<PlotState>({ width: CHART_WIDTH, tooltipData: null });

/** The plot around a component. */
export const usePlotContext = () => useContext(PlotContext);
