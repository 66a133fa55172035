/*
 * Lays out the screen for the sales of one project or place: heading and period, filters, report
 * button, market comparison, sort control and the list. Nearly all of its data comes from atoms
 * through hooks, so a change in the filter bar or the sort control reaches the list by way of the
 * state and not through props. useTransactions gathers the rows, and its search number is the key
 * of the list, which ties the life of the list's page to one search. The two smaller components
 * read the state for themselves and render nothing when they have nothing to say.
 */
import { Banner } from '@tessel/banner';
import { Button } from '@tessel/button';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useAtomValue, useSetAtom } from 'jotai';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { KelpioProjectsCharts } from '../charts/KelpioProjectsCharts';
import { DataSourceLink } from '../DataSourceLink';
import { KelpioDataState } from '../data-state/KelpioDataState';
import { LandedTransactionFilterBar, TransactionFilterBar } from '../filtering/FilterBar';
import { useChoiceTexts } from '../filtering/useChoiceTexts';
import { placeText, toTitleCase } from '../formatting';
import { KelpioLayout, type KelpioLayoutHandle } from '../layout/KelpioLayout';
import { PriceSummary } from '../price-summary/PriceSummary';
import { useReport } from '../reports/useReport';
import { SortControl } from '../sorting/SortControl';
import { useTransactionSorting } from '../sorting/useSorting';
import {
  chartIntervalAtom,
  currentTransactionFiltersAtom,
  isLandedProjectAtom,
  medianPriceChartAtom,
  medianPriceResultAtom,
  shownProjectAtom,
  transactionProjectAtom,
  transactionsResultAtom,
  useQuery,
} from '../state';
import { useFormatters } from '../useFormatters';
import { usePeriodText } from '../usePeriodText';
import { useTexts } from '../useTexts';
import { Transactions } from './Transactions';
import { useTransactions } from './useTransactions';

/** What was paid in one project, and how that compares. */
export function KelpioTransactions() {
  const { spacing } = useTessel();
  const t = useTexts();
  const { formatCount } = useFormatters();
  // The project name can be missing when the search was for a place alone. The place then serves
  // as the title, and the line beneath the title is left out.
  const { projectName, city, state } = useAtomValue(shownProjectAtom);
  // Picks the filter bar here; the list reads the same atom to decide which facts a sale shows.
  const isLanded = useAtomValue(isLandedProjectAtom);
  const period = usePeriodText(useAtomValue(currentTransactionFiltersAtom));
  const sorting = useTransactionSorting();
  const { downloadReport, isLoading: isReporting } = useReport();
  // The search number goes up with the first answer of a new search, which remounts the list at
  // page 1. A further page of the same search keeps the number, so the agent stays on the page
  // that is open.
  const transactions = useTransactions();
  // Starts the query again, for when there is nothing to show. Once rows are there, the banner
  // calls fetchMore instead.
  const retry = useSetAtom(transactionsResultAtom);
  const { data, totalCount, error, fetchMore } = transactions;
  // Decides where a failure is shown. Without rows the error goes to the list, in whose place it
  // can stand; with rows the list gets no error and keeps them, and a banner beneath tells that
  // only the further page failed.
  const hasRows = data.length > 0;
  const place = placeText(city, state);
  const layout = useRef<KelpioLayoutHandle>(null);
  // A ref and not state: the position is needed only when a page is turned, and measuring it
  // should not render the screen again.
  const listTop = useRef(0);

  return (
    <KelpioLayout ref={layout} subject={[projectName, city, state].join()}>
      <View style={{ gap: spacing('x4') }}>
        <View style={{ gap: spacing('x1'), paddingHorizontal: spacing('x4') }}>
          <Text typography="title/s" role="heading">
            {toTitleCase(projectName) || place}
          </Text>
          {projectName && <Text typography="body/s">{place}</Text>}
          <Text typography="body/s" color="text/active/secondary">
            {period}
          </Text>
          <CarriedFilters />
        </View>
        {isLanded ? <LandedTransactionFilterBar /> : <TransactionFilterBar />}
        <Button
          type="secondary"
          loading={isReporting}
          onPress={downloadReport}
          style={{ marginHorizontal: spacing('x4') }}
        >
          <Button.Text>{t('report.download')}</Button.Text>
        </Button>
        <MarketComparison />
        <View
          onLayout={({ nativeEvent }) => {
            // Measured at each layout, since the filters and charts above can change their height
            // and move the list. Turning a page scrolls back to here, to the heading of the list.
            listTop.current = nativeEvent.layout.y;
          }}
          style={[styles.line, { gap: spacing('x3'), paddingHorizontal: spacing('x4') }]}
        >
          <View style={styles.title}>
            <Text typography="label/l" role="heading">
              {t('table.title')}
            </Text>
            {hasRows && (
              <Text typography="body/xs" color="text/active/secondary">
                {t('table.transactions', { count: totalCount, number: formatCount(totalCount) })}
              </Text>
            )}
          </View>
          <SortControl {...sorting} />
        </View>
        <View style={{ paddingHorizontal: spacing('x4') }}>
          <DataSourceLink />
        </View>
        <Transactions
          key={transactions.search}
          data={data}
          isLoading={transactions.isLoading}
          error={hasRows ? undefined : error}
          onFetchMore={fetchMore}
          onPageChange={() => layout.current?.scrollTo(listTop.current)}
          onRetry={retry}
        />
        {hasRows && !!error && (
          <Banner
            variant="error"
            title={t('errorState.title')}
            body={t('table.moreFailed')}
            primaryAction={{ label: t('errorState.refresh'), onPress: fetchMore }}
            style={{ marginHorizontal: spacing('x4') }}
          />
        )}
      </View>
    </KelpioLayout>
  );
}

/**
 * The title takes the room that is left, which keeps the sort control at the far edge.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flex: 1 },
});

/** What narrowed the list that the project was found in, and holds for its sales as well. */
function CarriedFilters() {
  const t = useTexts();
  const texts = useChoiceTexts();
  // The project as it was opened, with the choices it was found by, whereas the heading above
  // reads shownProjectAtom.
  const project = useAtomValue(transactionProjectAtom);
  // Landed projects have filters of their own for the others.
  const sections = useAtomValue(isLandedProjectAtom)
    ? ['price']
    : ['price', 'buildingType', 'tenure'];
  // A section without a text function, or whose choice gives no text, drops out. Two that remain
  // are joined with a dot into one sentence.
  const choices = sections.map((id) => texts[id]?.(project)).filter(Boolean);
  // Nothing was narrowed, so no empty line takes up a gap in the heading.
  if (choices.length === 0) return null;
  return (
    <Text typography="body/s" color="text/active/secondary">
      {t('table.fromSearch', { choices: choices.join(' · ') })}
    </Text>
  );
}

/** The prices of a project beside those of its city and its state. */
function MarketComparison() {
  const { spacing } = useTessel();
  const t = useTexts();
  // Months go without a note. Any other interval is named above the charts by a key that ends in
  // its value, so a new interval needs a text of its own.
  const interval = useAtomValue(chartIntervalAtom);
  const { data: charts, isLoading, error } = useQuery(medianPriceChartAtom);
  // The charts are read from one atom, but a retry is set on another, the one with the median
  // price result.
  const retry = useSetAtom(medianPriceResultAtom);
  // The list beneath says that nothing was sold.
  if (charts?.price.data.length === 0) return null;
  // Charts that have not come yet get past the check above, because undefined is not 0. Loading
  // and failure are thus left to KelpioDataState, and only an answer without prices hides the
  // whole section.
  return (
    <KelpioDataState isLoading={isLoading} error={error} onRetry={retry}>
      {charts && (
        <View style={{ gap: spacing('x6'), paddingHorizontal: spacing('x4') }}>
          {interval !== 'MONTH' && (
            <Text typography="body/s" color="text/active/secondary">
              {t(`table.charts.interval.${interval}`)}
            </Text>
          )}
          <PriceSummary />
          <KelpioProjectsCharts chartData={charts} />
        </View>
      )}
    </KelpioDataState>
  );
}
