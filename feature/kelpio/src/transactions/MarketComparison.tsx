import { useTessel } from '@tessel/theme';
import { useSetAtom } from 'jotai';
import { View } from 'react-native';
import { KelpioProjectsCharts } from '../charts/KelpioProjectsCharts';
import { KelpioDataState } from '../data-state';
import { PriceSummary } from '../price-summary/PriceSummary';
import { medianPriceChartAtom, medianPriceResultAtom, useQuery } from '../state';

/** The prices of a project beside those of its city and its state. */
export function MarketComparison() {
  const { spacing } = useTessel();
  const { data: prices } = useQuery(medianPriceResultAtom);
  const { data: charts, isLoading, error } = useQuery(medianPriceChartAtom);
  const retry = useSetAtom(medianPriceResultAtom);
  // The list beneath says that nothing was sold.
  if (charts?.price.data.length === 0) return null;
  return (
    <KelpioDataState isLoading={isLoading} error={error} onRetry={retry}>
      {prices && charts && (
        <View style={{ gap: spacing('x6'), paddingHorizontal: spacing('x4') }}>
          <PriceSummary prices={prices} />
          <KelpioProjectsCharts chartData={charts} />
        </View>
      )}
    </KelpioDataState>
  );
}
