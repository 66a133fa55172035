import { Button } from '@tessel/button';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import type { ValueOf } from '@vd/base/constants/ValueOf';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { LoadingContent } from '@vd/kit/LoadingContent';
import { ServerErrorView } from '@vd/kit/ServerErrorView';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DropdownCta } from '../address/DropdownCta';
import { ListModal } from '../choices/ListModal';
import { ToggleButton } from '../components/ToggleButton';
import { useProjectDetails } from '../details/useProjectDetails';
import { NoDataFound } from '../overview/NoDataFound';
import { IntentType } from '../store/chartCodes';
import { DateRange, DateRangeFilter } from '../store/DateRange';
import { ModalVariant } from '../store/transactionCodes';
import { useUnitInsightsData } from '../store/UnitInsightsData';
import { useInsightEvent } from '../useInsightEvent';
import { TransactionsSection } from './TransactionsSection';
import { useTransactionDetails } from './useTransactionDetails';

interface Props {
  isPropertyTypeHDB: boolean;
  /** The projects to choose from are still being looked for. */
  isSearching: boolean;
}

/** What similar homes in one of the projects around were sold or rented for. */
export const SimilarTransactions = observer(({ isPropertyTypeHDB, isSearching }: Props) => {
  const { filters, intentType } = useUnitInsightsData();
  const { spacing } = useTessel();
  const sendInsightEvent = useInsightEvent();

  // The page's own choice takes the place of the one made here.
  const [given, setGiven] = useState(intentType);
  const [localIntentType, setLocalIntentType] = useState<IntentType>(intentType);
  if (given !== intentType) {
    setGiven(intentType);
    setLocalIntentType(intentType);
  }
  const { status, retry, monthlyTransactions, hasNextPage, loadMoreTransactions } =
    useTransactionDetails(localIntentType, isSearching);

  const showMore = () => {
    sendInsightEvent('ViewAllSimilarUnitsButtonClick');
    loadMoreTransactions();
  };

  const isLoading = isSearching || status === 'loading';
  const isShown = !isLoading && status !== 'failed';
  const months = filters.projectName ? monthlyTransactions : [];
  return (
    <View style={{ gap: spacing('x4') }}>
      <Title localIntentType={localIntentType} setLocalIntentType={setLocalIntentType} />
      <TransactionChoices />
      {isLoading && <LoadingContent />}
      {!isLoading && status === 'failed' && <ServerErrorView onPressTryAgain={retry} />}
      {isShown && months.length === 0 && (
        <NoDataFound messageId="unit_insights.project_insights.similar_transactions.no_transactions_found" />
      )}
      {isShown &&
        months.map(({ month, transactions }) => (
          <TransactionsSection
            key={month}
            monthName={month}
            transactions={transactions}
            isPropertyTypeHDB={isPropertyTypeHDB}
          />
        ))}
      {isShown && months.length > 0 && hasNextPage && (
        <MoreButton isLoading={status === 'loadingMore'} onPress={showMore} />
      )}
    </View>
  );
});
SimilarTransactions.displayName = 'SimilarTransactions';

function MoreButton({ isLoading, onPress }: { isLoading: boolean; onPress: () => void }) {
  const { formatMessage } = useLocalize();
  return (
    <Button type="secondary" loading={isLoading} onPress={onPress}>
      <Button.Text>
        {formatMessage({ id: 'unit_insights.unit_overview.details.see_more' })}
      </Button.Text>
    </Button>
  );
}

interface TitleProps {
  localIntentType: IntentType;
  setLocalIntentType: (intent: IntentType) => void;
}

/** "D18 Pasir Ris" is written "D18 (Pasir Ris)". */
export const districtText = (label = '') => label.replace(/^(\w+) (\S.*)$/, '$1 ($2)');

/** Says where the transactions took place, and switches between sales and rentals. */
const Title = observer(({ localIntentType, setLocalIntentType }: TitleProps) => {
  const { projectInfo } = useProjectDetails();
  const { formatMessage } = useLocalize();
  const isSale = localIntentType === IntentType.Sale;
  return (
    <View style={styles.row}>
      <Text role="heading" typography="label/xs" style={styles.title}>
        {formatMessage(
          { id: 'unit_insights.projectDetails.similarTransactions.transaction_district' },
          { district: districtText(projectInfo[3]?.label) },
        )}
      </Text>
      <ToggleButton
        prefix={formatMessage({ id: 'common.sale' })}
        suffix={formatMessage({ id: 'common.rent' })}
        active={isSale}
        toggle={() => setLocalIntentType(isSale ? IntentType.Rent : IntentType.Sale)}
      />
    </View>
  );
});
Title.displayName = 'Title';

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  title: { flexShrink: 1, flexBasis: '70%' },
});

const FilterModalType = { DateRange: 'date_range', Project: 'project' } as const;
type FilterModalType = ValueOf<typeof FilterModalType>;

const texts = 'unit_insights.projectDetails.similarTransactions.filter.';

/** Chooses of which project and from when the similar transactions are. */
const TransactionChoices = observer(() => {
  const store = useUnitInsightsData();
  const { formatMessage } = useLocalize();
  // The sheet keeps its content while it slides away.
  const [opened, setOpened] = useState<FilterModalType>(FilterModalType.Project);
  const [isOpen, setOpen] = useState(false);

  const fields = {
    [FilterModalType.Project]: {
      title: formatMessage({ id: `${texts}projects` }),
      data: store.similarProjectNames,
      selectedValue: String(store.filters.projectName ?? ''),
      choose: (projectName: string) => store.setFilters({ projectName }),
    },
    [FilterModalType.DateRange]: {
      title: formatMessage({ id: `${texts}date_range` }),
      data: Object.values(DateRange),
      selectedValue: store.selectedDatelabel,
      choose(label: string) {
        const range = Object.values(DateRange).find((one) => one === label);
        if (!range) return;
        store.setSelectedDatelabel(range);
        store.setFilters({ contractDate: DateRangeFilter(range) });
      },
    },
  };
  const fieldOf = (type: FilterModalType) => (
    <DropdownCta
      title={fields[type].title}
      placeholder=""
      selectedValue={fields[type].selectedValue}
      isDisabled={fields[type].data.length === 0}
      onPress={() => {
        setOpened(type);
        setOpen(true);
      }}
    />
  );
  const { title, data, selectedValue, choose } = fields[opened];
  return (
    <>
      {fieldOf(FilterModalType.Project)}
      <View style={transactionChoicesStyles.half}>{fieldOf(FilterModalType.DateRange)}</View>
      <ListModal
        title={title}
        isVisible={isOpen}
        setVisible={setOpen}
        choice={{
          variant: ModalVariant.Radio,
          data,
          selectedValue,
          onSelect: (chosen) => {
            choose(chosen);
            setOpen(false);
          },
        }}
      />
    </>
  );
});
TransactionChoices.displayName = 'TransactionChoices';

const transactionChoicesStyles = StyleSheet.create({ half: { width: '50%' } });
