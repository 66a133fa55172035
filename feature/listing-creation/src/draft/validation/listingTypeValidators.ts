import { FieldName } from '@core/local-database';
import { validatorOf } from './validatorOf';

export class InvalidListingType extends Error {}
export const ValidateListingTypeUseCase = validatorOf(
  null,
  ({ listingTypeCode }) => !listingTypeCode && new InvalidListingType(),
);

export class InvalidRentalType extends Error {}
export const ValidateRentalTypeUseCase = validatorOf(FieldName.UnitDetailsRentalType, (draft) => {
  const { listingTypeCode, projectCategoryTypeCode, unitDetailsRentalType } = draft;
  const isAsked = projectCategoryTypeCode !== 'C' && listingTypeCode && listingTypeCode !== 'SALE';
  const isAnswered = listingTypeCode === 'RENT' && unitDetailsRentalType;
  return isAsked && !isAnswered && new InvalidRentalType();
});

export class InvalidAvailableDate extends Error {}
export const ValidateAvailableDateUseCase = validatorOf(FieldName.DatesAvailable, (draft) => {
  const isAsked = draft.listingTypeCode && !draft.auctionDateToggled;
  const isAnswered = draft.unitDetailsIsAvailableNow || draft.datesAvailable;
  return isAsked && !isAnswered && new InvalidAvailableDate();
});

export class EmptyAuctionDate extends Error {}
export class PastAuctionDate extends Error {}
export const ValidateAuctionDateUseCase = validatorOf(FieldName.AuctionDateToggled, (draft) => {
  if (!draft.auctionDateToggled) return false;
  if (!draft.datesAuction) return new EmptyAuctionDate();
  const isAhead = draft.datesAuction.getTime() > Date.now();
  return !isAhead && new PastAuctionDate();
});

export class PendingFetchLicense extends Error {}
export class EmptyListerLicense extends Error {}
export const ValidateListerLicenseUseCase = validatorOf(
  FieldName.ListerLicense,
  ({ listerLicense, pendingFetchLicense }, { isCorporate, isDeveloper }) => {
    if (!isCorporate) return false;
    if (pendingFetchLicense) return new PendingFetchLicense();
    return !isDeveloper && !listerLicense && new EmptyListerLicense();
  },
);

interface Lister {
  isCorporate: boolean;
  market: string;
}

/** Buyers reach a Thai company by its agent where the listing names nobody. */
const isContactAsked = ({ isCorporate, market }: Lister) => isCorporate && market !== 'th';

export class EmptyListerName extends Error {}
export const ValidateListerNameUseCase = validatorOf(
  FieldName.ListerName,
  ({ listerName }, lister) => isContactAsked(lister) && !listerName && new EmptyListerName(),
);

/** Numbers as they are dialled within the country. Malaysia asks for none. */
const phonePatterns = { sg: /^[89]\d{7}$/, th: /^0[689]\d{8}$/, my: /^/ };

export class EmptyListerMobile extends Error {}
export class InvalidListerMobile extends Error {}
export const ValidateListerMobileUseCase = validatorOf(
  FieldName.ListerMobile,
  ({ listerMobile }, lister) => {
    if (!lister.isCorporate) return false;
    if (!listerMobile) return isContactAsked(lister) && new EmptyListerMobile();
    return !phonePatterns[lister.market].test(listerMobile) && new InvalidListerMobile();
  },
);

export class InvalidListerPhone extends Error {}
export const ValidateListerPhoneUseCase = validatorOf(
  FieldName.ListerPhone,
  ({ listerPhone }, { market }) =>
    listerPhone && !phonePatterns[market].test(listerPhone) && new InvalidListerPhone(),
);

/** Words joined by dots or a quoted text, at a numeric address or a name with a dot. */
const emailPattern =
  /^([^<>()[\]\\.,;:\s@"]+(\.[^<>()[\]\\.,;:\s@"]+)*|".+")@(\[\d{1,3}(\.\d{1,3}){3}\]|([a-z\d-]+\.)+[a-z]{2,})$/i;

export class EmptyListerEmail extends Error {}
export class InvalidListerEmail extends Error {}
export const ValidateListerEmailUseCase = validatorOf(
  FieldName.ListerEmail,
  ({ listerEmail }, lister) => {
    if (!lister.isCorporate) return false;
    if (!listerEmail) return isContactAsked(lister) && new EmptyListerEmail();
    const areValid = listerEmail.split(',').every((email) => emailPattern.test(email.trim()));
    return !areValid && new InvalidListerEmail();
  },
);
