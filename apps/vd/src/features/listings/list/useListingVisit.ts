import { useVisit } from '@core/navigation';
import { useIsFocused } from '@react-navigation/native';
import { usePromotions } from '@vd/domain/campaigns/usePromotions';
import { EntitlementProductKey } from '@vd/domain/entitlements/entitlementKeys';
import { useStore } from '@vd/domain/useStore';
import { useEffect } from 'react';

/** What a link to My Listings asks for. */
export type LinkQuery = Parameters<
  ReturnType<typeof useStore>['listings']['handleDeepLinkingQuery']
>[0];

/**
 * Loads what the agent comes to see, and what has changed on other screens meanwhile. The caller
 * observes the stores, and shows the top of the list when the listing that was worked on has moved there.
 */
export function useListingVisit(query: LinkQuery, onMovedUp: () => void) {
  const { listings, entitlementEngine } = useStore();
  const { fetchCampaignListingStatuses } = usePromotions();
  const isFocused = useIsFocused();

  // What the cards offer depends on the agent's package.
  const isPackageLimited = entitlementEngine.isDeskoraAppEntitlementEnabled;
  useEffect(() => {
    if (!isFocused || !isPackageLimited) return;
    entitlementEngine.fetchEntitlementRules(EntitlementProductKey.ZipponPro);
    entitlementEngine.fetchEntitlementRules(EntitlementProductKey.PromotedListing);
    // The screen for what the package lacks names the person to ask.
    if (!entitlementEngine.accountManagerInfo) entitlementEngine.fetchAccountManagerInfo();
  }, [isFocused, isPackageLimited, entitlementEngine]);

  useEffect(() => {
    if (!query) return;
    listings.disableMultiselectMode();
    listings.handleDeepLinkingQuery(query);
    listings.fetchListing({ fetchNew: true, isDeeplink: true });
  }, [query, listings]);

  useVisit(() => {
    fetchCampaignListingStatuses();
    const { loaded, loading, isUpdate } = listings.fetchInfo;
    if (!loaded && !loading) {
      listings.fetchListing({ fetchNew: true });
    } else if (isUpdate || listings.postListingAction) {
      listings.fetchListing({ isUpdate: true });
    } else if (!loading && !listings.postAdProductActionshouldChangeListingPosition) {
      // Listings also change on other phones, on the web, and by themselves.
      listings.fetchListing({ isUpdate: true, isQuiet: true });
    }
    if (listings.postAdProductActionshouldChangeListingPosition) {
      const listing = listings.getListingById(listings.postAdProductActionListingId);
      if (listing) {
        listings.updateListing(listing, true);
        onMovedUp();
      }
    }
    listings.postListingAction = false;
    listings.postAdProductActionshouldChangeListingPosition = false;
  });
}
