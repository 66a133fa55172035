import { buildProfileId } from '@core/env';
import { createContainer } from '@core/injection';
import { firstValueFrom } from 'rxjs';
import {
  AgentProfileDao,
  EntitlementDao,
  FeaturesDao,
  getFieldsConfig,
  ListingDao,
  ListingRuleDao,
  type ListingRuleEntity,
  NonPersistentDatabase,
  ReferenceDataDao,
  type ReferenceDataEntity,
} from '..';
import { agentProfileTableScheme } from '../entities/AgentProfileEntity';

function install(buildProfile = 'th') {
  const container = createContainer();
  container.bind(NonPersistentDatabase).toConstantValue(new NonPersistentDatabase('app'));
  container.bind(buildProfileId).toConstantValue(buildProfile);
  return container;
}

describe('drafts', () => {
  test('are numbered as they are made, also when made at once or for the next agent', async () => {
    const container = install();
    const listings = container.get(ListingDao);

    const made = await Promise.all([listings.upsertListing(), listings.upsertListing('')]);

    expect(made.map(({ id }) => id)).toEqual(['1', '2']);
    await expect(listings.upsertListing('3', () => {})).rejects.toThrow('No row 3');
    const database = container.get(NonPersistentDatabase);
    await database.write((rows) => database.reset(rows));
    expect((await listings.upsertListing()).id).toBe('3');
  });

  test('tell no value from an empty text, false, 0 and an empty list', async () => {
    const listings = install().get(ListingDao);
    const date = new Date('2030-01-02T03:04:05Z');
    const values = {
      ...{ street: '', cobroke: false, unitDetailsBathrooms: 0, mediaIncluded: [] as number[] },
      ...{ latitude: 1.3521, unitDetailsBedrooms: -1, datesAvailable: date, completionYear: 1999 },
      mediaListing: [{ id: 1, caption: 'ห้อง "A"' }],
    };

    const { id } = await listings.upsertListing(null, (draft) => Object.assign(draft, values));
    const stored = await listings.get(id);
    expect(stored).toMatchObject(values);
    expect(stored).toMatchObject({ city: null, priceValue: null, auctionDateToggled: null });

    await listings.upsertListing(id, (draft) => {
      draft.mediaListing?.push({ id: 2 });
      draft.datesAvailable = null;
    });
    expect(await listings.get(id)).toMatchObject({
      ...values,
      mediaListing: [...values.mediaListing, { id: 2 }],
      datesAvailable: null,
    });
  });

  test('come with the fields of the market, Malaysia where none is set', async () => {
    expect(await install('th').get(ListingDao).getConfig()).toBe(getFieldsConfig('th'));
    expect(await install('').get(ListingDao).getConfig()).toBe(getFieldsConfig('my'));
  });
});

describe('the agent profile', () => {
  const ann = { agentId: 7, firstName: 'Ann', posts: [], sellerPitch: 'Hello', frameText: 'Call' };

  test('takes parts of itself, keeps its id and tells null from nothing given', async () => {
    const profiles = install().get(AgentProfileDao);
    await profiles.upsertAgentProfile({ ...ann, carouselImage: ['not kept'] });
    await profiles.upsertAgentProfile({ agentId: 8, sellerPitch: null, frameText: undefined });

    expect(await profiles.get('7')).toMatchObject({
      ...{ id: '7', agentId: 8, firstName: 'Ann', posts: [], carouselImage: null },
      ...{ sellerPitch: null, frameText: null, jobTitle: null, agencyName: '', isVerified: false },
    });
  });

  test('of one agent is gone before the next one comes', async () => {
    const profiles = install().get(AgentProfileDao);
    await profiles.upsertAgentProfile(ann);

    await profiles.clear();
    await profiles.upsertAgentProfile({ agentId: 8 });

    await expect(profiles.get('7')).rejects.toThrow('No row 7');
    expect(await profiles.get('8')).toMatchObject({ firstName: '', sellerPitch: null });
  });

  test('marks a null in each optional text column', () => {
    const { columnNames } = agentProfileTableScheme;
    const nothing = agentProfileTableScheme.entityOf();
    const nulls = Object.fromEntries(Object.keys(nothing).map((field) => [field, null]));
    const stored = agentProfileTableScheme.storedOf({ ...nothing, ...nulls });

    expect(columnNames.filter((_, i) => stored[i] === 'null').join()).toBe(
      '"jobTitle","workingSince","profileImage","agentAwards","reviewsAndRatings",' +
        '"featuredReviews","highlightedListings","socialProfile","agentLanguages","agentSkills",' +
        '"services","operatesIn","transactionHistory","carouselImage","backgroundMedia",' +
        '"frameColor","personalVideoLinkLegacy","frameText","contact","agentEvents","posts",' +
        '"sellerPitch"',
    );
  });
});

test('features and entitlements: one row per user, and nothing for a user without', async () => {
  const container = install();
  const features = container.get(FeaturesDao);
  const entitlements = container.get(EntitlementDao);
  const products = { listingCreation: { features: { stateGroup: 'NKV' } } };

  expect([await features.get('1'), await entitlements.get(1)]).toEqual([undefined, undefined]);
  for (const upsell of [false, true]) {
    await features.upsert('1', (row) => Object.assign(row, { id: '1', features: { upsell } }));
    await entitlements.upsert(1, (row) => Object.assign(row, { products: upsell ? products : {} }));
  }

  expect(await features.get('1')).toEqual({ id: '1', features: { upsell: true } });
  expect(await entitlements.get(1)).toEqual({ id: '1', userId: 1, products });
  expect(await firstValueFrom(features.observeCount('1'))).toBe(1);
  expect(await firstValueFrom(entitlements.observeCount(1))).toBe(1);

  // A writer that gives no id makes a row that nobody finds again.
  await features.upsert('2', () => {});
  expect(await firstValueFrom(features.observeCount('2'))).toBe(0);
});

test('reference data: more rows than one statement takes, read by type and cleared', async () => {
  const references = install().get(ReferenceDataDao);
  await references.inserts();
  expect(await references.hasRecords()).toBe(false);

  const codes = Array.from({ length: 6000 }, (_, code) => String(code));
  const type = (code: string) => (Number(code) % 1000 === 0 ? 'tenures' : 'others');
  await references.inserts(
    ...codes.map((code) => (row: ReferenceDataEntity) => {
      Object.assign(row, { code, type: type(code), description: `about ${code}` });
    }),
  );

  expect(await references.hasRecords()).toBe(true);
  expect((await references.get(['tenures', 'none'])).map(({ code }) => code)).toEqual(
    codes.filter((code) => type(code) === 'tenures'),
  );
  expect((await references.get(['tenures']))[0]).toMatchObject({ parentCode: null });
  expect(await references.get([])).toEqual([]);

  await references.clear();
  expect(await references.hasRecords()).toBe(false);
});

test('listing rules: of a text, and of fields for one type of property and listing', async () => {
  const rules = install().get(ListingRuleDao);
  const steps = [{ type: 'regex', regex: '^[A-Z]' }];
  const ofField = (fieldName: string, propertyTypeCode: string, min: number) => ({
    ...{ fieldName, propertyTypeCode, listingTypeCode: 'SALE', validation: { min } },
  });
  const stored = [
    { name: 'capital', field: 'headline', steps },
    ofField('price', 'N', 1),
    ofField('price', 'L', 2),
    ofField('floor', 'L', 3),
  ];
  await rules.inserts(
    ...stored.map((rule) => (row: ListingRuleEntity) => Object.assign(row, rule)),
  );

  expect(await rules.get(['headline'])).toEqual([
    expect.objectContaining({ ...stored[0], fieldName: null, validation: null }),
  ]);
  expect(await rules.getMultipleFieldValidation(['size', 'price'], 'L', 'SALE')).toEqual({
    size: null,
    price: expect.objectContaining({ ...stored[2], name: null, steps: null }),
  });
  expect(await rules.getMultipleFieldValidation([], 'L', 'SALE')).toEqual({});
});
