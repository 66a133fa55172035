import { getOrigin } from '@vd/features/listings/card/actions/getOrigin';
import type { ManagedListing } from '@vd/features/listings/model';
import { useAxUtils } from '@vd/shell/hooks';
import { LISTING_RANK_CREDIT_CONSUMED } from '../events';
import { useAdProductsOptions } from '../repost/useAdProductsOptions';
import { useRefreshAfterPurchase } from '../useRefreshAfterPurchase';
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
