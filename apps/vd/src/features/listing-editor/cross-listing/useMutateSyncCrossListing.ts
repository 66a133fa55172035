import { useOutcomes } from '@vd/base/hooks/useOutcomes';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { perform } from '@vd/domain/requests/perform';
import { useStore } from '@vd/domain/useStore';
import { editListingOf } from '../stores/editListingOf';
import { askCrossListing } from './askCrossListing';
import { SYNC_CROSS_LISTING } from './crossListingQueries';

interface Answer {
  orlCrossListing_syncCrossListingFromVD?: { results?: { success?: boolean }[] };
}

/** Brings the listing on the Orlenta portal in line with this one, or posts it there. */
export function useMutateSyncCrossListing(listingId?: number) {
  const editor = editListingOf(useStore());
  const { locale } = useLocalize();
  const { tellFailure } = useOutcomes();

  const syncCrossListing = async () => {
    if (listingId === undefined) return;
    await perform({
      task: 'syncing a cross-listing',
      send: () => askCrossListing<Answer>(locale, SYNC_CROSS_LISTING, { listingIds: [listingId] }),
      show: ({ orlCrossListing_syncCrossListingFromVD: synced }) => {
        // Another listing in the editor by now has a choice of its own.
        const { id = listingId } = editor.listing;
        if (id === listingId) editor.summaryScreen.handleEnablePostOnOrl(false);
        if (synced?.results?.some(({ success }) => success === false)) tellFailure();
      },
      fail: () => tellFailure(),
    });
  };
  return { syncCrossListing };
}
