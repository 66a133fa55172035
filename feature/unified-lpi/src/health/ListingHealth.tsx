import { useTranslate } from '@core/i18n';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useMemo } from 'react';
import { View } from 'react-native';
import { TAB_IDS } from '../constants';
import { formatISODateForCurrentLocale, getRelativeTimeFromNow, lpiDateFormatType } from '../dates';
import { usePage } from '../screen/PageContext';
import {
  useIsDeskoraLcaAppEnabled,
  useListingRatingDateRange,
  useListingRatingResult,
  useReloadNumbers,
  useUnifiedLPIConfig,
  useUnifiedLPIUIState,
} from '../state';
import { UnifiedLPITranslation } from '../UnifiedLPITranslation';
import { ListingInsightsCard, type ListingInsightsCardProps } from './ListingInsightsCard';

/** The rating of the listing. Its competitors are on a tab further down the page. */
export function ListingHealth() {
  const { locale } = useUnifiedLPIConfig();
  const { lpiData, setSelectedTabId } = useUnifiedLPIUIState();
  const result = useListingRatingResult();
  const reload = useReloadNumbers();
  const hasTabs = useIsDeskoraLcaAppEnabled();
  const { scrollToTabs } = usePage();
  const seeCompetitors = () => {
    setSelectedTabId(TAB_IDS.MARKET);
    scrollToTabs(); // also when theirs is selected already
  };
  const caption = useListingHealthCaption({
    locale,
    dateRange: useListingRatingDateRange(),
    ingestedAt: lpiData?.ingestedAt ?? '',
  });
  const rating = result?.status === 'success' ? result.data : undefined;

  return (
    <ListingHealthSection
      {...caption}
      variant={rating?.listingCardVariant}
      competitorsCount={rating?.competitorsCount}
      onRetry={result?.status === 'failure' ? reload : undefined}
      onSeeCompetitors={hasTabs ? seeCompetitors : undefined}
    />
  );
}

const formatListingHealthDateRange = (startDate: string, endDate: string, locale: string) =>
  [startDate, endDate]
    .map((day) => formatISODateForCurrentLocale(day, lpiDateFormatType, locale))
    .join(' - ');

interface Input {
  locale: string;
  dateRange: { startDate?: string; endDate?: string };
  /** When the data was last refreshed; may be empty. */
  ingestedAt: string;
}

/** Which days a rating covers, and how new it is. */
function useListingHealthCaption({ locale, dateRange, ingestedAt }: Input) {
  const { startDate, endDate } = dateRange;
  const dateRangeText =
    startDate && endDate ? formatListingHealthDateRange(startDate, endDate, locale) : '';
  const lastUpdatedText = ingestedAt ? getRelativeTimeFromNow(ingestedAt, locale) : '';
  return useMemo(() => ({ dateRangeText, lastUpdatedText }), [dateRangeText, lastUpdatedText]);
}

function ListingHealthSection(card: ListingInsightsCardProps) {
  const { color, spacing } = useTessel();
  const t = useTranslate(UnifiedLPITranslation.namespace);
  return (
    <View
      testID="listing-health-section"
      style={{
        padding: spacing('x4'),
        gap: spacing('x3'),
        backgroundColor: color('fill/neutral/primary'),
      }}
    >
      <Text typography="label/m">{t('unifiedLPI.listing_health.title')}</Text>
      <ListingInsightsCard {...card} />
    </View>
  );
}
