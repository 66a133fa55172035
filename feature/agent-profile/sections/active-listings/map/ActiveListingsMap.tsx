import { succeededOr } from '@core/result';
import type { ListingCard, ListingDetails } from '@core/services/marketplace-bff';
import { openListing } from '@feature/agent-profile/kit/listings/openListing';
import { useAtom, useAtomValue, useSetAtom } from 'jotai';
import { useState } from 'react';
import { getSelectedRegionFromCode } from '../../../areas/regions';
import { useToast } from '../../../kit/toast/useToast';
import { getListingDetailsActionAtom } from '../../../state/listingDetailsAtoms';
import { useAgentsTranslation } from '../../../useAgentsTranslation';
import {
  activeListingClustersActionAtom,
  activeListingClustersResultAtom,
  activeListingsActionAtom,
} from '../activeListingsAtoms';
import { ActiveListingsFullMap } from './ActiveListingsFullMap';

const allRegions = { code: '', id: '' };

/** The agent's listings on a map. What it is moved to also narrows the listings of the profile. */
export function ActiveListingsMap() {
  const clusters = useAtomValue(activeListingClustersResultAtom);
  const [filter, filterClusters] = useAtom(activeListingClustersActionAtom);
  const filterListings = useSetAtom(activeListingsActionAtom);
  const fetchDetails = useSetAtom(getListingDetailsActionAtom);
  const [selected, select] = useState<ListingCard>();
  const translate = useAgentsTranslation();
  const { showError } = useToast();

  return (
    <ActiveListingsFullMap
      clusters={succeededOr(clusters, [])}
      activeRegion={getSelectedRegionFromCode(filter.regionCode) ?? allRegions}
      onMapReady={filterClusters}
      onRegionChange={(next) => {
        filterClusters(next);
        filterListings({ ...next });
        select(undefined);
      }}
      onMarkerPress={async (listingId) => {
        const details = await fetchDetails({ listingId });
        if (details?.status === 'success') select(mapListingDetailsToListing(details.data));
        if (details?.status === 'failure') showError({ title: translate('something_went_wrong') });
      }}
      selectedListing={selected}
      onActiveListingClose={() => select(undefined)}
      onActiveListingPress={() => selected && openListing(selected.id)}
    />
  );
}

export const ActiveListingsMapScreen = () => <ActiveListingsMap />;

/** The details of a listing as its card shows them; what is missing stays empty. */
const mapListingDetailsToListing = ({
  id,
  media,
  title,
  price,
  unitDetails,
  project,
  location,
  urls,
}: ListingDetails): ListingCard => ({
  id,
  // biome-ignore lint/suspicious/noTemplateCurlyInString: the service's own placeholder
  media: { cover: { V550: media?.cover?.[0]?.urlTemplate?.replace('${viewType}', 'V550') ?? '' } },
  name: title?.en,
  price: { pretty: price?.formatted },
  sizes: unitDetails?.configuration,
  typeText: project?.metaByType?.verified?.property?.subType?.text,
  fullAddress: location?.address?.formatted,
  urls,
});
