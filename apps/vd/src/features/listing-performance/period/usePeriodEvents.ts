import {
  type DatePickerCode,
  DatePickerCodes,
} from '@core/services/agent-insights/performanceCodes';
import {
  ActionLabel,
  Category,
  Event,
  SegmentActions,
} from '@vd/domain/analytics/insightsVocabulary';
import { useSegment } from '@vd/domain/analytics/useSegment';
import { getDateFromCode } from '@vd/domain/listing/performance/performanceDates';
import { useStore } from '@vd/domain/useStore';
import { usePerformanceEvent } from '../usePerformanceEvent';

/** Reports how an agent chooses the period. */
export function usePeriodEvents() {
  const { data } = useStore().listingPerformanceInsightsService;
  const { sendEvent } = useSegment();
  const sendPerformanceEvent = usePerformanceEvent();
  return {
    sendClick: () => sendPerformanceEvent('DatePickerClick'),

    /** With the dates of the period in force. */
    sendSelection: (code: DatePickerCode, description: string) => {
      const selection =
        code === DatePickerCodes.Selected
          ? 'custom_last_saved'
          : description.toLowerCase().replaceAll(' ', '_');
      const { lastSelectedDateRange, selectedDateInterval } = data;
      sendEvent(
        Category.Lpi,
        Event.Lpi,
        {
          listing_id: data.listingId,
          action: SegmentActions.DatePickerSelection,
          date_picker_selection: code === DatePickerCodes.Custom ? code : selection,
          custom_start_date: getDateFromCode(selectedDateInterval, true, lastSelectedDateRange),
          custom_end_date: getDateFromCode(selectedDateInterval, false, lastSelectedDateRange),
        },
        ActionLabel.DatePickerSelection,
      );
    },
  };
}
