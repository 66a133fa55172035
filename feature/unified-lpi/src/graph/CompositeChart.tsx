import { useTranslate } from '@core/i18n';
import { formatNumber } from '@core/i18n/format';
import { succeededOr } from '@core/result';
import { Banner } from '@tessel/banner';
import { CHART_HEIGHT, Chart } from '@tessel/chart';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';
import {
  CARD_TOTAL_KEY,
  CARD_TYPE_TO_METRIC,
  OverviewCards,
  type OverviewCardType,
} from '../constants';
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
import { graphMarkNames, graphMarks, LINE_COLOR } from './graphMarks';
import { LegendAndLabel, renderLegendIcon } from './legendIcons';
import { MetricPlot } from './MetricPlot';
import { metricLabelKeys } from './metricLabelKeys';
import { type MarkedDays, useMarkedDays } from './useMarkedDays';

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

/** Names the line, and what is marked along it in this period. */
function LegendsSection({ days }: { days: MarkedDays }) {
  const t = useTranslate(UnifiedLPITranslation.namespace);
  const bgColor = useTessel().color('fill/neutral/secondary');
  const { selectedCard } = useUnifiedLPIUIState();
  const marks = graphMarkNames.filter((name) => days.some((day) => day.has(name)));
  const entries = [
    { labelKey: metricLabelKeys[selectedCard], color: LINE_COLOR, icon: 'solid-line' },
    ...marks.map((name) => ({
      ...graphMarks[name],
      icon: graphMarks[name].barWidth ? 'outline-box' : 'circle',
    })),
  ];

  return (
    <View style={styles.legends}>
      {entries.map(({ labelKey, color, icon }) => (
        <View key={labelKey} style={styles.half}>
          <LegendAndLabel legend={renderLegendIcon({ icon, color, bgColor })} label={t(labelKey)} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  legends: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 8 },
  half: { width: '50%' },
});

interface OverviewCardItemProps {
  /** Of the card's title. */
  id: string;
  type: OverviewCardType;
  onPress?: () => void;
}

function OverviewCardItem({ id, type, onPress }: OverviewCardItemProps) {
  const t = useTranslate(UnifiedLPITranslation.namespace);
  const overview = succeededOr(useOverviewResult(), null);
  const leadSplit = succeededOr(useLeadSplitResult(), null);
  const count =
    type === OverviewCards.Leads ? leadSplit?.totalLeads : overview?.[CARD_TOTAL_KEY[type]];
  return (
    <OverviewCard
      cardDetails={{ cardType: type, title: t(id), count: count ?? 0 }}
      onPress={onPress}
    />
  );
}

interface OverviewCardProps {
  cardDetails: { cardType: OverviewCardType; title: string; count: number };
  onPress?: () => void;
}

/** The total of a metric. A press shows its days on the graph. */
function OverviewCard({ cardDetails: { cardType, title, count }, onPress }: OverviewCardProps) {
  const { spacing } = useTessel();
  const { selectedCard, setSelectedCard } = useUnifiedLPIUIState();
  const { trackMetricClick, trackViewTrendBreakdownClick } = useUnifiedLPIAnalytics();
  const isSelected = cardType === selectedCard;

  const press = () => {
    const metric = CARD_TYPE_TO_METRIC[cardType];
    trackMetricClick({ metric });
    if (cardType !== OverviewCards.Impressions) trackViewTrendBreakdownClick({ metric });
    setSelectedCard(cardType);
    onPress?.();
  };

  return (
    <Surface.Pressable
      accessibilityRole="button"
      aria-selected={isSelected}
      backgroundColor={isSelected ? 'fill/neutral/primary' : 'surface'}
      borderColor={isSelected ? 'border/active/primary' : 'border/neutral/primary'}
      borderWidth={1}
      borderRadius="large"
      onPress={press}
      style={[overviewCardItemStyles.card, { padding: spacing('x3') }]}
    >
      <Text
        typography="caption/xs"
        color="text/active/secondary"
        numberOfLines={1}
        testID={`overview-title-${cardType}`}
      >
        {title}
      </Text>
      <Text typography="label/m" numberOfLines={1} testID={`${cardType}-count`}>
        {formatNumber(count)}
      </Text>
    </Surface.Pressable>
  );
}

const overviewCardItemStyles = StyleSheet.create({ card: { flex: 1 } });
