import { Icons } from '@vd/shell/constants/Icons';
import { useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import type { ManagedListing } from '../../model';
import { PerformanceInfoRow } from './PerformanceInfoRow';

/** How a listing does: its place among comparable ones, and who has enquired. */
export const PerformanceView = observer(({ listing }: { listing: ManagedListing }) => {
  const { listings } = useStore();
  const { formatMessage } = useLocalize();
  const { id, leadsCount } = listing;
  const rank = listings.listingRankingDataV2.rank[id];

  useEffect(() => {
    listings.fetchListingRankV2([id]);
  }, [listings, id]);

  const place = rank && [
    formatMessage({ id: 'rank-visibility-prompt-ranking-text' }, { rank: rank.rank }),
    formatMessage({ id: 'rank-visibility-prompt-total-text' }, { total: rank.total }),
  ];
  return (
    <>
      <PerformanceInfoRow
        icon={Icons.StarRank}
        title={formatMessage({ id: 'listings.rank' })}
        value={place?.join(' ') ?? '-'}
      />
      <PerformanceInfoRow
        icon={Icons.Chat}
        title={formatMessage({ id: 'listing_performance.leads' })}
        value={`${leadsCount?.total ?? 0}`}
      />
    </>
  );
});
PerformanceView.displayName = 'PerformanceView';
