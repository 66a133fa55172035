import { type SelectedSchedules, TIME_FORMAT, type Weekday } from '@vd/features/listings/model';
import { IconDeskora } from '@vd/kit/icon-font';
import { SelectionRowLayout } from '@vd/kit/layouts';
import { injectViewId } from '@vd/kit/test-ids';
import { Text } from '@vd/kit/text';
import { Touchable } from '@vd/kit/touchable';
import { useLocalize } from '@vd/shell/locale';
import dayjs, { type ConfigType } from 'dayjs';
import { View } from 'react-native';
import { useAdProductStyles } from '../styles';

interface Props {
  weekday: Weekday;
  title: string;
  data?: SelectedSchedules[Weekday];
  onAddSchedulePress?: (weekday: Weekday) => void;
  onCrossButtonPress?: (weekday: Weekday, time: ConfigType) => void;
  isLast?: boolean;
}

/** The times at which a listing is reposted on a weekday. */
export function Schedule({
  weekday,
  title,
  data,
  onAddSchedulePress,
  onCrossButtonPress,
  isLast = false,
}: Props) {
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
