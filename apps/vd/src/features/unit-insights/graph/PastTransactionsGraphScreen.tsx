import { useScreenEnd } from '@core/navigation';
import { useFocusEffect } from '@react-navigation/native';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { LoadingContent } from '@vd/kit/LoadingContent';
import { ServerErrorView } from '@vd/kit/ServerErrorView';
import dayjs from 'dayjs';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { Choice } from '../components/Choice';
import { UnitInsightsNoTransactionsScreen } from '../components/UnitInsightsNoTransactionsScreen';
import { useProjectDetails } from '../details/useProjectDetails';
import { useHalden } from '../queries/useHalden';
import { useHaldenTransactionAggregation } from '../queries/useHaldenTransactionAggregation';
import { useLoad } from '../queries/useLoad';
import {
  ChartType,
  IntentType,
  ScreenType,
  TransactionAggregationPeriodSg,
  TransactionTypeSg,
} from '../store/chartCodes';
import { DateRange } from '../store/DateRange';
import type { GraphMonth, MonthlyTrend } from '../store/records';
import { useUnitInsightsData } from '../store/UnitInsightsData';
import { graphWindow } from './graphWindow';
import { keyOf, titleOfMeasure } from './measures';
import { PastTransactionsGraph } from './PastTransactionsGraph';

/** How the transactions of a project went over the years. */
export const PastTransactionsGraphScreen = observer(() => {
  const store = useUnitInsightsData();
  const { status, retry } = usePastTransactionGraphData();
  const { formatMessage } = useLocalize();
  const { color, spacing } = useTessel();

  useFocusEffect(useCallback(() => () => store.setScreenType(ScreenType.HistoricalCard), [store]));

  const textOf = (measure: string) =>
    formatMessage({ id: `unit_insights.past_transactions.${measure}` });
  return (
    <ScrollView
      contentContainerStyle={useScreenEnd({
        flexGrow: 1,
        gap: spacing('x5'),
        padding: spacing('x4'),
      })}
      style={{ backgroundColor: color('fill/neutral/secondary') }}
    >
      <PastTransactionTitle />
      <Choice
        options={{
          [ChartType.MedianPsf]: textOf('psf'),
          [ChartType.MedianPrice]: textOf('price'),
          [ChartType.TransactionCount]: textOf('count'),
        }}
        chosen={store.chartType}
        onChoose={store.setChartType}
      />
      {status === 'loading' && <LoadingContent />}
      {status === 'failed' && <ServerErrorView onPressTryAgain={retry} />}
      {status === 'shown' &&
        (store.graphData.length > 0 ? (
          <PastTransactionsGraph />
        ) : (
          <UnitInsightsNoTransactionsScreen dateLabel={DateRange.Past5Years} />
        ))}
    </ScrollView>
  );
});
PastTransactionsGraphScreen.displayName = 'PastTransactionsGraphScreen';

const mostSizes = 6;
const period = TransactionAggregationPeriodSg.Last5Year;
const years = /^LAST_(\d+)_YEAR$/.exec(period)?.[1] ?? '';

/** Loads how homes of the chosen type went, size by size. For observing components. */
function usePastTransactionGraphData() {
  const store = useUnitInsightsData();
  const { getUnitMetaData } = useHalden();
  const { getTransactionAggregationData } = useHaldenTransactionAggregation();
  const { projectId, postalCode } = useProjectDetails();
  const { intentType, projectInsightsBedBath } = store;
  const { bed, bath } = projectInsightsBedBath;

  const isSale = intentType === IntentType.Sale;
  const homes = {
    propertyIdVando: projectId,
    bedrooms: bed,
    ...(isSale && bath && { bathrooms: Number(bath) }),
  };

  const fetchSizes = async () => {
    const { salesMetadataSG, rentalMetadataSG } = await getUnitMetaData(homes, intentType);
    return (isSale ? salesMetadataSG : rentalMetadataSG)?.metadata?.areaSqft ?? [];
  };

  /** One after the other. Nothing is shown of a graph of which a part has failed. */
  const fetchGraphData = async (sizes: readonly number[], isWanted: () => boolean) => {
    const type = isSale ? TransactionTypeSg.Sales : TransactionTypeSg.Rentals;
    const trends = [];
    for (const size of sizes.slice(0, mostSizes)) {
      const { overallAggregation } = await getTransactionAggregationData(
        { ...homes, areaSqft: size },
        period,
        type,
        ScreenType.GraphScreen,
      );
      if (!isWanted()) return;
      trends.push({ size, trend: overallAggregation?.trend?.monthlyTrend ?? [] });
    }
    store.setGraphData(buildGraphMonths(trends));
  };

  const loading = useLoad(
    async (isWanted) => {
      // What is there may be of other homes.
      store.setGraphData([]);
      if (!projectId) throw new Error('There is no project.');
      const sizes = await fetchSizes();
      if (!isWanted()) return;
      if (isSale) store.setSalesAreaSqftMetaData(sizes);
      else store.setRentalAreaSqftMetaData(sizes);
      await fetchGraphData(sizes, isWanted);
    },
    [postalCode, intentType, homes],
  );

  useEffect(() => {
    store.setScreenType(ScreenType.GraphScreen);
    store.setYears(years);
  }, [store]);

  return loading;
}

const formatDateFromMonthYear = (month: number, year: number) =>
  dayjs(new Date(year, month - 1)).format('MMM YY');

interface SizeTrend {
  size: number;
  trend: readonly MonthlyTrend[];
}

/** Puts the trends of all sizes together, month by month. */
export function buildGraphMonths(trends: readonly SizeTrend[]): GraphMonth[] {
  const months = new Map<number, GraphMonth>();
  for (const { size, trend } of trends) {
    for (const { month, year, psf, transactedPrice, transactionCount } of trend) {
      const time = year * 12 + month;
      const record = months.get(time) ?? { monthNames: formatDateFromMonthYear(month, year) };
      months.set(time, record);
      if (!psf?.median || psf.median <= 0) continue;
      record[keyOf(size, ChartType.MedianPsf)] = psf.median;
      record[keyOf(size, ChartType.TransactionCount)] = transactionCount ?? 0;
      record[keyOf(size, ChartType.MedianPrice)] = transactedPrice?.median ?? 0;
    }
  }
  return [...months].sort(([one], [other]) => one - other).map(([, record]) => record);
}

/** Says what the graph measures, and of which homes. */
const PastTransactionTitle = observer(() => {
  const { chartType, intentType, projectInsightsBedBath, years } = useUnitInsightsData();
  const { formatMessage } = useLocalize();
  const { spacing } = useTessel();
  const { bed, bath } = projectInsightsBedBath;
  const isSale = intentType === IntentType.Sale;
  const title = formatMessage(
    { id: 'unit_insights.project_detail.project_details.past_transactions.title' },
    {
      projectTitle: titleOfMeasure(chartType),
      bed: bed === '0' ? 'Studio' : bed && `${bed} Bed`,
      bath: bath && isSale ? `${bath} Bath ` : '',
      years,
    },
  );
  return (
    <View style={{ width: 0.8 * graphWindow.width }}>
      <Text
        role="heading"
        typography="label/s"
        color="text/active/secondary"
        style={{ fontSize: spacing('x4') }}
      >
        {/* Rooms that are not chosen leave their blanks. */}
        {title.replace(/ {2,}/g, ' ')}
      </Text>
      <Text typography="caption/s">
        {formatMessage({ id: isSale ? 'filters.type_sale' : 'filters.type_rent' })}
      </Text>
    </View>
  );
});
PastTransactionTitle.displayName = 'PastTransactionTitle';
