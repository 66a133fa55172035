import { useTranslate } from '@core/i18n';
import { useMemo } from 'react';
import { type DatePickerCode, DatePickerCodes } from '../constants';
import { formatISODateForCurrentLocale, lpiDateFormatType, lpiYearFormatType } from '../dates';
import { useUnifiedLPIConfig, useUnifiedLPIUIState } from '../state';
import { UnifiedLPITranslation } from '../UnifiedLPITranslation';

interface DatePickerOption {
  code: DatePickerCode;
  description: string;
}

/** The periods to choose from, the range that was picked last among them. */
export function useDatePickerOptions() {
  const t = useTranslate(UnifiedLPITranslation.namespace);
  const { locale } = useUnifiedLPIConfig();
  const { startDate, endDate } = useUnifiedLPIUIState().lastSelectedDateRange;

  return useMemo(() => {
    const options: DatePickerOption[] = [
      { code: DatePickerCodes.Past180Days, description: t('datePicker.allTime') },
      { code: DatePickerCodes.Past60Days, description: t('datePicker.past60Days') },
      { code: DatePickerCodes.Past30Days, description: t('datePicker.past30Days') },
      { code: DatePickerCodes.Past7Days, description: t('datePicker.past7Days') },
      { code: DatePickerCodes.Custom, description: t('datePicker.custom') },
    ];
    if (startDate && endDate) {
      const [start, end] = [startDate, endDate].map((day) =>
        formatISODateForCurrentLocale(day, lpiDateFormatType, locale),
      );
      const year = formatISODateForCurrentLocale(endDate, lpiYearFormatType, locale);
      options.push({ code: DatePickerCodes.Selected, description: `${start} - ${end} ${year}` });
    }
    return options;
  }, [t, locale, startDate, endDate]);
}
