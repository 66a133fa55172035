import { StringifyAsyncStorage } from '@orl/base/application/StringifyAsyncStorage';
import { firebaseAnalytics } from '@platform/firebase-analytics';
import { deviceStorage } from '@platform/storage';
import { waitFor } from '@testing-library/react-native';
import { Analytics } from './Analytics';
import type { EventDescription } from './parameters/EventDescription';
import type { Listing } from './parameters/Listing';
import { parametersOf } from './parameters/parametersOf';
import { Tracking } from './Tracking';

const { setItem, KEY } = StringifyAsyncStorage;
const logged: Record<string, unknown>[] = [];

beforeEach(async () => {
  await deviceStorage.clear();
  logged.length = 0;
  jest.spyOn(firebaseAnalytics, 'logEvent').mockImplementation(async (name, parameters) => {
    logged.push({ name, ...parameters });
  });
});

async function log(description: EventDescription) {
  Analytics.logEvent('an_event', description);
  await waitFor(() => expect(logged).toHaveLength(1));
  return logged[0];
}

const tiers = [
  { productCode: 1, title: 'Premium', selected: false },
  { productCode: 2, title: 'Featured', selected: true },
];

test('an event tells who is signed in, and nothing that is empty', async () => {
  expect(await log({ eventAction: 'menu', eventLabel: '' })).toEqual({
    name: 'an_event',
    event_action: 'menu',
    client_language: 'en-GB',
  });

  logged.length = 0;
  const agent = { code: 6, label: 'Agent' };
  const user = {
    id: '7',
    firstName: { en_GB: 'Farah' },
    lastName: { en_GB: 'Ismail' },
    roleCodes: [agent, { code: 5, label: 'Admin' }],
    organisation: { id: '77', isBranch: true, name: { en_GB: 'Rumah' } },
  };
  await setItem(KEY.user, user);
  expect(await log({ credit: { user_id: 'later', count: 0 } })).toEqual({
    name: 'an_event',
    client_language: 'en-GB',
    user_id: 'later',
    user_name: 'Farah Ismail',
    user_role: '6:Agent||5:Admin',
    organization_id: '77',
    organization_name: 'Rumah',
    organization_type: 'Branch',
    count: 0,
  });

  logged.length = 0;
  const organisation = { id: '78', isAgency: false, isBranch: false };
  await setItem(KEY.user, { ...user, roleCodes: [agent, agent, agent], organisation });
  expect(await log({})).toEqual({
    name: 'an_event',
    client_language: 'en-GB',
    user_id: '7',
    user_name: 'Farah Ismail',
    organization_id: '78',
  });
});

test.each<[Listing, object]>([
  [
    { id: 1, status: { code: 1 }, listingProduct: { code: 3 } },
    { listing_tier_name: '2:Featured' },
  ],
  [
    { id: 1, status: { code: '2' }, listingProduct: { code: 3, label: 'Standard' } },
    { listing_tier_id: 3, listing_tier_name: '3:Standard', listing_channel: ':' },
  ],
  [
    {
      channel: { code: 1, text: 'Sale' },
      salePrice: { fixed: 0 },
      propertyType: { code: 2, text: 'Flat' },
      location: {
        formattedAddress: 'Jalan 1',
        level1: { en_GB: 'Selangor' },
        level5: { text: 'B' },
      },
    },
    {
      listing_channel: '1:Sale',
      listing_price_sale: '0',
      listing_property_type: 'Flat',
      listing_property_address_en: 'Jalan 1',
      listing_property_location_level_1: 'Selangor',
      listing_property_location_level_5: 'B',
    },
  ],
])('of the listing %j analytics learn %j', async (listing, parameters) => {
  Analytics.logEvent('an_event', { listing }, tiers);
  await waitFor(() => expect(logged).toEqual([expect.objectContaining(parameters)]));
});

test('a search is told by the names of its codes, once these are known', async () => {
  const search = { searchFiltersPropertyType: '3', searchFiltersTier: '2', searchListingStatus: 5 };
  await expect(parametersOf({ search })).rejects.toThrow(); // the event is not sent
  await setItem(KEY.referenceDataPropertyType, JSON.stringify([{ code: 3, label: 'Condo' }]));

  expect(await log({ search: { ...search, searchFiltersToPrice: 1_500_000 } })).toMatchObject({
    name: 'an_event',
    search_query: 'NA',
    search_filters_channel: 'All',
    search_filters_property_type: '3:Condo',
    search_filters_tier: '2:Feature',
    search_filters_pricerange_min: '0',
    search_filters_pricerange_max: '1,500,000',
    search_listing_status: '5:Expired',
  });
});

test('a lead is told with its enquirer', async () => {
  const enquirer = { name: 'Hana', email: 'hana@mail.example' };
  Tracking.callTrack({
    leadDetails: {
      id: '1',
      enquirer,
      sources: ['PHONE_REVEAL', 'EMAIL'],
      listingDetail: { id: 9 },
    },
  });
  await waitFor(() =>
    expect(logged).toEqual([
      expect.objectContaining({
        name: 'navigation_lead',
        event_label: 'call',
        listing_id: 9,
        enquirer_name: 'Hana',
        enquirer_connected_via: 'Phone Reveal, Email',
        enquirer_bedroom_bathroom: '0 bedrooms | 0 bathrooms',
        enquirer_recently_contacted: '0 in 7 days',
      }),
    ]),
  );
});

test('an upgrade is labelled with its product', async () => {
  Tracking.listingsAutoUpgradeSuccessTrack({ listing: { listingProduct: { code: 2 } } });
  Tracking.listingsAutoUpgradeSuccessTrack({ listing: { listingProduct: { code: 4 } } });
  await waitFor(() => expect(logged.map((it) => it.event_label)).toEqual(['Featured', 'Premium']));
});

test.each([
  [{ endDate: '2026-02-03' }, '2026-02-03'],
  [{ startDate: '2026-02-01', endDate: '2026-02-03' }, '2026-02-01-2026-02-03'],
])('the dates %j of a filter are "%s"', async (leadFilterSearch, date) => {
  expect(await log({ leadFilterSearch })).toMatchObject({ search_filters_date: date });
});
