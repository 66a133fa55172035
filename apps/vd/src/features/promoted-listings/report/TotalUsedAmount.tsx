import { Line } from '@vd/kit/line';
import { Text } from '@vd/kit/text';
import { useLocalize } from '@vd/shell/locale';
import { Colors } from '@vd/shell/theme';
import dayjs from 'dayjs';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { CreditAmount } from '../CreditAmount';
import type { CampaignDay } from '../stores/CampaignReport';
import { ReportCard } from './ReportCard';

/** What a campaign has cost on each day. */
export function TotalUsedAmount({ costData }: { costData: readonly CampaignDay[] }) {
  const { formatMessage } = useLocalize();
  if (costData.length === 0) return null;
  return (
    <ReportCard>
      <Text role="heading" type={Text.types.H5}>
        {formatMessage({ id: 'promote_listing.report.cost_by_day' })}
      </Text>
      {costData.map(({ dateTime, cost }) => (
        <Fragment key={dateTime}>
          <Line id="report-line-solid" color={Colors.silver} />
          <View style={styles.day}>
            <Text id="date" type={Text.types.BodyRegular1}>
              {dayjs(dateTime).format('DD MMM YYYY')}
            </Text>
            <CreditAmount id="amount-used" type={Text.types.BodyRegular1} amount={Number(cost)} />
          </View>
        </Fragment>
      ))}
    </ReportCard>
  );
}

const styles = StyleSheet.create({
  day: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
});
