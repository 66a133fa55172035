import { useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { NoListingsLayout } from './NoListingsLayout';
import { type Refreshable, RefreshableState } from './RefreshableState';

/** The search has found nothing. */
export function NoFoundListings(refreshable: Refreshable) {
  const { listings } = useStore();
  const { formatMessage } = useLocalize();
  return (
    <RefreshableState {...refreshable}>
      <NoListingsLayout
        id="no-found-listings"
        title={formatMessage({ id: 'generic.no.found.title' })}
        description={formatMessage({ id: 'generic.no.found.description' })}
        ctaTitle={formatMessage({ id: 'listings.end_search' })}
        withPlusIcon={false}
        onPress={listings.toggleQuickSearch}
      />
    </RefreshableState>
  );
}
