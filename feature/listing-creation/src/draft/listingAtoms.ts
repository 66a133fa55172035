import { marketOf } from '@core/env';
import { succeededOr } from '@core/result';
import { atom } from 'jotai';
import { Platform } from 'react-native';
import { steadyAtom } from '../base/steadyAtom';
import { ListingStatus, Marketplace } from '../data/listings-wrapper/codes';
import { otherPortalOf } from '../data/portals';
import { currentLocaleResultAtom, currentUserResultAtom, listingResultAtom } from './resultAtoms';
import { buildProfileAtom } from './state/buildProfileAtom';

/** The draft, as soon as it is there. */
export const listingAtom = atom((get) => succeededOr(get(listingResultAtom), undefined));

const statusAtom = atom((get) => get(listingAtom)?.statusCode);
const pastStatuses: unknown[] = [
  ListingStatus.Completed,
  ListingStatus.Expired,
  ListingStatus.Delisted,
];

export const isActiveListingAtom = atom((get) => get(statusAtom) === ListingStatus.Active);
export const isPastListingAtom = atom((get) => pastStatuses.includes(get(statusAtom)));
/** Only what is online can be posted again. */
export const isRepostEnabledAtom = isActiveListingAtom;

/** What the service permits on a listing that exists. */
export const editPermissionsAtom = steadyAtom((get) => get(listingAtom)?.listingEditPermissions);

/** Which draft a step works on, for whom, and whether all of its answers can still change. */
export const stepFactsAtom = steadyAtom((get) => {
  const { id, listingId, statusCode } = get(listingAtom) ?? {};
  return {
    profile: succeededOr(get(currentUserResultAtom), undefined),
    locale: succeededOr(get(currentLocaleResultAtom), undefined),
    id,
    listingId,
    statusCode: statusCode || ListingStatus.Draft,
    isFieldEditable: !statusCode || statusCode === ListingStatus.Draft,
  };
});

export const saveListingUIAtom = steadyAtom((get) => ({
  /** The id on the service, once the listing stands there. */
  isListingExisted: get(listingAtom)?.listingId,
}));

const portalNames = { [Marketplace.Orl]: 'Orlenta', [Marketplace.Vd]: 'Vandelo' };

/** An edit of a listing that stands on both Malaysian portals changes it on the other one, too. */
export const editCrossListedListingModalAtom = steadyAtom((get) => {
  const other = otherPortalOf(get(buildProfileAtom));
  const brands = get(listingAtom)?.postedOnBrands ?? [];
  return {
    shouldShowModal: other !== undefined && brands.includes(other),
    market: other ? portalNames[other] : '',
  };
});

/** What every analytics event of the wizard says; nothing before the draft is there. */
export const listingCreationEventTrackingAtom = steadyAtom((get) => {
  const listing = get(listingAtom);
  const user = succeededOr(get(currentUserResultAtom), undefined);
  if (!listing) return undefined;
  return {
    event: 'listing_creation',
    payload: {
      listing_creation_flow: 'v3',
      listing_id: listing.listingId,
      listing_status: listing.statusCode,
      agentId: user?.id,
      umstId: user?.umstid,
      accountType: user?.accountType,
      packageType: user?.packageInfoCode,
      language: succeededOr(get(currentLocaleResultAtom), 'en'),
      region: marketOf(get(buildProfileAtom)),
      platform: Platform.OS,
    },
  };
});
