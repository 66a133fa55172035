import type { SelectedSchedules, Weekday } from '@vd/features/listings/model';
import { SelectionRowLayout } from '@vd/kit/layouts';
import { useLocalize } from '@vd/shell/locale';
import { formatISODateForCurrentLocale } from '@vd/shell/utilities/dates';
import type { ConfigType, Dayjs } from 'dayjs';
import { Schedule } from './Schedule';
import { SectionLayout } from './SectionLayout';
import {
  type Duration,
  getIsTabsUiAvailable,
  SCHEDULES,
  TH_DISPLAYED_DURATION_FORMAT,
} from './schedules';

interface Props {
  schedules: SelectedSchedules;
  duration?: Duration;
  onAddSchedulePress: (weekday: Weekday) => void;
  onScheduleCrossPress: (weekday: Weekday, time: ConfigType) => void;
  onAddDatePress?: () => void;
}

/** The times of each weekday at which a listing is reposted; in Thailand also the period. */
export function CustomDuration({
  schedules,
  duration,
  onAddSchedulePress,
  onScheduleCrossPress,
  onAddDatePress,
}: Props) {
  const { formatMessage, locale } = useLocalize();
  const written = (date?: Dayjs) =>
    date ? formatISODateForCurrentLocale(date, TH_DISPLAYED_DURATION_FORMAT, locale) : '';
  return (
    <>
      <SectionLayout
        id="auto-repost-select-time-schedules-section"
        title={formatMessage({ id: 'auto_repost.select_days_and_time' })}
      >
        {SCHEDULES.map(({ weekday, title }, index) => (
          <Schedule
            key={weekday}
            weekday={weekday}
            title={formatMessage({ id: title })}
            data={schedules[weekday]}
            onAddSchedulePress={onAddSchedulePress}
            onCrossButtonPress={onScheduleCrossPress}
            isLast={index === SCHEDULES.length - 1}
          />
        ))}
      </SectionLayout>
      {getIsTabsUiAvailable() && (
        <SectionLayout
          id="auto-repost-select-date-section"
          title={formatMessage({ id: 'auto_repost.select_duration_section_title' })}
        >
          <SelectionRowLayout
            items={[
              {
                title: formatMessage({ id: 'auto_repost.start_date' }),
                description: written(duration?.start),
              },
              { title: formatMessage({ id: 'end_date' }), description: written(duration?.end) },
            ]}
            addTitle={formatMessage({ id: 'common.edit' })}
            onAddPress={onAddDatePress}
            isLast
          />
        </SectionLayout>
      )}
    </>
  );
}
