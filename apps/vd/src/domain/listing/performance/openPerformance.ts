import { NavigationService } from '@vd/base/navigation/NavigationService';
import { LISTING_PERFORMANCE, UNIFIED_LPI } from '@vd/base/navigation/routes';
import type { AppStore } from '@vd/domain/AppStore';

/** Shows how a listing performs. */
export const openPerformance = (
  { features }: Pick<AppStore, 'features'>,
  listingId: number,
  entrySource: string,
) =>
  features.whenKnown(() =>
    features.data.unifiedLPI
      ? NavigationService.navigate(UNIFIED_LPI, { listingId, entrySource })
      : NavigationService.navigate(LISTING_PERFORMANCE, { listingId }),
  );
