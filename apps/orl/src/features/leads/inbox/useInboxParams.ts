import { useEffect, useEffectEvent, useState } from 'react';
import { getUpdatedFilterState, isDeepLinkParamEmpty } from '../filters/getUpdatedFilterState';
import { useLeadManagement } from '../state/LeadManagementProvider';
import { useSearchSelection } from '../state/useSearchSelection';

export interface InboxParams {
  /** Whose leads are to be shown. */
  listingId?: string | number;
  /** The filters of a link. */
  unread?: string;
  leadQuality?: string[];
  leadType?: string[];
}

/** How links say that only unread leads are meant; any other word stands for all leads. */
const unreadWords = ['unread', 'new', 'true', '1'];

/** Shows what the inbox was opened for, also when it is open already. */
export function useInboxParams(params?: InboxParams) {
  const leadManagement = useLeadManagement();
  const { searchDataResult, isSuggestionModalVisible } = leadManagement;
  const { selectListing, clearSelection } = useSearchSelection();
  const [isListingPending, setListingPending] = useState(false);

  const open = useEffectEvent(({ listingId, unread, leadQuality, leadType }: InboxParams) => {
    if (![unread, leadQuality, leadType].every(isDeepLinkParamEmpty)) {
      const { filterState, setFilterState } = leadManagement;
      const isUnread = unreadWords.includes(unread?.toLowerCase() ?? '');
      clearSelection();
      setFilterState(
        getUpdatedFilterState(filterState, leadQuality, null, leadType, null, isUnread),
      );
    }
    if (listingId !== undefined) {
      // At once: until the search knows its title, and if it fails, other leads would stand for these.
      leadManagement.clearFiltersContext();
      selectListing({ id: listingId });
      leadManagement.debouncedQuery({ freeText: String(listingId) });
      setListingPending(true);
    }
  });
  useEffect(() => {
    if (params) open(params);
  }, [params]);

  const choose = useEffectEvent(() => {
    const [listing] = searchDataResult?.listingDetails ?? [];
    if (!isListingPending || !listing || Number(listing.id) !== Number(params?.listingId)) return;
    selectListing(listing);
    setListingPending(false);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: with every result of the search
  useEffect(() => choose(), [searchDataResult]);

  // Who searches by hand looks for something else.
  useEffect(() => {
    if (isSuggestionModalVisible) setListingPending(false);
  }, [isSuggestionModalVisible]);
}
