import { useLocalize } from '@vd/base/locale/useLocalize';
import { observer } from 'mobx-react-lite';
import { useUnitInsightsData } from '../store/UnitInsightsData';
import { NoTransactions } from './NoTransactions';

interface Props {
  lastTransactedDate?: string | null;
  /** The period in which there was none; the chosen one unless said otherwise. */
  dateLabel?: string;
  /** The key of what is said when there were some before. */
  label?: string;
}

export const UnitInsightsNoTransactionsScreen = observer(
  ({
    lastTransactedDate,
    dateLabel,
    label = 'unit_insights.project_insights.similar_transactions.no_transactions_found',
  }: Props) => {
    const { selectedDatelabel } = useUnitInsightsData();
    const { formatMessage } = useLocalize();
    return (
      <NoTransactions>
        {lastTransactedDate
          ? formatMessage({ id: label })
          : formatMessage(
              {
                id: 'unit_insights.project_insights.similar_transactions.no_transactions_found_in_past',
              },
              { time: dateLabel ?? selectedDatelabel },
            )}
      </NoTransactions>
    );
  },
);
UnitInsightsNoTransactionsScreen.displayName = 'UnitInsightsNoTransactionsScreen';
