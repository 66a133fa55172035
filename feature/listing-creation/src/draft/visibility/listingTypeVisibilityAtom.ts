import { marketOf } from '@core/env';
import { FieldName } from '@core/local-database';
import { atom } from 'jotai';
import { accountAtom } from '../checks/accountAtom';
import { listingAtom } from '../listingAtoms';
import { buildProfileAtom } from '../state/buildProfileAtom';
import { flagsOf } from './flagsOf';

const fields = {
  isAuctionVisible: FieldName.AuctionDateToggled,
  isRentalTypeVisible: FieldName.UnitDetailsRentalType,
  isAvailabilityVisible: FieldName.DatesAvailable,
  isLeaseTermVisible: FieldName.LeaseCode,
  isCobrokeVisible: FieldName.Cobroke,
  isReferenceNumberVisible: FieldName.ReferenceNumber,
  isLINEVisible: FieldName.ListerLineId,
};

export const listingTypeVisibilityAtom = atom((get) => {
  const { isCorporate, isDeveloper } = get(accountAtom);
  const market = marketOf(get(buildProfileAtom));
  const listing = get(listingAtom);

  const isContactInformationVisible = market !== 'my' && isCorporate;
  const isLicenseVisible = market === 'sg' && isCorporate;
  // The registry knows the lister by the licence; a developer may do without one.
  const isListerKnown =
    isDeveloper || Boolean(listing?.listerLicense && !listing.pendingFetchLicense);
  return {
    ...flagsOf(get, fields),
    isCategoryTypeCaptionVisible: market === 'my',
    isContactInformationVisible,
    isLicenseVisible,
    isListerInfoVisible: isContactInformationVisible && (!isLicenseVisible || isListerKnown),
  };
});
