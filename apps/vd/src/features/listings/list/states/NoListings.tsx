import { useLocalize } from '@vd/shell/locale';
import { useConditionalNavigationToCreateListing } from '../../creation/useConditionalNavigationToCreateListing';
import { NoListingsLayout } from './NoListingsLayout';
import { type Refreshable, RefreshableState } from './RefreshableState';

/** The agent has no listing of this status. */
export function NoListings(refreshable: Refreshable) {
  const { formatMessage } = useLocalize();
  const { navigateToCreateListing } = useConditionalNavigationToCreateListing();
  return (
    <RefreshableState {...refreshable}>
      <NoListingsLayout
        id="no-listings"
        title={formatMessage({ id: 'listings.no_listings_title' })}
        description={formatMessage({ id: 'listings.no_listings_description' })}
        ctaTitle={formatMessage({ id: 'edit_listings.create_header' })}
        onPress={navigateToCreateListing}
      />
    </RefreshableState>
  );
}
