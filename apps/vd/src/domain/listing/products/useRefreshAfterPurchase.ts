import { Config } from '@core/env';
import { AgentScope } from '@core/lifecycle';
import { NOOP } from '@vd/base/constants/defaults';
import { Countries } from '@vd/base/constants/markets';
import { useStore } from '@vd/domain/useStore';
import type { ManagedListing } from '../ManagedListing';

/** How long ranks take to follow an action, in milliseconds. */
export const LISTING_RANK_TIMEOUT = 3000;

/** Reads again what is out of date once an agent has paid for a listing. */
export function useRefreshAfterPurchase() {
  const { balanceCredit, features, listingPrices, listings } = useStore();
  return {
    refreshCredits() {
      balanceCredit.getAvailableCredit();
      if (Config.COUNTRY === Countries.Sg) balanceCredit.fetchCreditInfo();
    },

    /** Shows the listing as it is now. A list that is being loaded does so by itself later. */
    refreshCard(
      { id, statusCode }: ManagedListing,
      { isMovedUp = false, isWholeList = false }: { isMovedUp?: boolean; isWholeList?: boolean },
    ) {
      listingPrices.prices(id);
      if (listings.fetchInfo.isUpdate) {
        listings.postListingAction = true;
        return;
      }
      if (isWholeList) listings.fetchListing({ isUpdate: true });
      else listings.updateListingAfterRepost(id, false, NOOP, NOOP, false, false, statusCode);
      listings.postAdProductActionshouldChangeListingPosition = isMovedUp;
      listings.postAdProductActionListingId = id;
    },

    refreshRanks() {
      if (!features.data['lmv2-listing-rank-v2']) return;
      const isSameAgent = AgentScope.watch();
      listings.listingRankActionRefresh = true;
      setTimeout(() => isSameAgent() && listings.refreshAllListingRankV2(), LISTING_RANK_TIMEOUT);
    },
  };
}
