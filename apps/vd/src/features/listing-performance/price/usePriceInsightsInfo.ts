import { OverviewCards } from '@core/services/agent-insights/performanceCodes';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { formatPrice } from '@vd/base/utilities/numbers';
import { useStore } from '@vd/domain/useStore';
import { getAreaBasedOnResolution } from '../store/getAreaBasedOnResolution';
import { useSelectedListing } from '../store/useSelectedListing';
import { priceVerdictOf } from './priceVerdictOf';

/** Says in words how the price does, and whether another one is advisable. */
export function usePriceInsightsInfo() {
  const { listingPerformanceInsightsService } = useStore();
  const { formatMessage } = useLocalize();
  const { data, listingPerformanceOverviewResponse, priceInsightsResponse } =
    listingPerformanceInsightsService;
  const { similarListingCount: count = 0, similarListings, level } = priceInsightsResponse;
  const { minPrice = 0, maxPrice = 0 } = similarListings ?? {};

  const isOfImpressions = data.selectedCard === OverviewCards.Impressions;
  const { impressionPerformance, viewPerformance } = priceInsightsResponse;
  const percentage = (isOfImpressions ? impressionPerformance : viewPerformance) ?? '';
  const performance = Number(percentage.replace('%', ''));

  const isComparable = listingPerformanceOverviewResponse.totalImpressions > 0 && count > 0;
  const price = useSelectedListing(data.listingId)?.price?.value ?? 0;
  const verdict = isComparable
    ? priceVerdictOf({ price, minPrice, maxPrice, performance })
    : 'no_insights';

  const isOne = count === 1;
  const metric = formatMessage({
    id: `price_insights.${isOfImpressions ? 'impression' : 'view'}${isOne ? '' : 's'}`,
  });
  const values = {
    count,
    area: getAreaBasedOnResolution(level),
    metric,
    countType: metric,
    percentage: `${Math.abs(performance)}%`,
    minPrice: formatPrice(minPrice),
    maxPrice: formatPrice(maxPrice),
  };
  const say = (part: string) => formatMessage({ id: `price_insights.${verdict}_${part}` }, values);
  const isTitleCounted = verdict === 'outperforming' || verdict === 'underperforming';
  const description = isOne ? 'description_one' : 'description_multiple';
  return {
    title: say(isTitleCounted && isOne ? 'title_one' : 'title'),
    description: say(verdict === 'no_insights' ? 'description' : description),
    showAdjustPriceRecAction: verdict === 'underperforming',
  };
}
