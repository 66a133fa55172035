import {
  type DatePickerCode,
  DatePickerCodes,
} from '@core/services/agent-insights/performanceCodes';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { formatISODateForCurrentLocale } from '@vd/base/utilities/dates/formatISODateForCurrentLocale';
import {
  lpiDateFormatType,
  lpiYearFormatType,
} from '@vd/domain/listing/performance/performanceCodes';
import { useStore } from '@vd/domain/useStore';

const { Custom, Past180Days, Past30Days, Past60Days, Past7Days, Selected } = DatePickerCodes;

const periods: [DatePickerCode, string][] = [
  [Past180Days, 'datePicker.allTime'],
  [Past60Days, 'datePicker.past60Days'],
  [Past30Days, 'datePicker.past30Days'],
  [Past7Days, 'datePicker.past7Days'],
  [Custom, 'datePicker.custom'],
];

/** The periods to choose from, last the one that was picked on the calendar. The caller observes the store. */
export function useDatePickerOptions() {
  const { data } = useStore().listingPerformanceInsightsService;
  const { formatMessage, locale } = useLocalize();
  const { startDate, endDate } = data.lastSelectedDateRange;
  const options = periods.map(([code, id]) => ({ code, description: formatMessage({ id }) }));
  if (!startDate || !endDate) return options;
  const write = (date: string, format: string) =>
    formatISODateForCurrentLocale(date, format, locale);
  const end = `${write(endDate, lpiDateFormatType)} ${write(endDate, lpiYearFormatType)}`;
  const description = `${write(startDate, lpiDateFormatType)} - ${end}`;
  return [...options, { code: Selected, description }];
}
