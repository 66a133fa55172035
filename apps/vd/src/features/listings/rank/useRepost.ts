import { getOrigin } from '@vd/domain/listing/facts/getOrigin';
import type { ManagedListing } from '@vd/domain/listing/ManagedListing';
import { LISTING_RANK_CREDIT_CONSUMED } from '@vd/domain/listing/products/events';
import { useAdProductsOptions } from '@vd/domain/listing/products/useAdProductsOptions';
import { useRefreshAfterPurchase } from '@vd/domain/listing/products/useRefreshAfterPurchase';
import { useAxUtils } from '@vd/domain/listing/useAxUtils';
import { ACTIONS } from './ACTIONS';
import type { RankData } from './RankData';
import { useRankEvents } from './useRankEvents';

/** Where actions on the rank are taken, however the agent came to the list. */
export const rankOrigin = () => getOrigin({ isDisplayedListingFromNotification: false });

interface Repost {
  item: ManagedListing;
  expectedCredit: number;
  rankData: RankData;
}

/** Reposts a listing to move it up. */
export function useRepost() {
  const { repost } = useAdProductsOptions();
  const { fetchAxData } = useAxUtils();
  const { refreshRanks } = useRefreshAfterPurchase();
  const { send } = useRankEvents();
  return {
    handleRepost(spending: Repost) {
      const { item: listing, expectedCredit: charge } = spending;
      repost({ listing, charge, origin: rankOrigin() }, false, () => {
        send(LISTING_RANK_CREDIT_CONSUMED, { ...spending, action: ACTIONS.REPOST }, 'listingId');
        refreshRanks();
        fetchAxData();
      });
    },
  };
}
