import { Spinner } from '@tessel/spinner';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/shell/locale';
import { formatPrice } from '@vd/shell/utilities/numbers';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AiSummaryRequestType, SummaryOf } from '../ai-summary';
import { Card } from '../card';
import { NoDataFound } from '../overview/NoDataFound';
import { CardBackgroundType } from '../store/presentation';
import { PastTransactionLinks } from './PastTransactionLinks';
import { usePastTransaction } from './usePastTransaction';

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
