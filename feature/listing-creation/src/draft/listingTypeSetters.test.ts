/*
 * Runs one setter per row on a freshly opened draft and compares what the draft then holds. The
 * draft starts as an auction with both dates and an old email, so a null that a row expects stands
 * for a value that was cleared and not for one that was never there.
 */
import type { ListingCreationEntity } from '@core/local-database';
import type { ObservableUseCase } from '@core/usecase';
import { lastValueFrom } from 'rxjs';
import * as listerSetters from './listerSetters';
import * as listingTypeSetters from './listingTypeSetters';
import { openDraft } from './testing/openDraft';

type Answers = Partial<ListingCreationEntity>;
const setters = { ...listingTypeSetters, ...listerSetters };
const datesAuction = new Date('2030-01-02T03:04:05Z');
const auction = { listingTypeSubTypeCode: 'AUC', datesAuction };

// The two toggle rows differ on purpose: switching the auction on clears the available date, while
// switching it off clears only the sub-type and keeps the auction date.
test.each<[keyof typeof setters, answer: object, written: Answers]>([
  ['SetAuctionDateUseCase', { date: datesAuction }, auction],
  ['SetAuctionDateUseCase', { date: null }, { listingTypeSubTypeCode: null, datesAuction: null }],
  ['SetListingTypeUseCase', { type: 'OPT' }, { listingTypeSubTypeCode: 'OPT' }],
  [
    'SetListingTypeUseCase',
    { type: 'RENT' },
    { listingTypeCode: 'RENT', listingTypeSubTypeCode: null, datesAuction: null },
  ],
  ['ToggleAuctionDateUseCase', { toggled: true }, { ...auction, datesAvailable: null }],
  ['ToggleAuctionDateUseCase', { toggled: false }, { ...auction, listingTypeSubTypeCode: null }],
  ['SetLeaseTermUseCase', { code: '12', description: '1 year' }, { leaseText: '1 year' }],
  ['SetListerEmailUseCase', { email: 'a@b.c\n\nd@e.f\n' }, { listerEmail: 'a@b.c,d@e.f' }],
  ['SetListerEmailUseCase', { email: '' }, { listerEmail: null }],
  [
    'SetListerLicenseUseCase',
    { license: 'R1' },
    { listerLicense: 'R1', pendingFetchLicense: true },
  ],
  ['SetListerLicenseUseCase', { license: '' }, { pendingFetchLicense: false }],
])('%s with %j writes %j', async (name, answer, written) => {
  const { container, id, draft } = await openDraft({
    ...auction,
    datesAvailable: datesAuction,
    listerEmail: 'old',
  });
  const setter = container.get<ObservableUseCase<[answer: object]>>(setters[name]);

  // Resolves once the setter's stream has completed, so the draft is read after the write.
  await lastValueFrom(setter.invoke({ id, ...answer }));

  // Compares only the fields that the row names; other changes to the draft go unnoticed.
  expect(await draft()).toMatchObject(written);
});
