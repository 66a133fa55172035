import { useScreenEnd } from '@core/navigation';
import { IconButton } from '@tessel/button';
import { Icon } from '@tessel/icon';
import { InfoCircleTooltipOutline } from '@tessel/icons';
import { Text } from '@tessel/text';
import { LoadingContent } from '@vd/kit/loading-content';
import { ServerErrorView } from '@vd/kit/server-error-view';
import { useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { observer } from 'mobx-react-lite';
import { useEffect, useLayoutEffect } from 'react';
import { DeviceEventEmitter, ScrollView, View } from 'react-native';
import { FeedbackPrompt } from './feedback/FeedbackPrompt';
import { ListingPerformanceInsights } from './graph/ListingPerformanceInsights';
import { OverviewCard } from './overview/OverviewCard';
import { OverviewExplainerModal } from './overview/OverviewExplainerModal';
import {
  useListingPerformanceOverview,
  useListingPerformanceUpdates,
} from './overview/usePerformanceData';
import { DatePickerButton } from './period/DatePickerButton';
import { DatePickerModal } from './period/DatePickerModal';
import { PriceInsights } from './price/PriceInsights';
import { RecommendedActions } from './price/RecommendedActions';
import { usePriceInsightsFetch } from './price/usePriceInsightsFetch';
import { usePriceInsightsInfo } from './price/usePriceInsightsInfo';
import { OverviewCards } from './store/performanceCodes';
import { getRelativeTimeFromNow } from './store/performanceDates';
import { useListingPerformanceStyles } from './styles';
import { Coachmark } from './tour/Coachmark';
import { useTour } from './tour/useTour';
import { usePerformanceEvent } from './usePerformanceEvent';

interface ListingPerformanceScreenProps {
  route: { params: { listingId: number | string } };
}

/** How one of the agent's listings performs. */
export const ListingPerformanceScreen = observer(({ route }: ListingPerformanceScreenProps) => {
  const store = useStore().listingPerformanceInsightsService;
  const listingId = String(route.params.listingId);

  useLayoutEffect(() => {
    store.resetListingPerformanceData();
    store.setListingId(listingId);
  }, [store, listingId]);

  // Nothing is asked, and no number shown, before the store has turned to this listing.
  return store.data.listingId === listingId ? <Performance key={listingId} /> : null;
});

const Performance = observer(() => {
  const store = useStore().listingPerformanceInsightsService;
  const { performanceScreen: styles } = useListingPerformanceStyles();
  const { formatMessage, locale } = useLocalize();
  const { dateRange, listingId } = store.data;
  const { startDate, endDate } = dateRange;
  const { refetch } = useListingPerformanceOverview({ start_date: startDate, end_date: endDate });
  const updatesPeriod = { fromDate: startDate, toDate: endDate };
  useListingPerformanceUpdates(updatesPeriod);

  const sendPerformanceEvent = usePerformanceEvent();
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each listing
  useEffect(() => sendPerformanceEvent('LpiLanding'), []);

  const { title, description, showAdjustPriceRecAction } = usePriceInsightsInfo();
  const fetchPriceInsights = usePriceInsightsFetch(listingId);

  // Without a network, nothing of the screen was read.
  const tryAgain = () => {
    refetch();
    store.fetchListingPerformanceUpdates(updatesPeriod);
    fetchPriceInsights();
  };

  const overview = store.listingPerformanceOverviewResponse;
  const { error, loading, success } = store.listingPerformanceOverviewStatus;
  useTour(success && store.listingPriceInsightsStatus.loaded);
  const counts = {
    [OverviewCards.Impressions]: overview.totalImpressions,
    [OverviewCards.Views]: overview.totalViews,
    [OverviewCards.Leads]: overview.totalLeads,
  };

  return (
    <ScrollView
      style={styles.container}
      contentContainerStyle={useScreenEnd(styles.content)}
      scrollEventThrottle={16}
      // On a small phone the tour ends below the fold, and goes on once the agent gets there.
      onScroll={({ nativeEvent }) =>
        DeviceEventEmitter.emit('globalScroll', nativeEvent.contentOffset)
      }
    >
      <View style={styles.header}>
        <Coachmark step={1}>
          <DatePickerButton />
        </Coachmark>
        <IconButton
          aria-label={formatMessage({ id: 'listing_performance.about_these_numbers' })}
          onPress={() => {
            sendPerformanceEvent('LearnMoreClick');
            store.show({ showOverviewExplainerModal: true });
          }}
        >
          <Icon icon={InfoCircleTooltipOutline} />
        </IconButton>
      </View>
      {error !== undefined && !loading ? (
        <ServerErrorView onPressTryAgain={tryAgain} />
      ) : (
        <>
          <Coachmark step={2}>
            <View role="tablist" style={styles.cards}>
              {Object.values(OverviewCards).map((cardType) => (
                <OverviewCard
                  key={cardType}
                  cardDetails={{
                    cardType,
                    title: formatMessage({ id: `listing_performance.${cardType}` }),
                    count: success ? counts[cardType] : undefined,
                  }}
                  onPress={() => sendPerformanceEvent('MetricClick', { metric: cardType })}
                />
              ))}
            </View>
          </Coachmark>
          {loading ? (
            <LoadingContent id="performance-loading" style={styles.loading} />
          ) : (
            <ListingPerformanceInsights />
          )}
          {!!overview.ingestedAt && (
            <Text typography="caption/xs" color="text/inactive/primary">
              {formatMessage(
                { id: 'listing_performance.updated' },
                { time: getRelativeTimeFromNow(overview.ingestedAt, locale) },
              )}
            </Text>
          )}
          <PriceInsights
            title={title}
            description={description}
            onPressTryAgain={fetchPriceInsights}
          />
          {showAdjustPriceRecAction && <RecommendedActions />}
          <FeedbackPrompt listingId={listingId} />
        </>
      )}
      <DatePickerModal />
      <OverviewExplainerModal />
    </ScrollView>
  );
});
