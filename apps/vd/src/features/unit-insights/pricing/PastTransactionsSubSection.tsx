import { formatMonth } from '@core/i18n/format';
import { Spinner } from '@tessel/spinner';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { formatPrice } from '@vd/base/utilities/numbers';
import dayjs from 'dayjs';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { AiSummaryRequestType } from '../ai-summary/aiSummaryCodes';
import { SummaryOf } from '../ai-summary/SummaryOf';
import { Card } from '../card/Card';
import { useProjectDetails } from '../details/useProjectDetails';
import { NoDataFound } from '../overview/NoDataFound';
import { useHaldenTransactionAggregation } from '../queries/useHaldenTransactionAggregation';
import { useLoad } from '../queries/useLoad';
import {
  IntentType,
  ScreenType,
  TransactionAggregationPeriodSg,
  TransactionTypeSg,
} from '../store/chartCodes';
import { CardBackgroundType } from '../store/presentation';
import type { TransactionAggregation } from '../store/records';
import { useUnitInsightsData } from '../store/UnitInsightsData';
import { PastTransactionLinks } from './PastTransactionLinks';

const texts = 'unit_insights.past_transactions.';

/** What homes of the chosen type went for when the last one did. */
export const PastTransactionsSubSection = observer(() => {
  const past = usePastTransaction();
  const { status, currentMonthSalesTransactions: last } = past;
  const { formatMessage } = useLocalize();
  const { spacing } = useTessel();
  const figures = last && {
    price: formatPrice(last.transactedPrice?.median),
    psf: formatPrice(last.psf?.median),
    count: String(last.transactionCount),
  };
  return (
    <Card config={{ showBorder: true, background: CardBackgroundType.Surface }}>
      <Text role="heading" typography="label/m">
        {formatMessage({ id: 'unit_insights.search.transactions' })}
      </Text>
      <SummaryOf type={AiSummaryRequestType.ProjectPastTransactions} />
      {status === 'loading' && <Spinner />}
      {status === 'failed' && <NoDataFound messageId={`${texts}failed`} onTryAgain={past.retry} />}
      {figures && (
        <View style={{ gap: spacing('x2') }}>
          <Text typography="body/xs" color="text/active/secondary">
            {formatMessage({ id: `${texts}last_month` }, { month: last.formattedDate })}
          </Text>
          {Object.entries(figures)
            .filter(([, figure]) => figure)
            .map(([measure, figure]) => (
              <View key={measure} style={styles.line}>
                <Text typography="body/s" style={styles.label}>
                  {formatMessage({ id: `${texts}${measure}` })}
                </Text>
                <Text typography="label/s">{figure}</Text>
              </View>
            ))}
        </View>
      )}
      {past.lastTransactedDate ? (
        <NoDataFound messageId={`${texts}none`} />
      ) : (
        <PastTransactionLinks />
      )}
    </Card>
  );
});
PastTransactionsSubSection.displayName = 'PastTransactionsSubSection';

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'baseline', gap: 12 },
  label: { flex: 1 },
});

/** The month of the last transaction, and what was paid in it. */
function lastMonthOf({ overallAggregation }: TransactionAggregation = {}) {
  if (!overallAggregation?.lastTransactedDate) return undefined;
  const last = dayjs(overallAggregation.lastTransactedDate);
  const month = overallAggregation.trend?.monthlyTrend?.find(
    (one) =>
      one.month === last.month() + 1 &&
      one.year === last.year() &&
      Number(one.transactionCount) > 0,
  );
  return month && { ...month, formattedDate: formatMonth(last) };
}

/** What homes of the chosen type went for lately. For observing components. */
function usePastTransaction() {
  const store = useUnitInsightsData();
  const { projectId } = useProjectDetails();
  const { getTransactionAggregationData } = useHaldenTransactionAggregation();
  const { intentType, projectInsightsBedBath, pastTransactions } = store;
  const { bed, bath } = projectInsightsBedBath;

  const isSale = intentType === IntentType.Sale;
  const homes = {
    propertyIdVando: projectId,
    bedrooms: bed,
    bathrooms: isSale && bath ? Number(bath) : undefined,
  };

  const loading = useLoad(async () => {
    // What is there was paid for other homes.
    store.setPastTransactions(undefined);
    if (!projectId) throw new Error('There is no project.');
    await getTransactionAggregationData(
      homes,
      TransactionAggregationPeriodSg.Last5Year,
      isSale ? TransactionTypeSg.Sales : TransactionTypeSg.Rentals,
      ScreenType.HistoricalCard,
    );
  }, [intentType, homes]);
  useEffect(() => store.setScreenType(ScreenType.HistoricalCard), [store]);

  return {
    ...loading,
    /** There is no transaction at all. */
    lastTransactedDate:
      pastTransactions !== undefined && !pastTransactions.overallAggregation?.lastTransactedDate,
    pastTransactions,
    currentMonthSalesTransactions: lastMonthOf(pastTransactions),
  };
}
