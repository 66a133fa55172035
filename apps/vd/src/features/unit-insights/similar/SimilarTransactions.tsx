import { Button } from '@tessel/button';
import { useTessel } from '@tessel/theme';
import { LoadingContent } from '@vd/kit/loading-content';
import { ServerErrorView } from '@vd/kit/server-error-view';
import type { ValueOf } from '@vd/shell/constants/ValueOf';
import { useLocalize } from '@vd/shell/locale';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DropdownCta } from '../address/DropdownCta';
import { type ListChoice, ListModal } from '../choices';
import { NoDataFound } from '../overview/NoDataFound';
import type { IntentType } from '../store/chartCodes';
import { DateRange, DateRangeFilter } from '../store/DateRange';
import { ModalVariant } from '../store/transactionCodes';
import { useUnitInsightsData } from '../store/UnitInsightsData';
import { Title } from './Title';
import { TransactionsSection } from './TransactionsSection';
import { useTransactionDetails } from './useTransactionDetails';

const FilterModalType = { DateRange: 'date_range', Project: 'project' } as const;
type FilterModalType = ValueOf<typeof FilterModalType>;

const texts = 'unit_insights.projectDetails.similarTransactions.filter';
const titles: Record<FilterModalType, string> = {
  [FilterModalType.DateRange]: `${texts}.date_range`,
  [FilterModalType.Project]: `${texts}.projects`,
};

interface Props {
  isPropertyTypeHDB: boolean;
  /** The projects to choose from are still being looked for. */
  isSearching: boolean;
}

/** What similar homes in one of the projects around were sold or rented for. */
export const SimilarTransactions = observer(({ isPropertyTypeHDB, isSearching }: Props) => {
  const store = useUnitInsightsData();
  const { filters, intentType, selectedDatelabel, similarProjectNames } = store;
  const { formatMessage } = useLocalize();
  const { spacing } = useTessel();
  const [filter, setFilter] = useState<FilterModalType>(FilterModalType.DateRange);
  const [isOpen, setOpen] = useState(false);

  // The page's own choice takes the place of the one made here.
  const [given, setGiven] = useState(intentType);
  const [localIntentType, setLocalIntentType] = useState<IntentType>(intentType);
  if (given !== intentType) {
    setGiven(intentType);
    setLocalIntentType(intentType);
  }
  const transactions = useTransactionDetails(localIntentType);

  const open = (wanted: FilterModalType) => () => {
    setFilter(wanted);
    setOpen(true);
  };
  const projectName = String(filters.projectName ?? '');
  const choices: Record<FilterModalType, ListChoice> = {
    [FilterModalType.DateRange]: {
      variant: ModalVariant.Radio,
      data: Object.values(DateRange),
      selectedValue: selectedDatelabel,
      onSelect: (chosen) => {
        const range = chosen as DateRange;
        store.setSelectedDatelabel(range);
        store.setFilters({ contractDate: DateRangeFilter(range) });
        setOpen(false);
      },
    },
    [FilterModalType.Project]: {
      variant: ModalVariant.Radio,
      data: similarProjectNames,
      selectedValue: projectName,
      onSelect: (chosen) => {
        store.setFilters({ projectName: chosen });
        setOpen(false);
      },
    },
  };

  const { status, monthlyTransactions, hasNextPage } = transactions;
  const isLoading = isSearching || status === 'loading';
  const isShown = !isLoading && status !== 'failed';
  return (
    <View style={{ gap: spacing('x4') }}>
      <Title localIntentType={localIntentType} setLocalIntentType={setLocalIntentType} />
      <DropdownCta
        title={formatMessage({ id: titles.project })}
        placeholder=""
        selectedValue={projectName}
        isDisabled={similarProjectNames.length === 0}
        onPress={open(FilterModalType.Project)}
      />
      <View style={styles.half}>
        <DropdownCta
          title={formatMessage({ id: titles.date_range })}
          placeholder=""
          selectedValue={selectedDatelabel}
          onPress={open(FilterModalType.DateRange)}
        />
      </View>
      {isLoading && <LoadingContent />}
      {!isLoading && status === 'failed' && (
        <ServerErrorView onPressTryAgain={transactions.retry} />
      )}
      {isShown && (!projectName || monthlyTransactions.length === 0) && (
        <NoDataFound messageId="unit_insights.project_insights.similar_transactions.no_transactions_found" />
      )}
      {isShown &&
        !!projectName &&
        monthlyTransactions.map(({ month, transactions: rows }) => (
          <TransactionsSection
            key={month}
            monthName={month}
            transactions={rows}
            isPropertyTypeHDB={isPropertyTypeHDB}
          />
        ))}
      {isShown && !!projectName && hasNextPage && (
        <Button
          type="secondary"
          loading={status === 'loadingMore'}
          onPress={transactions.loadMoreTransactions}
        >
          <Button.Text>
            {formatMessage({ id: 'unit_insights.unit_overview.details.see_more' })}
          </Button.Text>
        </Button>
      )}
      <ListModal
        title={formatMessage({ id: titles[filter] })}
        isVisible={isOpen}
        setVisible={setOpen}
        choice={choices[filter]}
      />
    </View>
  );
});
SimilarTransactions.displayName = 'SimilarTransactions';

const styles = StyleSheet.create({ half: { width: '50%' } });
