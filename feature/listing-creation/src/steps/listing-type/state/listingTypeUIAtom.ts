import { BuildProfile } from '@core/env';
import type { ListingCreationEntity } from '@core/local-database';
import { succeededOr } from '@core/result';
import { steadyAtom } from '../../../base/steadyAtom';
import { accountAtom } from '../../../draft/checks/accountAtom';
import { codesOf } from '../../../draft/details/codesOf';
import { listingAtom } from '../../../draft/listingAtoms';
import { currentUserResultAtom } from '../../../draft/resultAtoms';
import { buildProfileAtom } from '../../../draft/state';
import { listingTypeVisibilityAtom } from '../../../draft/visibility/listingTypeVisibilityAtom';

/** The step as its screen shows it. */
export const listingTypeUIAtom = steadyAtom((get) => {
  const listing: Partial<ListingCreationEntity> = get(listingAtom) ?? {};
  const user = succeededOr(get(currentUserResultAtom), undefined);
  const buildProfile = get(buildProfileAtom);
  const isSingapore = buildProfile === BuildProfile.Singapore;
  const { isCorporate, isDeveloper } = get(accountAtom);
  return {
    id: listing.id,
    listingId: listing.listingId,
    categoryTypeCode: listing.projectCategoryTypeCode,
    /** The categories in which the agent may list; without any, all. */
    listingPermissionCategoryType: codesOf(user?.listingPermissionCategoryType),
    listingTypeCode: listing.listingTypeCode,
    auctionDateToggled: listing.auctionDateToggled ?? Boolean(listing.datesAuction),
    auctionDate: listing.datesAuction,
    rentalTypeCode: listing.unitDetailsRentalType,
    isAvailableNow: listing.unitDetailsIsAvailableNow,
    availableDate: listing.datesAvailable,
    leaseCode: listing.leaseCode,
    leaseText: listing.leaseText,
    isCobroke: listing.cobroke,
    referenceNumber: listing.referenceNumber,
    isCorporateAccount: isCorporate,
    isDeveloperAccount: isDeveloper,
    isListerContactsOptional: buildProfile === BuildProfile.Thailand,
    isListerLicenseOptional: isSingapore && isDeveloper,
    listerLicense: listing.listerLicense,
    pendingFetchLicense: listing.pendingFetchLicense,
    isListerNameDisabled: isSingapore && isCorporate && !isDeveloper,
    listerName: listing.listerName,
    listerMobile: listing.listerMobile,
    listerPhone: listing.listerPhone,
    /** One address a line. */
    listerEmail: listing.listerEmail?.replaceAll(',', '\n'),
    listerLINEId: listing.listerLineId,
    ...get(listingTypeVisibilityAtom),
  };
});
