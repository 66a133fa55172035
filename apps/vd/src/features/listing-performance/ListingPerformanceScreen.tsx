import { useScreenEnd } from '@core/navigation';
import { DatePickerCodes, OverviewCards } from '@core/services/agent-insights/performanceCodes';
import { Button, IconButton } from '@tessel/button';
import { Icon } from '@tessel/icon';
import { ChevronDownSmallOutline, InfoCircleTooltipOutline } from '@tessel/icons';
import { Text } from '@tessel/text';
import { ofMarket } from '@vd/base/constants/markets';
import { useLocalize } from '@vd/base/locale/useLocalize';
import {
  ActionLabel,
  Category,
  Event,
  SegmentActions,
} from '@vd/domain/analytics/insightsVocabulary';
import { useSegment } from '@vd/domain/analytics/useSegment';
import {
  getDateFromCode,
  getRelativeTimeFromNow,
} from '@vd/domain/listing/performance/performanceDates';
import { toolTipConfigMap } from '@vd/domain/listing/performance/toolTipConfigMap';
import { Storage } from '@vd/domain/storage/Storage';
import { useStore } from '@vd/domain/useStore';
import { useListingPerformanceStyles } from '@vd/kit/headers/listingPerformanceStyles';
import { injectViewId } from '@vd/kit/injectViewId';
import { LoadingContent } from '@vd/kit/LoadingContent';
import { ServerErrorView } from '@vd/kit/ServerErrorView';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useLayoutEffect, useRef } from 'react';
import { DeviceEventEmitter, ScrollView, View } from 'react-native';
import { FeedbackPrompt } from './feedback/FeedbackPrompt';
import { CompositeChart } from './graph/CompositeChart';
import { LegendsSection } from './graph/LegendsSection';
import { OverviewCard } from './overview/OverviewCard';
import { OverviewExplainerModal } from './overview/OverviewExplainerModal';
import { DatePickerModal } from './period/DatePickerModal';
import { useDatePickerOptions } from './period/useDatePickerOptions';
import { usePeriodEvents } from './period/usePeriodEvents';
import { PriceInsights } from './price/PriceInsights';
import { RecommendedActions } from './price/RecommendedActions';
import { usePriceInsightsInfo } from './price/usePriceInsightsInfo';
import { Coachmark } from './tour/Coachmark';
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

/** Reads the numbers whenever the period changes. */
function useListingPerformanceOverview(params: { start_date?: string; end_date?: string }) {
  const { fetchListingPerformanceOverview } = useStore().listingPerformanceInsightsService;
  const { start_date, end_date } = params;
  const refetch = () => fetchListingPerformanceOverview(params);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the period alone calls for other numbers
  useEffect(() => {
    if (start_date && end_date) refetch();
  }, [start_date, end_date]);
  return { refetch };
}

/** Reads the days on which the price changed whenever the period does. */
function useListingPerformanceUpdates(params: { fromDate?: string; toDate?: string }) {
  const { fetchListingPerformanceUpdates } = useStore().listingPerformanceInsightsService;
  const { fromDate, toDate } = params;

  // biome-ignore lint/correctness/useExhaustiveDependencies: as above
  useEffect(() => {
    if (fromDate && toDate) fetchListingPerformanceUpdates(params);
  }, [fromDate, toDate]);
}

/**
 * Asks for what the price insights are made of: similar listings, and the price of the one on show.
 * Returns how to ask again. For observing components.
 */
function usePriceInsightsFetch(listingId: string) {
  const { listings, listingPerformanceInsightsService: store } = useStore();
  const isKnown = !!listings.getListingById(listingId);

  const fetchSimilar = useCallback(() => {
    store.fetchPriceInsights({ listingId });
  }, [store, listingId]);
  const fetchListing = useCallback(() => {
    if (!isKnown) store.fetchSelectedListing(() => listings.askListing(listingId));
  }, [store, listings, listingId, isKnown]);

  useEffect(fetchSimilar, [fetchSimilar]);
  useEffect(fetchListing, [fetchListing]);
  return () => {
    fetchSimilar();
    fetchListing();
  };
}

/** Shows a new agent around, once everything that the tour points at has its place. */
function useTour(isReady: boolean) {
  const { coachmarks } = useStore().listingPerformanceInsightsService;
  useEffect(() => {
    if (!isReady || coachmarks.isCompleted) return undefined;
    coachmarks.start(ofMarket(toolTipConfigMap));
    return () => coachmarks.reset();
  }, [isReady, coachmarks]);
}

/** Names the period that is shown, and leads to the others. */
const DatePickerButton = observer(() => {
  const { data, setDateRange, show } = useStore().listingPerformanceInsightsService;
  const { selectedDateInterval: code, listingId, lastSelectedDateRange: picked } = data;
  const { sendClick, sendSelection } = usePeriodEvents();
  const options = useDatePickerOptions();
  const description = options.find((option) => option.code === code)?.description ?? '';

  useEffect(() => {
    if (code === DatePickerCodes.Custom || !listingId) return;
    const range = { startDate: picked.startDate, endDate: picked.endDate };
    setDateRange(getDateFromCode(code, true, range), getDateFromCode(code, false, range));
  }, [setDateRange, code, listingId, picked.startDate, picked.endDate]);

  const seen = useRef(code);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each period that is chosen
  useEffect(() => {
    if (seen.current !== code && code !== DatePickerCodes.Custom) sendSelection(code, description);
    seen.current = code;
  }, [code]);

  return (
    <Button
      small
      type="secondary"
      onPress={() => {
        sendClick();
        show({ showDateSelectorModal: true });
      }}
    >
      <Button.Text>{description}</Button.Text>
      <Icon icon={ChevronDownSmallOutline} width={24} />
    </Button>
  );
});
DatePickerButton.displayName = 'DatePickerButton';

const keyOf = (listingId: string) =>
  `graph_interaction_first_tap_performance_view-${listingId}` as const;

/** The graph of a listing with its legend. */
const ListingPerformanceInsights = observer(() => {
  const { listingId } = useStore().listingPerformanceInsightsService.data;
  const { performanceGraph } = useListingPerformanceStyles();
  const { sendEvent } = useSegment();

  /** Counted once for each listing and device. */
  const countFirstTouch = async () => {
    const key = keyOf(listingId);
    if (await Storage.getItem(key)) return;
    Storage.setItem(key, true);
    sendEvent(
      Category.Lpi,
      Event.Lpi,
      { listing_id: listingId, action: SegmentActions.GraphqlInteractionFirstTap },
      ActionLabel.GraphqlInteractionFirstTap,
    );
  };

  return (
    <View
      onTouchStart={countFirstTouch}
      style={performanceGraph.container}
      {...injectViewId('performance-graph')}
    >
      <Coachmark step={3} arrowDirection="down" showInMiddle>
        <CompositeChart />
      </Coachmark>
      <LegendsSection />
    </View>
  );
});
ListingPerformanceInsights.displayName = 'ListingPerformanceInsights';
