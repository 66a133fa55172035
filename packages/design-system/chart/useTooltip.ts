import { useCallback, useRef, useState } from 'react';
import type { TooltipData } from './ChartOption';
import type { ChartInstance } from './ChartView';

/** What the finger is on in a chart. */
export function useTooltip() {
  const [tooltipData, setTooltipData] = useState<TooltipData | null>(null);
  const chartRef = useRef<ChartInstance>(null);

  const closeTooltip = useCallback(() => {
    setTooltipData(null);
    chartRef.current?.dispatchAction({ type: 'downplay', seriesIndex: 0 });
  }, []);

  return { tooltipData, chartRef, handleTooltipChange: setTooltipData, closeTooltip };
}
