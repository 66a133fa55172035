import { useAnalytics } from '@vd/domain/analytics/useAnalytics';
import type { ManagedListing } from '@vd/domain/listing/ManagedListing';
import type { RankAction } from './ACTIONS';
import { getCreditProduct } from './actionCredits';
import type { RankData } from './RankData';

interface Spending {
  item: ManagedListing;
  action: RankAction;
  expectedCredit: number;
  rankData: RankData;
}

/** Reports what agents do about the rank of a listing. */
export function useRankEvents() {
  const { listingRankAnalytics } = useAnalytics();
  return {
    /** The report on a repost that was paid for names the listing under another key. */
    send: (
      event: string,
      { item, action, expectedCredit, rankData }: Spending,
      idKey: 'listing_id' | 'listingId' = 'listing_id',
    ) =>
      listingRankAnalytics.sendAnalytics(event, {
        [idKey]: item.id,
        listing_rank: rankData.rank,
        total_rank: rankData.total,
        credit_type: 'Ad Credit',
        credit_product: getCreditProduct({ item, action }),
        credit_cost: expectedCredit,
      }),
  };
}
