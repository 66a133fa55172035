/*
 * Defines the setters for the listing's type, dates, lease and reference answers. Where one field
 * goes to one update, `setterOf` is enough; `writerOf` serves where a second value is derived or
 * sent along, first shaping the arguments into a request and then calling the repository with it.
 */
import { setterOf } from './state/setterOf';
import { writerOf } from './state/writerOf';

export const SetCategoryTypeUseCase = setterOf('type', 'updateCategoryType');

/** An option to buy is a type and a sub-type at once. */
export const SetListingTypeUseCase = writerOf(
  (id: string, type?: string | null) => ({ id, type }),
  (listings, { id, type }) => listings.updateListingType(id, type, type === 'OPT' ? 'OPT' : null),
);
export const SetRentalTypeUseCase = setterOf('type', 'updateRentalType');

export const ToggleAuctionDateUseCase = setterOf('toggled', 'updateAuctionToggled');
/**
 * The date decides the sub-type: with a date the listing becomes an auction, `AUC`, and null
 * clears both.
 */
export const SetAuctionDateUseCase = writerOf(
  (id: string, date?: Date | null) => ({ id, date }),
  (listings, { id, date }) => listings.updateAuction(id, date, date ? 'AUC' : null),
);
export const SetAvailableDateUseCase = setterOf('date', 'updateAvailable');

interface LeaseTerm {
  code: string;
  description?: string;
}
/**
 * The description goes along with the code because the draft also keeps the lease as text.
 */
export const SetLeaseTermUseCase = writerOf(
  (id: string, { code, description }: LeaseTerm) => ({ id, code, description }),
  (listings, { id, code, description }) => listings.updateLeaseCode(id, code, description),
);
export const SetCobrokeUseCase = setterOf('cobroke', 'updateCobroke');
export const SetReferenceNumberUseCase = setterOf('referenceNumber', 'updateReferenceNumber');
