import { Pressable } from 'react-native';
import { useUnifiedLPIConfig } from '../state';
import { onceEver } from '../unifiedLPIStorage';
import { useUnifiedLPIAnalytics } from '../useUnifiedLPIAnalytics';
import { CompositeChart } from './CompositeChart';
import { useChartData } from './useChartData';

/** How the listing does day by day. */
export function UnifiedLPIGraph() {
  useChartData();
  const { listingId } = useUnifiedLPIConfig();
  const { trackGraphClickFirstInteraction } = useUnifiedLPIAnalytics();
  const recordFirstTap = () =>
    onceEver(
      `graph_interaction_first_tap_performance_view-${listingId}`,
      trackGraphClickFirstInteraction,
    );

  return (
    // Screen readers stop at what is inside.
    <Pressable accessible={false} testID="performance-graph" onTouchStart={recordFirstTap}>
      <CompositeChart />
    </Pressable>
  );
}
