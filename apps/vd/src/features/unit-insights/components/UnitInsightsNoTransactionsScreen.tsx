import { Icon } from '@tessel/icon';
import { ReceiptTicketOutline } from '@tessel/icons';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/shell/locale';
import { Platform } from '@vd/shell/theme';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useUnitInsightsData } from '../store/UnitInsightsData';

interface Props {
  lastTransactedDate?: string | null;
  /** The period in which there was none; the chosen one unless said otherwise. */
  dateLabel?: string;
  /** The key of what is said when there were some before. */
  label?: string;
}

const texts = 'unit_insights.project_insights.similar_transactions';

export const UnitInsightsNoTransactionsScreen = observer(
  ({ lastTransactedDate, dateLabel, label = `${texts}.no_transactions_found` }: Props) => {
    const { selectedDatelabel } = useUnitInsightsData();
    const { formatMessage } = useLocalize();
    const { spacing } = useTessel();
    return (
      <View style={[styles.block, { gap: spacing('x1') }]}>
        <Icon icon={ReceiptTicketOutline} width={32} height={32} color="icon/active/secondary" />
        <Text typography="body/xs" color="text/inactive/primary" style={styles.text}>
          {lastTransactedDate
            ? formatMessage({ id: label })
            : formatMessage(
                { id: `${texts}.no_transactions_found_in_past` },
                { time: dateLabel ?? selectedDatelabel },
              )}
        </Text>
      </View>
    );
  },
);
UnitInsightsNoTransactionsScreen.displayName = 'UnitInsightsNoTransactionsScreen';

const styles = StyleSheet.create({
  block: {
    flexShrink: 1,
    height: Platform.baseScreenHeight,
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { textAlign: 'center' },
});
