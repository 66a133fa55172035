import {
  type ListingCreationEntity,
  ListingDao,
  NonPersistentDatabase,
} from '@core/local-database';
import { constructGenerateListingDetails } from './constructGenerateListingDetails';

const references = [
  { type: 'listingTypes', code: 'SALE', description: 'For sale' },
  { type: 'amenities', code: 'POOL', description: 'Pool' },
  { type: 'amenities', code: 'GYM', description: 'Gym' },
  { type: 'tenures', code: 'F', description: 'Freehold' },
];

async function detailsOf(answers: Partial<ListingCreationEntity>) {
  const drafts = new ListingDao(new NonPersistentDatabase('app'), 'sg');
  const listing = await drafts.upsertListing(null, (draft) => Object.assign(draft, answers));
  return constructGenerateListingDetails({ listing, references });
}

test('a listing is told line by line, without what the agent has not said', async () => {
  const details = await detailsOf({
    propertyFacilities: 'POOL,, GYM,OTHER',
    listingTypeCode: 'SALE',
    tenure: 'L99',
    priceValue: 1_250_000,
    propertyName: null,
    projectName: 'Parkway Crest',
    streetName: '',
    street: '23 Marine Parade Road',
    unitDetailsFloorSizeValue: 1184,
    unitDetailsFloorSizeUom: 'sqft',
    unitDetailsLandSizeValue: 0,
    unitDetailsPetFriendly: false,
    unitDetailsOwnerStays: true,
    unitDetailsBathrooms: 2,
  });

  expect(details.split('\n')).toEqual([
    'Listing Type: For sale',
    'Price: 1250000',
    'Property Name: Parkway Crest',
    'Tenure: L99',
    'Bathrooms: 2',
    'Floor Size: 1184 sqft',
    'Land Size: 0',
    'Property Facilities: Pool, Gym, OTHER',
    'Pets Allowed: No',
    'Owner Stays: Yes',
  ]);
});

test.each([[0], [-1]])('%d bedrooms are a flat of one room', async (unitDetailsBedrooms) => {
  expect(await detailsOf({ unitDetailsBedrooms })).toBe('Bedrooms: Studio');
});
