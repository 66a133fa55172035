import { brandOf } from '@core/env';
import { succeededOr } from '@core/result';
import { atom } from 'jotai';
import {
  getTvpAnalyticsPayload,
  toTvpCreditType,
  tvpAnalyticsAction,
} from '../../../draft/analytics';
import { listingAtom, listingCreationEventTrackingAtom } from '../../../draft/listingAtoms';
import { currentUserResultAtom } from '../../../draft/resultAtoms';
import { selectedCreditTypeAtom } from '../../../draft/selectedCreditTypeAtom';
import { buildProfileAtom } from '../../../draft/state';
import { listingActionDetailsAtom } from '../posting/listingActionDetailsAtom';

/** What analytics hear when the agent goes to post the listing. */
export const previewPostEventAtom = atom((get) => {
  const common = get(listingCreationEventTrackingAtom);
  const listing = get(listingAtom);
  if (!common || !listing) return undefined;
  const user = succeededOr(get(currentUserResultAtom), undefined);
  const street = [listing.streetNumber, listing.streetName].filter(Boolean).join(' ');
  return {
    event: common.event,
    payload: {
      ...common.payload,
      ...getTvpAnalyticsPayload(user),
      agent_status_type: user?.overlappedUserId ? 'overlap' : brandOf(get(buildProfileAtom)),
      no_of_photos: listing.mediaListing?.length ?? 0,
      no_of_videos: listing.mediaListingVideos?.length ?? 0,
      property_name: listing.propertyName,
      address: street || listing.street || listing.locationText,
      credit_type: toTvpCreditType(get(selectedCreditTypeAtom)),
      credit_value: get(listingActionDetailsAtom).finalCharge,
      label: tvpAnalyticsAction.previewClickPost,
    },
  };
});
