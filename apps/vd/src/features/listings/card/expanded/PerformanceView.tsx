import { DESCTIPTION_MESSAGE_ID } from '@vd/features/ad-products/performance/DESCTIPTION_MESSAGE_ID';
import { PerformanceAdvice } from '@vd/features/ad-products/performance/PerformanceAdvice';
import { RankPrmoptLoader } from '@vd/features/ad-products/rank/RankPrmoptLoader';
import { RankWidget } from '@vd/features/ad-products/rank/RankWidget';
import { Icons } from '@vd/shell/constants/Icons';
import { useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { getIsRankLoading } from '../../model';
import type { CardContext } from '../CardContext';
import { PerformanceInfoRow } from './PerformanceInfoRow';

/** How a listing does: its place among comparable ones, and who has enquired. */
export const PerformanceView = observer(({ card }: { card: CardContext }) => {
  const { listings } = useStore();
  const { formatMessage } = useLocalize();
  const { item: listing } = card;
  const { id, leadsCount, performance } = listing;
  const status = DESCTIPTION_MESSAGE_ID.get(performance?.fact?.views?.status);

  const rank = listings.listingRankingDataV2.rank[id];
  const isRanked = !listings.currentlyFetchingListingRanks[id];

  // A listing that was just posted has no rank of worth yet.
  useEffect(() => {
    if (getIsRankLoading(listing)) listings.fetchListRankData({ listing });
    else if (isRanked) listings.fetchListingRankV2([listing.id]);
  }, [listings, listing, isRanked]);

  return (
    <>
      {status && (
        <PerformanceInfoRow
          icon={Icons.Insights}
          title={formatMessage({ id: 'listings.performance' })}
          value={formatMessage({ id: status })}
        />
      )}
      {isRanked && !rank && listings.listingRankLoading ? (
        <RankPrmoptLoader />
      ) : (
        <PerformanceInfoRow
          icon={Icons.StarRank}
          title={formatMessage({ id: 'listings.rank' })}
          value={
            isRanked && rank ? (
              <RankWidget listing={listing} rank={rank} />
            ) : isRanked ? (
              '-'
            ) : (
              formatMessage({ id: 'listings.rank_loading' })
            )
          }
        />
      )}
      <PerformanceInfoRow
        icon={Icons.Chat}
        title={formatMessage({ id: 'listing_performance.leads' })}
        value={`${leadsCount?.total ?? 0}`}
      />
      <PerformanceAdvice card={card} />
    </>
  );
});
PerformanceView.displayName = 'PerformanceView';
