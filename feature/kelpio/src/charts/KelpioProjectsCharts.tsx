import { useTessel } from '@tessel/theme';
import { View } from 'react-native';
import { formatDecimal, formatMillions } from '../formatting';
import { useFormatters } from '../useFormatters';
import { useTexts } from '../useTexts';
import type { ChartSection } from './BuildMedianPriceChartUseCase';
import { MedianChart } from './MedianChart';

const formatWhole = (tick: number) => String(Math.round(tick));

interface Props {
  chartData: Record<'price' | 'psf' | 'transactions', ChartSection>;
}

export function KelpioProjectsCharts({ chartData }: Props) {
  const { spacing } = useTessel();
  const t = useTexts();
  const { formatCount, formatCurrency } = useFormatters();
  return (
    <View style={{ gap: spacing('x8') }}>
      <MedianChart
        title={t('table.charts.recordedTransactions')}
        yAxisLabel={t('table.charts.transactionsAxisLabel')}
        section={chartData.transactions}
        yTickFormat={formatWhole}
        format={formatCount}
      />
      <MedianChart
        title={t('table.charts.medianPrice')}
        yAxisLabel={t('table.card.currency')}
        section={chartData.price}
        yTickFormat={formatMillions}
        format={formatCurrency}
      />
      <MedianChart
        title={t('table.charts.medianPricePerSqft')}
        yAxisLabel={t('table.card.currency')}
        section={chartData.psf}
        yTickFormat={formatDecimal}
        format={formatCurrency}
      />
    </View>
  );
}
