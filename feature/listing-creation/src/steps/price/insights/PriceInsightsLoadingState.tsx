import { Surface } from '@tessel/surface';
import { useTessel } from '@tessel/theme';
import { PriceInsightsItemPlaceholder } from './PriceInsightsItemPlaceholder';

/** Stands in the place of the insights while they load. */
export function PriceInsightsLoadingState() {
  const { spacing } = useTessel();
  return (
    <Surface
      testID="test-price-insights-loading"
      borderRadius="medium"
      borderWidth={1}
      borderColor="border/active/primary"
      style={{ padding: spacing('x4'), gap: spacing('x3') }}
    >
      <PriceInsightsItemPlaceholder width="80%" />
      <PriceInsightsItemPlaceholder width="80%" />
      <PriceInsightsItemPlaceholder width="80%" />
      <PriceInsightsItemPlaceholder width="65%" />
      <PriceInsightsItemPlaceholder width="75%" />
    </Surface>
  );
}
