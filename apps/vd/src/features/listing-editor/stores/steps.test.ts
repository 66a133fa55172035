import { Config } from '@core/env';
import { launchWithAgent, sandbox } from '@vd/domain/testing/sandbox';
import type { ListingDocument } from '../document/ListingDocument';
import { buildRules } from '../rules/buildRules';
import { editListingOf } from './editListingOf';

const openEditor = async (flags: Record<string, boolean> = {}) => {
  const app = await launchWithAgent();
  app.features.data = flags;
  return editListingOf(app);
};

afterEach(() => jest.restoreAllMocks());

describe('the location', () => {
  test.each<[listing: ListingDocument, group: string | undefined]>([
    [{}, 'location_search'],
    [{ property: { id: 7, typeCode: 'CONDO' } }, 'location_existing'],
    [{ property: { id: null, name: 'New Place' } }, 'location_new'],
    [{ property: { id: null, typeCode: 'HDB' } }, 'location_new_public'],
    [{ property: { id: null } }, undefined],
  ])('%j has the fields of %s', async (listing, group) => {
    const { locationScreen, config } = await openEditor({ 'listing-creation-v3': true });

    expect(locationScreen.getFieldTags(listing, config)).toEqual(
      group ? config.fieldGroupMap[group] : [],
    );
  });

  test.each<['sg' | 'my' | 'th', listing: ListingDocument, location: string, details: string]>([
    ['my', { property: { id: 7, typeCode: 'HTLRT', typeGroup: 'S' } }, 'existing', 'commercial'],
    ['my', { property: { id: null, typeCode: 'OTHER' } }, 'new_home', 'land'],
    [
      'my',
      { property: { id: null, typeCode: 'KIOSK' }, isCommercial: true },
      'new_commercial',
      'commercial',
    ],
    ['th', { property: { id: 7, typeCode: 'TOWNHOME', typeGroup: 'L' } }, 'existing', 'landed'],
    ['sg', { property: { id: 7, typeCode: 'CLUSTER' } }, 'existing', 'home'],
  ])('in %s %j can be edited, whatever its type', async (market, listing, location, details) => {
    const { locationScreen, unitDetailScreen } = await openEditor({
      'diversity-friendly': true,
      'listing-creation-v3': true,
      'listing-creation-v2-changes': true,
    });
    jest.replaceProperty(Config, 'COUNTRY', market);
    const rules = buildRules(market, 'en');
    expect(locationScreen.getFieldTags(listing, rules)).toBe(
      rules.fieldGroupMap[`location_${location}`],
    );
    const tags = unitDetailScreen.getFieldTags({ ...listing, typeCode: 'SALE' }, rules);
    expect(tags).toEqual(
      rules.fieldGroupMap[`sale_${details}`]?.filter(
        (tag) => market !== 'th' || tag !== 'livetour',
      ),
    );
  });

  test('a property that the agent finds fills the listing', async () => {
    const { locationScreen, appStateStore } = await openEditor();
    await locationScreen.findLocation('parkway');
    const [found] = locationScreen.locationSuggestions;
    expect(found?.displayText).toBe('Parkway Crest');

    const onCreated = jest.fn();
    const onFailure = jest.fn();
    await locationScreen.createListing({ id: 5 }, found?.objectId ?? '', onCreated, onFailure);
    expect(onCreated).toHaveBeenCalledWith(
      expect.objectContaining({
        id: 5,
        typeCode: undefined,
        property: expect.objectContaining({ name: 'Parkway Crest', typeCode: 'CONDO' }),
        location: expect.objectContaining({ postalCode: '449281', streetNumber: '23' }),
      }),
    );
    expect(locationScreen.propertyAddresses).toHaveLength(1);

    sandbox.faults.order({ request: 'GET /siteware/v1/project', status: 500 });
    await locationScreen.createListing({}, 1, onCreated, onFailure);
    expect(onFailure).toHaveBeenCalledTimes(1);
    expect(appStateStore.isLoading).toBe(false);
  });

  test('suggestions for an older text do not replace newer ones', async () => {
    const { locationScreen } = await openEditor();
    sandbox.faults.order({ request: 'autocomplete.query=clem', delay: 100 });
    await Promise.all([
      locationScreen.findLocation('clementi'),
      locationScreen.findLocation('parkway'),
    ]);

    expect(locationScreen.locationSuggestions.map(({ displayText }) => displayText)).toEqual([
      'Parkway Crest',
    ]);
  });
});

describe('the unit details', () => {
  const condo = (listing: ListingDocument): ListingDocument => ({
    property: { typeCode: 'CONDO' },
    ...listing,
  });

  test.each<[market: 'sg' | 'my' | 'th', listing: ListingDocument, group: string]>([
    ['sg', condo({}), 'unit_details_default'],
    ['sg', { property: { typeCode: ['OFF', 'SHOP'] } }, 'unit_details_default_commercial'],
    ['sg', condo({ typeCode: 'RENT_UI' }), 'unit_details_default'],
    ['sg', condo({ typeCode: 'SALE' }), 'sale_home'],
    ['my', condo({ typeCode: 'SALE', sizes: { bedrooms: { value: -1 } } }), 'room'],
    ['my', condo({}), 'sale_home'],
    ['th', condo({ typeCode: 'RENT' }), 'rent_home'],
    ['th', condo({ typeCode: 'SALE', subTypeCode: 'OPT' }), 'sale_home'],
    ['th', condo({ typeCode: 'ROOM' }), 'rent_home'],
    ['my', condo({ typeCode: 'AUCT' }), 'sale_home'],
  ])('in %s, %j has the fields of %s', async (market, listing, group) => {
    const flags = { 'diversity-friendly': true, 'listing-creation-v2-changes': true };
    const { unitDetailScreen } = await openEditor(flags);
    jest.replaceProperty(Config, 'COUNTRY', market);
    const rules = buildRules(market, 'en');
    const expected = rules.fieldGroupMap[group]?.filter((tag) => tag !== 'lc_v3_toggle_view');

    expect(unitDetailScreen.getFieldTags(listing, rules)).toEqual(expected);
    // The very same list, or the step would lose its fields.
    expect(unitDetailScreen.getFieldTags(listing, rules)).toBe(
      unitDetailScreen.getFieldTags(listing, rules),
    );
  });

  test('what belongs to a switch comes and goes with it', async () => {
    const { unitDetailScreen, config } = await openEditor();
    const rent = condo({ typeCode: 'RENT' });
    const tags = unitDetailScreen.getFieldTags(rent, config);
    expect(tags.filter((tag) => /diversity/.test(tag))).toEqual([]);

    unitDetailScreen.features.data = { 'listing-creation-v3-changes': true };
    const landArea = (listing: ListingDocument) => {
      unitDetailScreen.getFieldTags(listing, config);
      return config.fieldsMap.land_area_v1?.children?.[0]?.validations;
    };
    const room = condo({ typeCode: 'RENT', sizes: { bedrooms: { value: -1 } } });
    const optional = landArea(room);
    expect([landArea(rent), landArea(rent), landArea(room)]).toEqual([
      // What ends the checks of an empty field comes after it.
      ['required', ...(optional ?? [])],
      ['required', ...(optional ?? [])],
      optional,
    ]);
  });
});

describe('the summary', () => {
  const expiry = { expiry: { unix: Date.now() / 1000 + 1000 } };

  const openSummary = async (
    statusCode: string,
    charges: Record<string, number> | null,
    times = 1,
  ) => {
    const { summaryScreen } = await openEditor();
    const body = { result: [{ listingId: '5', charges }] };
    sandbox.faults.order({ request: 'listingPrices.listingIds=5', status: 200, body, times });
    await summaryScreen.listingPrices({ id: 5, statusCode });
    return summaryScreen;
  };

  test('adds up what the agent takes, and says when it is too much', async () => {
    const summary = await openSummary('ACT', { activate: 10, repost: 20, boost: 5 });
    expect(summary.total).toBe(20);
    summary.addOns('boost');
    summary.addOns('nothing');
    expect(summary.total).toBe(25);
    expect(summary.isLowCreditsIndicator({ statusCode: 'ACT' }, 15)).toBe(true);
    expect(summary.isLowCreditsIndicator({ statusCode: 'ACT' }, 20)).toBe(false);

    const expired = await openSummary('EXP', { activate: 12, boost: 5 });
    expect(expired.isLowCreditsIndicator({ statusCode: 'EXP' }, 15)).toBe(false);
    expired.addOns('boost');
    expect(expired.isLowCreditsIndicator({ statusCode: 'EXP' }, 15)).toBe(true);

    const draft = await openSummary('DRAFT', { activate: 4, 'boost-v2': 8 });
    draft.addOns('boost-v2');
    expect(draft.isLowCreditsIndicator({ statusCode: 'DRAFT' }, 10)).toBe(true);
  });

  test.each([
    [{ activate: 0 }, true],
    [{ 'boost-v2': 8 }, true],
    [null, false],
  ])('with the charges %j, whether the price is known: %s', async (charges, isKnown) => {
    expect((await openSummary('DRAFT', charges)).arePricesKnown).toBe(isKnown);
  });

  test('a listing that the price service does not name costs nothing', async () => {
    const { summaryScreen } = await openEditor();
    sandbox.faults.order({ request: 'listingPrices', status: 200, body: { result: [] } });
    await summaryScreen.listingPrices({ id: 5, statusCode: 'DRAFT' });
    expect([summaryScreen.arePricesKnown, summaryScreen.total]).toEqual([true, 0]);
  });

  test('what has become free costs nothing more', async () => {
    const summary = await openSummary('DRAFT', { activate: 4, 'boost-v2': 8 });
    const body = { result: [{ listingId: 5, charges: { 'boost-v2': 8 } }] };
    sandbox.faults.order({ request: 'listingPrices', status: 200, body });
    await summary.listingPrices({ id: 5, statusCode: 'DRAFT' }, true);
    expect(summary.total).toBe(0);
  });

  test('what the agent took beside what is due can outlast a new look at the prices', async () => {
    const summary = await openSummary('DRAFT', { activate: 4, 'boost-v2': 8 }, 3);
    summary.addOns('boost-v2');
    await summary.listingPrices({ id: 5, statusCode: 'DRAFT' }, true);
    expect(summary.total).toBe(12);
    await summary.listingPrices({ id: 5, statusCode: 'DRAFT' });
    expect(summary.total).toBe(4);
  });

  test.each([
    ['sg', 4],
    ['my', 20],
  ] as const)('in %s an expired listing costs what its button does', async (market, total) => {
    jest.replaceProperty(Config, 'COUNTRY', market);
    const summary = await openSummary('EXP', { activate: 4, repost: 20 });
    expect(summary.total).toBe(total);
    expect(summary.isLowCreditsIndicator({ statusCode: 'EXP' }, 10)).toBe(total > 10);
  });

  test('forgets the choices for one listing when the next one comes', async () => {
    jest.replaceProperty(Config, 'COUNTRY', 'my');
    const summary = await openSummary('ACT', { repost: 20, boost: 5 });
    summary.handleEnablePostOnOrl(true);
    sandbox.faults.order({ request: 'listingPrices', status: 500, times: 3 });

    await summary.listingPrices({ id: 5, statusCode: 'ACT' });
    expect([summary.total, summary.postOnOrl, summary.isFetch]).toEqual([20, true, false]);
    expect(summary.arePricesKnown).toBe(true);
    await summary.listingPrices({ id: 5, statusCode: 'SUSP' });
    expect([summary.total, summary.arePricesKnown]).toEqual([0, false]);
    await summary.listingPrices({ id: 6, statusCode: 'ACT' });
    expect([summary.total, summary.postOnOrl]).toEqual([0, false]);
  });

  test.each([
    ['th', {}, 'listings.reactivate'],
    ['th', expiry, 'edit_listing.ad_credit_summary.resume_free'],
    ['sg', {}, 'edit_listing.ad_credit_summary.reactivated'],
    ['sg', expiry, 'edit_listing.ad_credit_summary.resume'],
  ] as const)('in %s with the dates %j the button reads %s', async (market, dates, title) => {
    const { summaryScreen } = await openEditor();
    jest.replaceProperty(Config, 'COUNTRY', market);

    expect(summaryScreen.titleCTA({ dates })).toBe(title);
    summaryScreen.handleEnablePostOnOrl(true);
    expect(summaryScreen.postOnOrl).toBe(false);
  });
});
