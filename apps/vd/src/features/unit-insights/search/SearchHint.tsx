import { LineChartOutline, ReceiptTicketOutline } from '@tessel/icons';
import { useTessel } from '@tessel/theme';
import { LoadingContent } from '@vd/kit/loading-content';
import { NoResults } from '@vd/kit/no-results';
import { useLocalize } from '@vd/shell/locale';
import { StyleSheet, View } from 'react-native';
import { ServiceOverview } from './ServiceOverview';

interface Props {
  /** The agent has begun to type. */
  hasText: boolean;
  isLoading: boolean;
}

/** Stands in the place of addresses: before a search, during it, and when it finds nothing. */
export function SearchHint({ hasText, isLoading }: Props) {
  const { formatMessage } = useLocalize();
  const { spacing } = useTessel();
  if (hasText) return isLoading ? <LoadingContent style={styles.loading} /> : <NoResults />;
  return (
    <View style={{ gap: spacing('x5'), padding: spacing('x4') }}>
      <ServiceOverview
        icon={ReceiptTicketOutline}
        title={formatMessage({ id: 'unit_insights.search.transactions' })}
        description={formatMessage({ id: 'unit_insights.search.transactions_note' })}
      />
      <ServiceOverview
        icon={LineChartOutline}
        title={formatMessage({ id: 'unit_insights.search.trends' })}
        description={formatMessage({ id: 'unit_insights.search.trends_note' })}
      />
    </View>
  );
}

const styles = StyleSheet.create({ loading: { minHeight: 200 } });
