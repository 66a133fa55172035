import type { ListingCreationEntity } from '@core/local-database';
import { ContentValidatorResource } from '@core/services/content-validator';
import { openWizard } from './openWizard';

/** A public flat for sale of which everything is known. */
const complete: Partial<ListingCreationEntity> = {
  projectCategoryTypeCode: 'R',
  listingTypeCode: 'SALE',
  datesAvailable: new Date(),
  propertyType: 'H',
  propertySubType: 'HDB',
  propertyName: 'Hill View',
  projectIsVerified: true,
  unitDetailsBedrooms: 2,
  unitDetailsBathrooms: 1,
  unitDetailsHdbTypeCode: '4A',
  unitDetailsFloorSizeValue: 1000,
  unitDetailsSellerResidency: 'SC',
  unitDetailsQuotaEthnic: false,
  unitDetailsFurnishing: 'UNFUR',
  priceValue: 500_000,
  primaryHeadlineText: 'Bright Flat by the Park',
  primaryDescriptionText: 'home '.repeat(20),
  referenceNote: 'Call first',
  // The agent's own, in the form of the service. Only companies see it.
  listerPhone: '+6561234567',
  mediaListing: [1, 2, 3].map((id) => ({ id, statusCode: 'ACT' })),
};

/** The wizard with a listing that can be saved, but for what `answers` change. */
export async function openCompleteListing(answers: Partial<ListingCreationEntity> = {}) {
  const wizard = await openWizard({ ...complete, ...answers });
  const checkRacistWords = async () => ({ contain: false });
  wizard.container
    .bind(ContentValidatorResource)
    .toConstantValue({ checkRacistWords } as unknown as ContentValidatorResource);
  return wizard;
}
