import { useLocalize } from '@vd/base/locale/useLocalize';
import { formatISODateForCurrentLocale } from '@vd/base/utilities/dates/formatISODateForCurrentLocale';
import {
  type SelectedSchedules,
  TIME_FORMAT,
  type Weekday,
} from '@vd/domain/listing/ad-products/convertSelectedSchedulesToSchedules';
import { useAdProductStyles } from '@vd/domain/listing/products/styles';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { injectViewId } from '@vd/kit/injectViewId';
import { SelectionRowLayout } from '@vd/kit/layouts/SelectionRowLayout';
import { Text } from '@vd/kit/text/Text';
import { Touchable } from '@vd/kit/touchable/Touchable';
import type { ConfigType, Dayjs } from 'dayjs';
import dayjs from 'dayjs';
import { View } from 'react-native';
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

interface ScheduleProps {
  weekday: Weekday;
  title: string;
  data?: SelectedSchedules[Weekday];
  onAddSchedulePress?: (weekday: Weekday) => void;
  onCrossButtonPress?: (weekday: Weekday, time: ConfigType) => void;
  isLast?: boolean;
}

/** The times at which a listing is reposted on a weekday. */
function Schedule({
  weekday,
  title,
  data,
  onAddSchedulePress,
  onCrossButtonPress,
  isLast = false,
}: ScheduleProps) {
  const { autoRepost: styles } = useAdProductStyles();
  const { formatMessage } = useLocalize();
  const times = [...(data?.scheduleTimes ?? [])].sort(
    (one, other) => dayjs(one).valueOf() - dayjs(other).valueOf(),
  );
  const suffix = title.replace(' ', '-');
  return (
    <SelectionRowLayout
      id="schedules"
      title={title}
      description={times.length === 0 ? formatMessage({ id: 'auto_repost.no_schedule' }) : ''}
      addTitle={onAddSchedulePress && formatMessage({ id: 'auto_repost.schedule_add_time' })}
      onAddPress={() => onAddSchedulePress?.(weekday)}
      isLast={isLast}
    >
      {times.length > 0 && (
        <View style={styles.times} {...injectViewId(`schedules-content-container-${suffix}`)}>
          {times.map((time) => {
            const text = dayjs(time).format(TIME_FORMAT);
            return (
              <View
                key={text}
                style={styles.time}
                {...injectViewId(`schedule-container-${suffix}`)}
              >
                <Text id={`schedule-time-${suffix}`} type={Text.types.BodyRegular2}>
                  {text}
                </Text>
                <Touchable
                  id={`schedule-cross-cta-${suffix}`}
                  accessibilityRole="button"
                  accessibilityLabel={`${formatMessage({ id: 'common.removed' })} ${text}`}
                  activeOpacity={0.7}
                  hitSlop={7}
                  onPress={() => onCrossButtonPress?.(weekday, time)}
                >
                  {onCrossButtonPress && (
                    <IconDeskora
                      id={`schedule-cross-icon-${suffix}`}
                      name={IconDeskora.icons.Close}
                      style={styles.removeIcon}
                    />
                  )}
                </Touchable>
              </View>
            );
          })}
        </View>
      )}
    </SelectionRowLayout>
  );
}
