import { useTessel } from '@tessel/theme';
import { useAtomValue } from 'jotai';
import { View } from 'react-native';
import type { MedianPrices } from '../charts/BuildMedianPriceChartUseCase';
import { shortMonth } from '../dates';
import { Explanation } from '../Explanation';
import { toTitleCase } from '../formatting';
import { shownProjectAtom } from '../state';
import { trendOf } from '../trending/TrendRow';
import { useFormatters } from '../useFormatters';
import { useTexts } from '../useTexts';
import { PriceCard } from './PriceCard';
import { priceFigures } from './priceFigures';

/** What a home costs there now. */
export function PriceSummary({ prices }: { prices: MedianPrices }) {
  const { spacing } = useTessel();
  const t = useTexts();
  const { formatCurrency } = useFormatters();
  const { projectName, city, state } = useAtomValue(shownProjectAtom);
  const names = { project: projectName, city, state };
  return (
    <View style={{ gap: spacing('x3') }}>
      {(['price', 'psf'] as const).map((kind) => {
        const figures = priceFigures(prices, kind);
        if (!figures) return null;
        const { median, low, high, change } = figures;
        const months = [...new Set([figures.from, figures.to].map(shortMonth))].join(' - ');
        return (
          <PriceCard
            key={kind}
            data={{
              id: kind,
              trend: trendOf(change ?? 0),
              title: t(`summary.${kind}`, { place: toTitleCase(names[figures.place]), months }),
              value: formatCurrency(median),
              changePercent: change === undefined ? undefined : `${Math.abs(change)}%`,
              bounds: [
                ['table.charts.tooltip.25th', low] as const,
                ['table.charts.tooltip.75th', high] as const,
              ].flatMap(([label, price]) =>
                price ? { label: t(label), value: formatCurrency(price) } : [],
              ),
            }}
          />
        );
      })}
      <Explanation title={t('summary.explanation.title')}>
        {() => t('summary.explanation.text')}
      </Explanation>
    </View>
  );
}
