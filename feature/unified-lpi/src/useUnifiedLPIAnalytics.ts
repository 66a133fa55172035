import { useScreenEventTracker } from '@core/analytics';
import { useAtomValue } from 'jotai';
import { useMemo } from 'react';
import { Platform } from 'react-native';
import { LpiAction, type LpiDatePickerSelection, type LpiMetric } from './constants';
import type { LpiEntrySource } from './LpiEntrySource';
import {
  accountTypeAtom,
  agentIdAtom,
  countryAtom,
  listingIdAtom,
  localeAtom,
  packageTypeAtom,
} from './state';
import { recordOf } from './state/recordOf';

const contextAtom = recordOf({
  agentId: agentIdAtom,
  listing_id: listingIdAtom,
  packageType: packageTypeAtom,
  accountType: accountTypeAtom,
  region: countryAtom,
  language: localeAtom,
});

interface PeriodSelection {
  selection: LpiDatePickerSelection;
  /** Of a picked range. */
  customStartDate?: string;
  customEndDate?: string;
}

/** Reports what the agent does with the insights. */
export function useUnifiedLPIAnalytics() {
  const track = useScreenEventTracker();
  const context = useAtomValue(contextAtom);

  return useMemo(() => {
    const report = (label: LpiAction, details?: object) =>
      track('unified_lpi', {
        category: 'listing_performance_insights_v3',
        label,
        platform: Platform.OS,
        ...context,
        ...details,
      });
    return {
      trackLanding: (entrySource: LpiEntrySource | null) =>
        report(LpiAction.LpiLanding, { entry_source: entrySource }),
      trackPerformanceOverviewImpression: () => report(LpiAction.PerformanceOverviewImpression),
      trackDatePickerClick: () => report(LpiAction.DatePickerClick),
      trackDatePickerSelection: ({ selection, customStartDate, customEndDate }: PeriodSelection) =>
        report(LpiAction.DatePickerSelection, {
          selection,
          custom_start_date: customStartDate,
          custom_end_date: customEndDate,
        }),
      trackMetricClick: ({ metric }: { metric: LpiMetric }) =>
        report(LpiAction.MetricClick, { metric }),
      trackViewTrendBreakdownClick: ({ metric }: { metric: LpiMetric }) =>
        report(LpiAction.ViewTrendBreakdownClick, { metric }),
      trackGraphClickFirstInteraction: () => report(LpiAction.GraphClickFirstInteraction),
      trackGraphHoverFirstInteraction: () => report(LpiAction.GraphHoverFirstInteraction),
      trackLearnMoreClick: () => report(LpiAction.LearnMoreClick),
    };
  }, [track, context]);
}
