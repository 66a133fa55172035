import { lazyScreen } from '@core/navigation';
import type { ManagedListing } from '@vd/features/listings/model';
import { Touchable } from '@vd/kit/touchable';
import { RANK_TOP } from '@vd/shell/constants/listingCodes';
import { useLocalize } from '@vd/shell/locale';
import { useState } from 'react';
import type { RankData } from './RankData';
import { RankPromptText } from './RankPromptText';

const ListingRankModal = lazyScreen(
  async () => (await import('./ListingRankModal')).ListingRankModal,
);

interface RankWidgetProps {
  listing: ManagedListing;
  rank: RankData;
}

/** The rank of a listing on its card. A press shows what would move the listing up. */
export function RankWidget({ listing, rank }: RankWidgetProps) {
  const { formatMessage } = useLocalize();
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Touchable
        id="listing-rank-prompt"
        accessibilityLabel={formatMessage({ id: 'listing-rank-modal-title' })}
        disabled={rank.rank === RANK_TOP}
        hitSlop={12}
        onPress={() => setOpen(true)}
      >
        <RankPromptText rankObject={rank} />
      </Touchable>
      {isOpen && <ListingRankModal item={listing} onClose={() => setOpen(false)} />}
    </>
  );
}
