import { getDayNames, useTranslate } from '@core/i18n';
import type { BuyerSearchWindow } from '@core/services/agent-insights';
import { Banner } from '@tessel/banner';
import { Text } from '@tessel/text';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Breakdown } from '../breakdown/Breakdown';
import { BULLET, OverviewCards } from '../constants';
import { FeedbackModal } from '../feedback/FeedbackModal';
import { GiveFeedback } from '../feedback/GiveFeedback';
import { UnifiedLPIGraph } from '../graph/UnifiedLPIGraph';
import { DatePickerButton } from '../period/DatePickerButton';
import { DatePickerModal } from '../period/DatePickerModal';
import {
  useBuyerSearchRecommendations,
  useKeepBreakdownDataSubscribed,
  useUnifiedLPIConfig,
  useUnifiedLPIUIState,
} from '../state';
import { UnifiedLPICoachmark } from '../tour/UnifiedLPICoachmark';
import { useCoachmarkStep } from '../tour/useCoachmarks';
import { UnifiedLPITranslation } from '../UnifiedLPITranslation';
import { OverviewExplainerSheet } from './OverviewExplainerSheet';

/** Of the tour. */
const breakdownStep = 4;

/** The numbers of the listing, what they are made of, and what the agent thinks of them. */
export function UnifiedLPIOverviewTab() {
  const { color, spacing } = useTessel();
  const { selectedCard, setSelectedCard, showFeedbackModal, setShowFeedbackModal } =
    useUnifiedLPIUIState();
  useKeepBreakdownDataSubscribed();

  // The impressions have no breakdown: there, the tour would end before its last step.
  const { isActiveStep: isBreakdownExplained } = useCoachmarkStep(breakdownStep);
  const hasBreakdown = selectedCard !== OverviewCards.Impressions;
  useEffect(() => {
    if (isBreakdownExplained && !hasBreakdown) setSelectedCard(OverviewCards.Views);
  }, [isBreakdownExplained, hasBreakdown, setSelectedCard]);

  return (
    <View style={{ gap: spacing('x6'), backgroundColor: color('fill/neutral/secondary') }}>
      <UnifiedLPIListingStats />
      {hasBreakdown && (
        <UnifiedLPICoachmark step={breakdownStep} arrowDirection="down">
          <Breakdown />
        </UnifiedLPICoachmark>
      )}
      <View>
        <GiveFeedback />
        <FeedbackModal
          isVisible={showFeedbackModal}
          onRequestClose={() => setShowFeedbackModal(false)}
        />
      </View>
    </View>
  );
}

const stylesOf = oncePerTheme(({ spacing }) =>
  StyleSheet.create({
    section: { gap: spacing('x4') },
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: spacing('x2'),
    },
    title: { flexShrink: 1 },
  }),
);

/** The numbers of the listing over the chosen period. */
function UnifiedLPIListingStats() {
  const styles = stylesOf(useTessel());
  const t = useTranslate(UnifiedLPITranslation.namespace);
  return (
    <View style={styles.section}>
      <View style={styles.header}>
        <Text typography="label/m" style={styles.title}>
          {t('numbers.title')}
        </Text>
        <DatePickerButton />
      </View>
      <InfoBanner />
      <UnifiedLPIGraph />
      <DatePickerModal />
      <OverviewExplainerSheet />
    </View>
  );
}

/** When buyers search for listings like this one. */
function InfoBanner() {
  const { spacing } = useTessel();
  const t = useTranslate(UnifiedLPITranslation.namespace);
  const { isBuyerSearchEnabled, locale } = useUnifiedLPIConfig();
  const { selectedCard } = useUnifiedLPIUIState();
  const recommendations = useBuyerSearchRecommendations();
  const isShown =
    isBuyerSearchEnabled &&
    selectedCard === OverviewCards.Impressions &&
    recommendations.length > 0;
  if (!isShown) return null;

  return (
    <Banner
      title={t('unifiedLPI.impressions_banner.title')}
      body={
        <View style={{ gap: spacing('x2') }}>
          <Text typography="body/xs">{t('unifiedLPI.impressions_banner.intro')}</Text>
          {recommendations.map((item, index) => (
            <View key={[item.dayOfWeek, item.startTime, index].join('-')} style={styles.item}>
              <Text typography="body/xs" style={{ width: spacing('x2') }}>
                {BULLET}
              </Text>
              <Text typography="body/xs" style={styles.text}>
                {formatItem(item, locale)}
              </Text>
            </View>
          ))}
          <Text typography="body/xs">{t('unifiedLPI.impressions_banner.outro')}</Text>
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  item: { flexDirection: 'row', gap: 8 },
  text: { flex: 1 },
});

/** As "Tuesday, 20:00 - 22:00". The service names the day in English. */
function formatItem({ dayOfWeek, startTime, endTime }: BuyerSearchWindow, locale: string) {
  const day = getDayNames(locale)[getDayNames('en').indexOf(dayOfWeek)] ?? dayOfWeek;
  return `${day}, ${[startTime, endTime].filter(Boolean).join(' - ')}`;
}
