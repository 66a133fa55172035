import { ListingHead } from '@vd/domain/listing/header/ListingHead';
import { useStore } from '@vd/domain/useStore';
import { observer } from 'mobx-react-lite';

/** The listing that a campaign is for, where My Listings holds it. */
export const CampaignListing = observer(({ id }: { id: number | string }) => {
  const listing = useStore().listings.getListingById(id);
  return listing ? <ListingHead listing={listing} style={{ marginHorizontal: 0 }} /> : null;
});
CampaignListing.displayName = 'CampaignListing';
