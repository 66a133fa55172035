/*
 * Shows the price summary and the charts of a project from two queries, the median price result
 * and the chart data made for drawing. Loading and error follow the chart query, while a retry is
 * set on the result. An answer without chart points removes the section.
 */
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useAtomValue, useSetAtom } from 'jotai';
import { View } from 'react-native';
import { KelpioProjectsCharts } from '../charts/KelpioProjectsCharts';
import { KelpioDataState } from '../data-state';
import { PriceSummary } from '../price-summary/PriceSummary';
import { chartIntervalAtom, medianPriceChartAtom, medianPriceResultAtom, useQuery } from '../state';
import { useTexts } from '../useTexts';

/** The prices of a project beside those of its city and its state. */
export function MarketComparison() {
  const { spacing } = useTessel();
  const t = useTexts();
  const interval = useAtomValue(chartIntervalAtom);
  // Handed on to the summary. Nothing is drawn until both this and the charts are there, as the
  // two queries are read separately.
  const { data: prices } = useQuery(medianPriceResultAtom);
  const { data: charts, isLoading, error } = useQuery(medianPriceChartAtom);
  const retry = useSetAtom(medianPriceResultAtom);
  // The list beneath says that nothing was sold.
  if (charts?.price.data.length === 0) return null;
  // Reached also while the charts are undefined, so that loading and errors still have a place.
  return (
    <KelpioDataState isLoading={isLoading} error={error} onRetry={retry}>
      {prices && charts && (
        <View style={{ gap: spacing('x6'), paddingHorizontal: spacing('x4') }}>
          {interval !== 'MONTH' && (
            <Text typography="body/s" color="text/active/secondary">
              {t(`table.charts.interval.${interval}`)}
            </Text>
          )}
          <PriceSummary prices={prices} />
          <KelpioProjectsCharts chartData={charts} />
        </View>
      )}
    </KelpioDataState>
  );
}
