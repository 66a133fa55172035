import { injectViewId } from '@vd/kit/test-ids';
import { ActionLabel, Category, Event, SegmentActions } from '@vd/shell/analytics/mappers';
import { useSegment, useStore } from '@vd/shell/hooks';
import { Storage } from '@vd/state/storage';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { useListingPerformanceStyles } from '../styles';
import { Coachmark } from '../tour/Coachmark';
import { CompositeChart } from './CompositeChart';
import { LegendsSection } from './LegendsSection';

const keyOf = (listingId: string) =>
  `graph_interaction_first_tap_performance_view-${listingId}` as const;

/** The graph of a listing with its legend. */
export const ListingPerformanceInsights = observer(() => {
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
