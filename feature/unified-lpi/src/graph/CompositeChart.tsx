import { useTranslate } from '@core/i18n';
import { Banner } from '@tessel/banner';
import { CHART_HEIGHT, Chart } from '@tessel/chart';
import { Text } from '@tessel/text';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';
import { CARD_TOTAL_KEY, OverviewCards } from '../constants';
import {
  useDailyLeadsResult,
  useLeadSplitResult,
  useOverviewResult,
  useReloadNumbers,
  useUnifiedLPIUIState,
} from '../state';
import { UnifiedLPICoachmark } from '../tour/UnifiedLPICoachmark';
import { UnifiedLPITranslation } from '../UnifiedLPITranslation';
import { useUnifiedLPIAnalytics } from '../useUnifiedLPIAnalytics';
import { LegendsSection } from './LegendsSection';
import { MetricPlot } from './MetricPlot';
import { metricLabelKeys } from './metricLabelKeys';
import { OverviewCardItem } from './OverviewCardItem';
import { useMarkedDays } from './useMarkedDays';

const stylesOf = oncePerTheme(({ spacing }) =>
  StyleSheet.create({
    // As high as the cards and the graph together, so that the page keeps its place.
    section: { minHeight: CHART_HEIGHT + 72, gap: spacing('x4') },
    loading: { height: CHART_HEIGHT + 72 },
    cards: { flexDirection: 'row', gap: spacing('x2') },
    noData: { height: CHART_HEIGHT, alignItems: 'center', justifyContent: 'center' },
    centred: { textAlign: 'center' },
  }),
);

/** The metrics of the period: their totals, and the days of the chosen one. */
export function CompositeChart() {
  const styles = stylesOf(useTessel());
  const t = useTranslate(UnifiedLPITranslation.namespace);
  const { selectedCard, chartData, setShowOverviewExplainerModal } = useUnifiedLPIUIState();
  const { trackLearnMoreClick } = useUnifiedLPIAnalytics();
  const explain = () => {
    trackLearnMoreClick();
    setShowOverviewExplainerModal(true);
  };
  const reload = useReloadNumbers();
  const days = useMarkedDays();
  const overview = useOverviewResult();
  const results = [overview, useLeadSplitResult()];
  const dailyLeads = useDailyLeadsResult();
  const daily = selectedCard === OverviewCards.Leads ? dailyLeads : overview;

  if (results.some((result) => !result || result.status === 'loading')) {
    return (
      <View style={styles.loading}>
        <Chart isLoading />
      </View>
    );
  }
  const hasFailed = [...results, daily].some((result) => result?.status === 'failure');

  return (
    <Chart style={styles.section}>
      {hasFailed && (
        <Banner
          variant="error"
          title={t('numbers.error_title')}
          body={t('error.subtitle')}
          primaryAction={{ label: t('error.retry'), onPress: reload }}
        />
      )}
      {overview?.status === 'success' && (
        <>
          <UnifiedLPICoachmark step={2}>
            <Chart.Summary style={styles.cards}>
              {Object.values(OverviewCards).map((type) => (
                <OverviewCardItem key={type} id={metricLabelKeys[type]} type={type} />
              ))}
            </Chart.Summary>
          </UnifiedLPICoachmark>
          {chartData.isDataAvailable && daily?.status === 'success' ? (
            <>
              <UnifiedLPICoachmark step={3} arrowDirection="down">
                <MetricPlot days={days} label={t(metricLabelKeys[selectedCard])} />
              </UnifiedLPICoachmark>
              <LegendsSection days={days} />
            </>
          ) : (
            daily?.status !== 'failure' && (
              <View style={styles.noData}>
                {!overview.data[CARD_TOTAL_KEY[selectedCard]] && (
                  <Text typography="body/s" color="text/active/secondary" style={styles.centred}>
                    {t('numbers.none')}
                  </Text>
                )}
              </View>
            )
          )}
        </>
      )}
      <Chart.Footer>
        <Text
          typography="caption/xs"
          underline
          accessibilityRole="button"
          onPress={explain}
          style={styles.centred}
        >
          {t('explainer.open')}
        </Text>
      </Chart.Footer>
    </Chart>
  );
}
