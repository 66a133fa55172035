import { useTessel } from '@tessel/theme';
import { useAtomValue, useSetAtom } from 'jotai';
import { View } from 'react-native';
import { KelpioDataState } from '../data-state/KelpioDataState';
import { formatMonths } from '../dates';
import { Explanation } from '../Explanation';
import { toTitleCase } from '../formatting';
import {
  currentTransactionFiltersAtom,
  priceQuartersAtom,
  shownProjectAtom,
  useQuery,
} from '../state';
import { trendOf } from '../trending/TrendRow';
import { useFormatters } from '../useFormatters';
import { useTexts } from '../useTexts';
import { PriceCard } from './PriceCard';
import { priceFigures } from './priceFigures';

/** What a home costs there now. */
export function PriceSummary() {
  const { spacing } = useTessel();
  const t = useTexts();
  const { formatCurrency } = useFormatters();
  const { projectName, city, state } = useAtomValue(shownProjectAtom);
  const names = { project: projectName, city, state };
  const dates = useAtomValue(currentTransactionFiltersAtom);
  const { data, isLoading, error } = useQuery(priceQuartersAtom);
  const retry = useSetAtom(priceQuartersAtom);
  if (!data) return <KelpioDataState isLoading={isLoading} error={error} onRetry={retry} />;
  return (
    <View style={{ gap: spacing('x3') }}>
      {(['price', 'psf'] as const).map((kind) => {
        const figures = priceFigures(data.quarters, dates, kind);
        if (!figures) return null;
        const { median, low, high, change } = figures;
        const months = formatMonths(figures.from, figures.to);
        return (
          <PriceCard
            key={kind}
            data={{
              id: kind,
              trend: change && trendOf(change.percent),
              title: t(`summary.${kind}`, { place: toTitleCase(names[data.level]), months }),
              value: formatCurrency(median),
              change:
                change &&
                t('summary.change', {
                  percent: Math.abs(change.percent),
                  months: formatMonths(...change.since),
                }),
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
