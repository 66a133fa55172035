import { SelectionType } from '@vd/base/constants/listingCodes';
import { useStore } from '@vd/domain/useStore';

/** Finds the selected listings; nothing when that fails. Of all, the service says which they are. */
export function useSelectedListings() {
  const { listings, bulkAction, appState } = useStore();
  return async () => {
    const { type, value } = listings.selected;
    if (type === SelectionType.PartialSelect) {
      return listings.getDataSource(false, false).filter(({ id }) => value.includes(id));
    }
    appState.isLoading = true;
    try {
      return await bulkAction.estimateListings(value);
    } finally {
      appState.isLoading = false;
    }
  };
}
