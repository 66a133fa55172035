/*
 * Lets an agent create, change, read and post listings. A form passes faultsOf before it is
 * stored, and reading puts it together with the listing's state and media. Posting takes its price
 * from chargesOf, pays from the shared credits and marks the listing active on a portal, after
 * which the offerings and the credit summary show the new state. The agent's own portal keeps its
 * state on the listing, the other one in otherPortal.
 */
import type { Context } from 'hono';
import { json, query, refuse, signedIn } from '../checks';
import { creditsOf } from '../data/credits';
import { type ListingForm, listingFormsOf, merged } from '../data/listingForms';
import type { Listing } from '../data/listings';
import { findOwnListing, managementOf, pricesOf } from '../data/managedListings';
import { type Medium, mediaOf, mediaUrl, urlTemplate } from '../data/media';
import { placesOf, projectsOf } from '../data/places';
import { projectPhotosOf } from '../data/projectPhotos';
import { referenceOf, referencesOf } from '../data/references';
import type { Env, Routes } from '../World';

/**
 * Each name is also the member of the request body that lists the portals to post on.
 */
type Orders = 'publishes' | 'reposts' | 'reactivates';
type Posting = Partial<Record<Orders, { brand: string }[]>> & { currencyTypeCode?: string };

/**
 * 90 days in milliseconds, the same span that the offerings give as productDuration.
 */
const lifetime = 90 * 24 * 60 * 60_000;
/** Where the ad products are unified, posting has a price of its own. */
const unifiedPrices = { activate: 5 };

export const routes: Routes = (app, world) => {
  const forms = listingFormsOf(world);
  const media = mediaOf(world);
  // One balance serves all routes here: post takes from it, and the offerings and the credit
  // summary read what is left.
  const credits = creditsOf(world);
  const ownBrand = world.profile === 'orl' ? 'orl' : 'vd';
  const brands = world.settings.COUNTRY === 'my' ? ['vd', 'orl'] : ['vd'];
  /** Where listings stand on the other portal: the state of each by its id. */
  const otherPortal = new Map<number, string>();

  app.use(signedIn(world));

  const ownListing = (c: Context<Env>, id = c.req.param('id') ?? '') =>
    findOwnListing(c, world, id);

  // A listing that the other portal has no entry for counts as a draft there, whatever its state
  // on the own portal.
  const statusOn = (brand: string, { id, status }: Listing) =>
    brand === ownBrand ? status : (otherPortal.get(id) ?? 'DRAFT');

  /** What is wrong with a listing, by the names of its members; nothing when all is well. */
  function faultsOf(form: Partial<ListingForm>) {
    // Missing parts fall back to empty values, so an incomplete form ends up as a list of faults
    // instead of an exception. Only the metadata under the project's own type is read.
    const { type = '', metaByType } = form.project ?? {};
    const { property, tenureCode, locationLevels = {} } = metaByType?.[type] ?? {};
    const unit = form.unitDetails;
    // A code that was left out passes, which keeps fields such as the furnishing optional. The
    // check of the property subtype therefore asks for a value first.
    const isKnown = (table: string, code: unknown) =>
      code == null || referenceOf(world, table, code) !== undefined;
    const isPlace = (id: unknown) => id == null || placesOf(world).some((place) => place.id === id);
    // At least one text is needed, and each must be non-empty, within the length and meant for a
    // portal in brands. A headline of 70 characters passes, one of 71 fails.
    const hasText = (texts: ListingForm['headlines'] = [], length = 10_000) =>
      texts.length > 0 &&
      texts.every(
        ({ text, brand }) => text && text.length <= length && brands.includes(`${brand}`),
      );
    // Custom levels are set aside because the remaining values are looked up as ids of places.
    const { customLevels: _, ...places } = locationLevels;
    // A truthy value means that the member is right, and the keys go into the answer as the names
    // of the faults. A missing price becomes NaN, which is not above 0, so it fails just as a
    // price of 0 does.
    const checks = {
      'listingType.code': form.listingType && isKnown('listingTypes', form.listingType.code),
      'headlines[0].text': hasText(form.headlines, 70),
      'descriptions[0].text': hasText(form.descriptions),
      'price.value': Number(form.price?.value) > 0,
      'project.property.subType':
        property?.subType && isKnown('propertySubtypes', property.subType),
      'project.property.unitType': isKnown('unitTypes', property?.unitType),
      'project.tenureCode': isKnown('tenures', tenureCode),
      'project.locationLevels': Object.values(places).every(isPlace),
      'unitDetails.furnishing': isKnown('furnishings', unit?.furnishing),
      'unitDetails.condition': isKnown('conditions', unit?.condition),
      'unitDetails.hdbTypeCode': isKnown('hdbTypes', unit?.hdbTypeCode),
      'unitDetails.directionCode': isKnown('directions', unit?.directionCode),
    };
    const faults = Object.entries(checks).filter(([, isRight]) => !isRight);
    // The callers test the result for truth, so a form without faults must give undefined: an
    // empty object would count as a refusal.
    return faults.length > 0
      ? Object.fromEntries(faults.map(([name]) => [name, 'is missing or unknown']))
      : undefined;
  }

  const refusal = (c: Context, details: object) =>
    c.json(
      { error: { name: 'VALIDATION', message: 'The listing is not complete.', details } },
      400,
    );

  app.post('/v1/listings', async (c) => {
    const form = await json<ListingForm>(c);
    const details = faultsOf(form);
    if (details) return refusal(c, details);
    return c.json({ id: forms.add(c.var.agent.user.agentId, form).id }, 201);
  });

  app.patch('/v1/listings/:id', async (c) => {
    const listing = ownListing(c);
    // The check runs on the merged form, so a patch needs to hold only what changes. The form is
    // handed to keep after it has passed.
    const form = merged(forms.of(listing), await json(c)) as ListingForm;
    const details = faultsOf(form);
    if (details) return refusal(c, details);
    forms.keep(listing, form);
    return c.json({ id: listing.id });
  });

  app.get('/v1/listings/:id', (c) => {
    const listing = ownListing(c);
    const form = forms.of(listing);
    const { type, metaByType } = form.project;
    // Without an id this is NaN, which equals no project's id, so the project is unknown and its
    // photos are an empty list.
    const projectId = Number(metaByType?.[type]?.id);
    const known = projectsOf(world).find(({ id }) => id === projectId);
    // The form is spread first, so the id, state and media below win over members of the same name
    // in it. The form's own media members stay unless mediaAnswer has the same ones.
    return c.json({
      ...form,
      id: listing.id,
      version: 3,
      statusCode: listing.status,
      postedOnBrands: brands.filter((brand) => statusOn(brand, listing) === 'ACT'),
      media: { ...(form.media as object), ...mediaAnswer(c, listing, known?.id) },
    });
  });

  function mediaAnswer(c: Context, { id }: Listing, projectId?: number) {
    const image = (medium: Medium) => {
      // This id is the medium's and hides the listing's id of the outer function. The angle goes
      // out under the name rotationAngle.
      const { id, caption, statusCode, sortOrder, isCover = false, angle: rotationAngle } = medium;
      const urls = { urlTemplate: urlTemplate(c, medium) };
      return { id, caption, statusCode, sortOrder, isCover, rotationAngle, ...urls };
    };
    // A video has all that an image has. The url is there only when an original is held, so a
    // video without one is left with its embedHtml.
    const video = (medium: Medium) => ({
      ...image(medium),
      ...(medium.original && { url: mediaUrl(c, medium, 'original') }),
      embedHtml: medium.videoEmbedHtml,
      thumbnailUrl: mediaUrl(c, medium, 'thumbnail'),
    });
    // The cover is the first one found. Without any it is undefined, and JSON leaves the member
    // out.
    return {
      listingImages: media.of(id, 'UPHO').map(image),
      listingFloorPlans: media.of(id, 'UFLOO').map(image),
      listingSitePlans: [],
      listingVideos: media.of(id, 'UMOV').map(video),
      listingVirtualTours: media.of(id, 'UTOUR').map(video),
      project: projectId ? projectPhotosOf(world, projectId).map(image) : [],
      projectFloorPlans: [],
      cover: media.coverOf(id).map(image)[0],
    };
  }

  /** A listing that was active keeps its type and its place. */
  app.get('/v1/permissions/listings/:id', (c) => {
    const isOpen = ownListing(c).status === 'DRAFT';
    const closable = ['listingType', 'categoryType', 'propertyType', 'propertySubtype'];
    const places = ['locationText', 'locationPostalCode', 'locationStreet'];
    const edit = Object.fromEntries([...closable, ...places].map((key) => [key, isOpen]));
    return c.json({ permissions: { edit } });
  });

  app.get('/v1/references', (c) => {
    // Only the exact header th-TH gives Thai; any other value, or none, gives English.
    const language = c.req.header('accept-language') === 'th-TH' ? 'th' : 'en';
    const tables: Record<string, object[]> = {};
    const all = referencesOf(world);
    for (const one of all) {
      // The parent is sought by its code among the references of all tables, so it may belong to
      // another table than its child. Entries without a parent get no parent members.
      const parent = all.find(({ code }) => one.parent && code === one.parent);
      tables[one.table] ??= [];
      // A reference without a text in the asked language shows its English one.
      tables[one.table]?.push({
        code: one.code,
        description: one[language] || one.en,
        ...(parent && { parentCode: parent.code, parentName: parent[language] || parent.en }),
      });
    }
    return c.json(tables);
  });

  // The first portal is cut off the list of brands, so with a single portal the external accounts
  // are an empty list.
  app.get('/v1/users/profile', (c) => {
    const { agentId, umstid } = c.var.agent.user;
    return c.json({
      id: agentId,
      trackingId: umstid,
      account: { type: 'INDIVIDUAL', subType: 'AGENT' },
      packageInfo: { code: 'PREMIUM', description: 'Premium' },
      permissions: { listing: { canEdit: true, permission: { categoryType: ['R', 'C'] } } },
      // The account on the other portal
      externalAttributes: brands.slice(1).map(() => ({ listerId: 700_000 + agentId })),
      accountManager: {
        name: 'Amelia Goh',
        mobile: '+65 6000 1122',
        email: 'amelia.goh@deskora.example',
      },
    });
  });

  // The unified price is spread last and replaces the listing's own: activating then costs 5,
  // while the other charges stay as they are.
  const chargesOf = (listing: Listing, isUnified: boolean): Partial<Record<string, number>> => ({
    ...pricesOf(world, listing).charges,
    ...(isUnified && unifiedPrices),
  });

  /** What it costs to post a listing on each portal, or to post it there again. */
  function offerings(listing: Listing, group: string, currencies: string[], isUnified = true) {
    const prices = chargesOf(listing, isUnified);
    return brands.flatMap((brand) => {
      const listingStatusCode = statusOn(brand, listing);
      // What was never posted has no price of a repost. Some portals say so, others say nothing.
      const hasPrice = group !== 'repost' || listingStatusCode !== 'DRAFT';
      // The id decides between the two ways: for a repost of a draft, listing 1001 gives no offer
      // at all, while listing 1002 gives offers whose undefined cost is missing from the JSON.
      if (!hasPrice && listing.id % 2) return [];
      // An offer can be consumed when action and state agree: a repost needs an active listing,
      // any other group one that is not active. The balance plays no part in canConsume, it is
      // only reported as remaining.
      return currencies.map((currencyTypeCode) => ({
        brand,
        currencyTypeCode,
        listingStatusCode,
        typeCode: group,
        cost: hasPrice ? prices[group] : undefined,
        remaining: currencyTypeCode === 'totavo_credit' ? credits.crest : credits.ad,
        productDuration: 90,
        canConsume: (listingStatusCode === 'ACT') === (group === 'repost'),
        denialReasons: [],
      }));
    });
  }

  app.get('/v1/ads-products/offerings', (c) => {
    const { listingId, groupTypeCodes } = query(c, 'listingId', 't');
    const listing = ownListing(c, listingId);
    // This older route offers ad credits alone and leaves the unified price out, hence the false.
    const products = offerings(listing, groupTypeCodes ?? 'activate', ['ad_credit'], false);
    // Who asks for the price of one action hears nothing else.
    const prices = products.map(({ brand, cost }) => ({ brand, cost }));
    return c.json({ products: groupTypeCodes ? prices : products });
  });

  app.get('/v2/ads-products/offerings', (c) => {
    const given = query(c, 'listingIds', 't', 'groupTypeCodes', 'includeBalance');
    const currencies = ['ad_credit', 'totavo_credit'];
    // Several ids come as one text with commas, and each goes through ownListing. Two listings on
    // two portals in two currencies make eight offers.
    const products = given.listingIds
      .split(',')
      .flatMap((id) => offerings(ownListing(c, id), given.groupTypeCodes, currencies));
    return c.json({ products });
  });

  // Ad credits are listed once for each portal, but the same balance stands behind every entry, so
  // the amounts must not be added up.
  app.get('/v2/ads-products/credit-summary', (c) =>
    c.json({
      data: [
        ...brands.map((brand) => ({
          currencyTypeCode: 'ad_credit',
          brand,
          remaining: credits.ad,
        })),
        { currencyTypeCode: 'totavo_credit', brand: ownBrand, remaining: credits.crest },
      ],
    }),
  );

  /** Posts a listing on the portals that the request names, as far as the credits reach. */
  async function post(c: Context<Env>, name: Orders, product: string, isUnified = true) {
    const listing = ownListing(c);
    const prices = chargesOf(listing, isUnified);
    const posting = await json<Posting>(c, name);
    // Any currency other than totavo_credit, or none, is paid in ad credits.
    const account = posting.currencyTypeCode === 'totavo_credit' ? 'crest' : 'ad';
    // The portals are served in the order given and each pays before the next is looked at. With 7
    // credits and a cost of 5, the first succeeds and leaves 2, and the second is denied while the
    // answer still reports both.
    const results = (posting[name] ?? []).map(({ brand }) => {
      if (!brands.includes(brand)) throw refuse(400, `No portal ${brand}.`);
      const isDraft = statusOn(brand, listing) === 'DRAFT';
      // A draft pays for activation even when a repost was asked for, because it was not yet
      // posted on that portal. An action without a price costs nothing.
      const cost = prices[isDraft ? 'activate' : product] ?? 0;
      if (cost > credits[account]) {
        return { brand, isSuccess: false, denialReasons: ['INSUFFICIENT_BALANCE'] };
      }
      credits[account] -= cost;
      const now = Date.now();
      // The status must go where statusOn reads it: into the map for the other portal, onto the
      // listing for the own one. Posting on the other portal leaves postedAt untouched.
      if (brand !== ownBrand) otherPortal.set(listing.id, 'ACT');
      else Object.assign(listing, { status: 'ACT', postedAt: now, updatedAt: now });
      // There is one expiry for all portals, so posting on either of them sets it to 90 days from
      // now.
      managementOf(world)(listing).expiresAt = now + lifetime;
      return { brand, isSuccess: true, denialReasons: [] };
    });
    return c.json({ results });
  }

  // The first version charges the listing's own activation price. The second version's routes
  // below leave the last argument out and so use the unified one.
  app.post('/v1/listings/:id/publish', (c) => post(c, 'publishes', 'activate', false));
  app.post('/v2/listings/:id/publish', (c) => post(c, 'publishes', 'activate'));
  app.post('/v2/listings/:id/repost', (c) => post(c, 'reposts', 'repost'));
  app.post('/v2/listings/:id/reactivate', (c) => post(c, 'reactivates', 'activate'));

  // The body is read, but nothing of it is kept.
  app.post('/v1/location/building-request', async (c) => {
    await json(c);
    return c.json({ success: true }, 201);
  });
};
