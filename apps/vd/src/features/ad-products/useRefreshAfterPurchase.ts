import { Config } from '@core/env';
import { AgentScope } from '@core/lifecycle';
import { Countries } from '@vd/shell/constants/markets';
import { useStore } from '@vd/shell/hooks';

/** How long ranks take to follow an action, in milliseconds. */
export const LISTING_RANK_TIMEOUT = 3000;

/** Reads again what is out of date once an agent has paid for a listing. */
export function useRefreshAfterPurchase() {
  const { balanceCredit, features, listings } = useStore();
  return {
    refreshCredits() {
      balanceCredit.getAvailableCredit();
      if (Config.COUNTRY === Countries.Sg) balanceCredit.fetchCreditInfo();
    },

    refreshRanks() {
      if (!features.data['lmv2-listing-rank-v2']) return;
      const isSameAgent = AgentScope.watch();
      listings.listingRankActionRefresh = true;
      setTimeout(() => isSameAgent() && listings.refreshAllListingRankV2(), LISTING_RANK_TIMEOUT);
    },
  };
}
