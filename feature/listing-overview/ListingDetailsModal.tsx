import type { PerformanceListing } from '@core/services/agent-insights';
import { TitledSheet } from '@core/sheets/TitledSheet';
import { useNavigation } from '@react-navigation/native';
import { ListingDetails } from './ListingDetails';
import { useListingOverviewContext } from './ListingOverviewProvider';
import { useListingOverviewAnalytics } from './useListingOverviewAnalytics';

interface Props {
  /** Stays while the sheet slides away. */
  listing: PerformanceListing;
  isVisible: boolean;
  onClose: () => void;
}

/** The sheet on one row of the report. */
export function ListingDetailsModal({ listing, isVisible, onClose }: Props) {
  const navigation = useNavigation();
  const { viewInsightsRoute, onViewInsights } = useListingOverviewContext();
  const { trackClickViewPerformanceInsights } = useListingOverviewAnalytics();

  const viewInsights = async () => {
    onClose();
    trackClickViewPerformanceInsights(listing);
    const { listingId, price } = listing;
    if (viewInsightsRoute) {
      const params = await viewInsightsRoute.getParams({ listingId, price });
      navigation.getParent()?.navigate(viewInsightsRoute.name, params);
    } else {
      await onViewInsights?.({ listingId, price });
    }
  };

  return (
    <TitledSheet isVisible={isVisible} title={listing.propertyName} onDismiss={onClose}>
      <ListingDetails listing={listing} onViewInsights={viewInsights} />
    </TitledSheet>
  );
}
