import { type createStore, useAtomValue, useStore, type WritableAtom } from 'jotai';
import { useMemo } from 'react';
import { dateRangeAtom, lastSelectedDateRangeAtom, selectedDateIntervalAtom } from './periodAtoms';
import { recordOf } from './recordOf';
import {
  postFeedbackResultAtom,
  priceChangesByDateAtom,
  priceUpdateDatesAtom,
} from './resultAtoms';
import {
  breakdownTooltipVisibleAtom,
  chartDataAtom,
  feedbackAtom,
  lpiDataAtom,
  selectedCardAtom,
  selectedTabIdAtom,
  showDateSelectorModalAtom,
  showFeedbackModalAtom,
  showOverviewExplainerModalAtom,
} from './uiAtoms';

const stateAtom = recordOf({
  selectedCard: selectedCardAtom,
  selectedDateInterval: selectedDateIntervalAtom,
  dateRange: dateRangeAtom,
  lastSelectedDateRange: lastSelectedDateRangeAtom,
  chartData: chartDataAtom,
  priceUpdateDates: priceUpdateDatesAtom,
  priceChangesByDate: priceChangesByDateAtom,
  showDateSelectorModal: showDateSelectorModalAtom,
  showFeedbackModal: showFeedbackModalAtom,
  showOverviewExplainerModal: showOverviewExplainerModalAtom,
  breakdownTooltipVisible: breakdownTooltipVisibleAtom,
  feedback: feedbackAtom,
  lpiData: lpiDataAtom,
  postFeedbackResult: postFeedbackResultAtom,
});

function settersOf(store: ReturnType<typeof createStore>) {
  const setterOf =
    <Value>(target: WritableAtom<unknown, [Value], void>) =>
    (value: Value) =>
      store.set(target, value);
  return {
    setSelectedCard: setterOf(selectedCardAtom),
    setSelectedTabId: setterOf(selectedTabIdAtom),
    setSelectedDateInterval: setterOf(selectedDateIntervalAtom),
    setLastSelectedDateRange: setterOf(lastSelectedDateRangeAtom),
    setChartData: setterOf(chartDataAtom),
    setShowDateSelectorModal: setterOf(showDateSelectorModalAtom),
    setShowFeedbackModal: setterOf(showFeedbackModalAtom),
    setShowOverviewExplainerModal: setterOf(showOverviewExplainerModalAtom),
    setBreakdownTooltipVisible: setterOf(breakdownTooltipVisibleAtom),
    setFeedback: setterOf(feedbackAtom),
  };
}

/** What the parts of the screen tell each other. */
export function useUnifiedLPIUIState() {
  const store = useStore();
  const state = useAtomValue(stateAtom);
  const setters = useMemo(() => settersOf(store), [store]);
  return useMemo(() => ({ ...state, ...setters }), [state, setters]);
}
