import type { IconName } from '@vd/base/constants/Icons';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { formatISODateForCurrentLocale } from '@vd/base/utilities/dates/formatISODateForCurrentLocale';
import { numberWithCommas } from '@vd/base/utilities/numbers';
import { localeSingularOrMultiple } from '@vd/base/utilities/text/localeSingularOrMultiple';
import {
  convertSelectedSchedulesToSchedules,
  DATE_TO_NUMBER,
} from '@vd/domain/listing/ad-products/convertSelectedSchedulesToSchedules';
import { useAdProductStyles } from '@vd/domain/listing/products/styles';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { ReducedPrice } from '@vd/kit/ReducedPrice';
import { Text } from '@vd/kit/text/Text';
import type { Dayjs } from 'dayjs';
import { View } from 'react-native';
import type { RepostPlan } from './creditForecast';
import { SectionLayout } from './SectionLayout';
import {
  getIsRecurring,
  getNextRepost,
  SCHEDULES,
  TH_DISPLAYED_DURATION_FORMAT,
} from './schedules';

const { Calendar, Clock, Change, DoubleCircle } = IconDeskora.icons;

interface Props {
  plan: RepostPlan;
  /** The credits that the plan takes in all, also at the usual price. */
  repostCharge: number;
  originalActivationCharge: number;
  totalScheduleCount: number;
  /** The credits that it has taken; nothing before it is made. */
  spentCredit?: number | null;
  onEditPress: () => void;
  onDatePress: () => void;
}

/** When a listing is reposted by itself, and what that costs. */
export function PlanSummary({
  plan,
  repostCharge,
  originalActivationCharge,
  totalScheduleCount,
  spentCredit,
  onEditPress,
  onDatePress,
}: Props) {
  const { autoRepost: styles } = useAdProductStyles();
  const { formatMessage, locale } = useLocalize();
  const { schedules, duration, interval } = plan;
  const text = (id: string) => formatMessage({ id });
  const written = (date: Dayjs, format = TH_DISPLAYED_DURATION_FORMAT) =>
    formatISODateForCurrentLocale(date, format, locale);
  const credits = (credit: number) =>
    formatMessage(
      { id: localeSingularOrMultiple('ad_credit', credit) },
      { credit: numberWithCommas(credit) },
    );

  const renderRecurringRow = (icon: IconName, label: string, value: string, before?: number) => (
    <View key={label} style={styles.row}>
      <IconDeskora id={`recurring-row-${icon}-icon`} name={icon} style={styles.rowIcon} />
      <Text id={`recurring-row-${label}`} type={Text.types.BodyRegular2} style={styles.rowLabel}>
        {label}
      </Text>
      <ReducedPrice
        id={`recurring-row-${value}`}
        type={Text.types.BodyBold2}
        style={styles.rowValue}
        price={value}
        before={before !== undefined && numberWithCommas(before)}
      />
    </View>
  );

  const weekly = convertSelectedSchedulesToSchedules(schedules);
  const next = duration && getNextRepost(schedules, duration, interval);
  const isDiscounted = originalActivationCharge > repostCharge;

  return (
    <>
      <SectionLayout
        id="auto-repost-schedule-section"
        title={text('auto_repost.schedule')}
        accessoryButtonTitle={text('common.edit')}
        onAccessoryButtonPress={onEditPress}
      >
        {getIsRecurring(interval)
          ? renderRecurringRow(
              Change,
              text('auto_repost.recurring_label'),
              formatMessage({ id: 'auto_repost.recurring_value' }, { value: interval }),
            )
          : SCHEDULES.flatMap(({ weekday, title }) => {
              const entry = weekly.find(({ days }) => days.includes(DATE_TO_NUMBER[weekday]));
              return entry ? renderRecurringRow(Clock, text(title), entry.times.join(', ')) : [];
            })}
        {next &&
          renderRecurringRow(
            Calendar,
            text('auto_repost.next_repost'),
            written(next, getIsRecurring(interval) ? undefined : 'DD MMM YYYY, HH:mm'),
          )}
      </SectionLayout>
      {duration && (
        <SectionLayout
          id="auto-repost-period-section"
          title={text('common.duration')}
          accessoryButtonTitle={text('auto_repost.change_date')}
          onAccessoryButtonPress={onDatePress}
        >
          {renderRecurringRow(Calendar, text('auto_repost.start_date'), written(duration.start))}
          {renderRecurringRow(Calendar, text('end_date'), written(duration.end))}
        </SectionLayout>
      )}
      <SectionLayout id="auto-repost-cost-section" title={text('ad_credits')}>
        {totalScheduleCount === 0 && typeof spentCredit !== 'number' && (
          <Text type={Text.types.CaptionWarningText} role="alert">
            {text('auto_repost.no_repost')}
          </Text>
        )}
        {renderRecurringRow(Change, text('auto_repost.reposts'), `${totalScheduleCount}`)}
        {renderRecurringRow(
          DoubleCircle,
          text('auto_repost.total'),
          credits(repostCharge),
          isDiscounted ? originalActivationCharge : undefined,
        )}
        {typeof spentCredit === 'number' &&
          renderRecurringRow(DoubleCircle, text('auto_repost.spent'), credits(spentCredit))}
      </SectionLayout>
    </>
  );
}
