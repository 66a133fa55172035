import type { IconName } from '@vd/base/constants/Icons';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { themedStyles } from '@vd/base/theme/themedStyles';
import { toHumanReadableDate } from '@vd/base/utilities/dates/dateWithTime';
import { numberWithCommas } from '@vd/base/utilities/numbers';
import { capitalizeFirstLetter } from '@vd/base/utilities/text/letterCase';
import { localeSingularOrMultiple } from '@vd/base/utilities/text/localeSingularOrMultiple';
import { promotedListingServiceOf } from '@vd/domain/campaigns/promotedListingServiceOf';
import { useStore } from '@vd/domain/useStore';
import { CrestCreditIcon } from '@vd/kit/artwork/coins/CrestCreditIcon';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { Line } from '@vd/kit/Line';
import { Text } from '@vd/kit/text/Text';
import dayjs from 'dayjs';
import { observer } from 'mobx-react-lite';
import { Fragment } from 'react';
import { View } from 'react-native';

interface Row {
  icon: IconName;
  label: string;
  value: string;
  isMoney?: boolean;
  subValue?: string;
}

const { Clock, Calendar, VdChartBar, Price, Magnify } = IconDeskora.icons;

/** What a campaign would be, and what it costs altogether. Always in Crest credits. */
export const InformationTable = observer(() => {
  const store = useStore();
  const campaign = promotedListingServiceOf(store).selectedCampaignConfig;
  const { budgetValue, duration, priorityLabel, dailyAppearanceSearch } = campaign;
  const balance = store.balanceCredit.crest?.amount ?? 0;
  const styles = useStyles();
  const { formatMessage, locale } = useLocalize();
  const text = (id: string, values?: Record<string, number | string>) =>
    formatMessage({ id }, values);

  const end = dayjs().add(duration, 'day').unix();
  const owned = localeSingularOrMultiple('apexa_agent.booking.tab_activation_sub_title', balance);
  const rows: Row[] = [
    {
      icon: Clock,
      label: text('duration'),
      value: text('auto_repost.recurring_value', { value: duration }),
    },
    {
      icon: Calendar,
      label: text('end_date'),
      value: String(toHumanReadableDate(end, locale, 'DD MMM YYYY, HH:mm', text('hours'))),
    },
    {
      icon: VdChartBar,
      label: text('promote_listing.campaign.listing.priority'),
      value: capitalizeFirstLetter(priorityLabel),
    },
    {
      icon: Price,
      label: text('promote_listing.campaign.listing.daily.budget'),
      value: budgetValue ? `${budgetValue}` : '',
      isMoney: true,
    },
    {
      icon: Price,
      label: text('total_amount'),
      value: (budgetValue * duration).toFixed(2),
      isMoney: true,
      subValue: text(owned, { amount: numberWithCommas(balance) }),
    },
    {
      icon: Magnify,
      label: text('promoted_listing.post_listing_appearances_searches'),
      value: dailyAppearanceSearch,
    },
  ];

  return rows.map(({ icon, label, value, isMoney, subValue }) => (
    <Fragment key={label}>
      <View style={styles.row}>
        <IconDeskora name={icon} style={styles.icon} />
        <Text type={Text.types.BodyRegular2} style={styles.label}>
          {label}
        </Text>
        <View style={styles.values}>
          <View style={styles.value}>
            {isMoney && <CrestCreditIcon width={16} height={16} />}
            <Text type={Text.types.BodyBold2}>{value}</Text>
          </View>
          {subValue && <Text type={Text.types.Caption}>{subValue}</Text>}
        </View>
      </View>
      <Line />
    </Fragment>
  ));
});
InformationTable.displayName = 'InformationTable';

const useStyles = themedStyles(({ row, colors, icon }) => ({
  row: { ...row, gap: 8, paddingVertical: 12 },
  icon: icon(20, colors.textThird),
  label: { flex: 1 },
  values: { alignItems: 'flex-end' as const },
  value: { ...row, gap: 4 },
}));
