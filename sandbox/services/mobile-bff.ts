/*
 * Answers the mobile app's calls about the signed-in agent, listings, credits, preferences and
 * media. The sign-in check comes first, then four route modules are mounted on the same app, and
 * the remaining handlers follow. Most data comes from stores looked up by world, which the
 * handlers read and change directly; the communication preferences live in a map of their own.
 * Listings are reshaped on the way out, either by the local unified helper or by managedListing.
 */
import type { Context } from 'hono';
import { clientCredentials, form, json, query, refuse, requireOwn, signedIn } from '../checks';
import { agenciesOf } from '../data/agencies';
import { profilesOf } from '../data/agentProfiles';
import { agentRecordsOf } from '../data/agentRecords';
import { creditsOf } from '../data/credits';
import { geoHierarchyOf } from '../data/listingReferences';
import {
  areaText,
  type Listing,
  priceText,
  propertyTypeText,
  titleOf,
  typeText,
} from '../data/listings';
import { findListing, managedListing, managementOf } from '../data/managedListings';
import { fileOf, mediaOf, mediaUrl, urlTemplate } from '../data/media';
import { listingsAt, placementsOf } from '../data/placements';
import type { Routes } from '../World';
import { routes as adCreditOrders } from './mobile-bff/adCreditOrders';
import { routes as dashboard } from './mobile-bff/dashboard';
import { routes as listingManagement } from './mobile-bff/listingManagement';
import { routes as listingMedia } from './mobile-bff/listingMedia';

const videoSites = /\b(youtube\.com|youtu\.be|vimeo\.com|tiktok\.com|matterport\.com)\b/;

/**
 * The id arrives as text, while the agent records are looked up by number.
 */
interface AgentChanges {
  id: string;
  description?: string;
  jobTitle?: string;
  website?: string;
  agency: { id?: string; name?: string; ceaLicenseNo?: string };
  webUser: { person: { contactInformation: object } };
}

export const routes: Routes = (app, world) => {
  const media = mediaOf(world);

  const listing = (id: string) => findListing(world, id);

  // Builds the nested shape of the v5 listing from a flat one. Stored times are in milliseconds
  // and go out in whole seconds: 1,700,000,000,999 becomes 1,700,000,000.
  const unified = (c: Context, one: Listing) => ({
    id: one.id,
    title: { en: titleOf(one, 'en'), th: titleOf(one, 'th') },
    headlines: [{ locale: 'en', text: titleOf(one, 'en') }],
    media: {
      cover: media.coverOf(one.id).map((photo) => ({ urlTemplate: urlTemplate(c, photo) })),
    },
    location: {
      address: { formatted: `${one.address}, ${one.district}` },
      point: { lat: one.lat, lon: one.lon },
    },
    unitDetails: {
      configuration: { bedrooms: { value: one.bedrooms }, bathrooms: { value: one.bathrooms } },
      dimensions: { floor: { size: [{ value: one.area, formatted: areaText(world, one) }] } },
    },
    project: {
      metaByType: {
        verified: { id: one.id - 20_000_000, property: { type: { text: propertyTypeText(one) } } },
      },
    },
    listingType: { code: one.type, text: typeText(one) },
    price: { formatted: priceText(world, one), min: one.price },
    dates: {
      firstPosted: { timestamp: Math.floor(one.postedAt / 1000) },
      expiry: { timestamp: Math.floor(managementOf(world)(one).expiresAt / 1000) },
    },
    urls: { listing: { mobile: `${world.settings.ORIGINS['portal-web']}/listing/${one.id}` } },
  });

  // Must stay above the mounts and handlers below, since Hono applies middleware only to handlers
  // registered after it.
  app.use(signedIn(world));
  adCreditOrders(app, world);
  dashboard(app, world);
  listingManagement(app, world);
  listingMedia(app, world);

  app.get('/users/me', (c) => c.json(c.var.agent.user));

  app.get('/v1/message/count', (c) => {
    query(c, 'region');
    return c.json({ archived: 4, inbox: 9, new: 2 });
  });

  app.patch('/v1/profile', clientCredentials(world), async (c) => {
    query(c, 'region', 'locale');
    const { agent } = await json<{ agent: AgentChanges }>(c, 'agent');
    // Ownership is checked before the lookup, so asking for another agent's id never gets as far
    // as the 404.
    requireOwn(c, agent.id);
    const record = agentRecordsOf(world).get(Number(agent.id));
    if (!record) throw refuse(404, 'No such agent.');
    const { description, jobTitle, website, agency, webUser } = agent;
    Object.assign(record, { description, jobTitle, website });
    // The public profile holds the description as aboutYou, so the change is copied there by hand.
    // An agent without a profile has the copy written to a throwaway object, as Object.assign
    // would throw on undefined.
    Object.assign(profilesOf(world).get(record.id)?.agent ?? {}, {
      aboutYou: description,
      jobTitle,
    });
    // The agency's id comes as text and is put back as a number by the last source. If it is
    // missing or empty, that source adds nothing.
    Object.assign(record.agency, agency, agency.id && { id: Number(agency.id) });
    Object.assign(record.webUser.person.contactInformation, webUser.person.contactInformation);
    const { region } = record.webUser.person.contactInformation;
    const regions: Partial<Record<string, { region: string }>> = geoHierarchyOf(world);
    // Has to follow the merge above, because the code may just have changed. The description is
    // then looked up from the code, and an unknown code keeps the description it has.
    region.description = regions[region.code]?.region ?? region.description;
    return c.json([record.id]);
  });

  const credits = creditsOf(world);
  // Worked out once, when the routes are registered: a start in 2027 gives 2028-01-31.
  const nextYear = `${new Date().getFullYear() + 1}-01-31`;

  app.get('/v1/agent/getAvailableCredit', (c) => {
    query(c, 'region');
    return c.json({ balanceCredit: credits.ad });
  });

  // The credits are read at the time of the request. A balance of 20 does not count as low, 19
  // does.
  app.get('/v1/agent/credit-info', (c) => {
    query(c, 'region');
    return c.json({
      totalCredits: credits.ad,
      isLowCredits: credits.ad < 20,
      isCreditsExpiring: false,
      expiringPurchases: [
        { purchaseId: 71, balance: credits.ad, expiryDate: { date: `${nextYear} 23:59:59` } },
      ],
    });
  });

  // The threshold here is 10, half that of ad credits.
  app.get('/v1/agent/getCrestCreditBalance', (c) => {
    query(c, 'region', 'agentId', 'includeActiveRecord');
    return c.json({
      balanceCredit: credits.crest,
      isLowCredits: credits.crest < 10,
      isCreditsExpiring: true,
      expiringPurchases: [{ purchaseId: 72, balance: credits.crest, daysLeft: 12 }],
    });
  });

  app.get('/v1/agent/searchAgency', (c) => {
    query(c, 'region', 'locale');
    return c.json(agenciesOf(world));
  });

  const preferences = new Map<string, Record<string, unknown>>();

  // An email with nothing saved still gets status 200; success: false is what tells the app.
  app.get('/v1/communication-preferences-new', (c) => {
    const result = preferences.get(query(c, 'email', 'region').email);
    return c.json(
      result ? { success: true, result } : { success: false, error_message: 'No record found' },
    );
  });

  app.on(['POST', 'PUT'], '/v1/communication-preferences-new', async (c) => {
    // The email is the key and the region is set aside, so neither ends up among the saved
    // preferences.
    const { email, region: _, ...changes } = await form(c, 'email', 'region');
    // Form values are text. Only "0" and "1" turn into numbers; "WEEKLY" or "2" stays as it came.
    const isNumber = (value: unknown) => value === '0' || value === '1';
    const read = Object.entries(changes).map(([name, value]) => [
      name,
      isNumber(value) ? Number(value) : value,
    ]);
    // Later spreads win: defaults, then what was saved, then this request. Saving marketNews first
    // and agentWeeklySummary=0 afterwards therefore keeps both, and every stored result is
    // complete.
    const result = {
      promotionalPartnerNews: 1,
      marketNews: 'WEEKLY',
      newProjectsAndLaunches: 'WEEKLY',
      agentWeeklySummary: 1,
      ...preferences.get(email),
      ...Object.fromEntries(read),
    };
    preferences.set(email, result);
    return c.json({ success: true, result });
  });

  app.get('/v1/products', (c) => {
    const { status, group } = listing(query(c, 'agent_id', 'listing_id').listing_id);
    // One answer serves both products: the listing must have status ACT and be in a group other
    // than C.
    const eligible = status === 'ACT' && group !== 'C';
    return c.json(['zippon', 'promoted-listing'].map((product) => ({ product, eligible })));
  });

  app.get('/v1/listing/es/search', (c) => {
    const { agentId, mrt_stations } = query(c, 'region', 'agentId', 'mrt_stations');
    requireOwn(c, agentId);
    // An objectId of "A1/B2" is compared as "A1,B2". The whole text must be equal, so "B2,A1" or
    // "A1" alone finds nothing and the listings come back empty.
    const stations = placementsOf(world).filter(
      ({ objectId }) => objectId.replaceAll('/', ',') === mrt_stations,
    );
    const listings = stations.flatMap((one) => listingsAt(world, one, Number(agentId)));
    return c.json({ listings: listings.map((one) => managedListing(c, world, one)) });
  });

  app.get('/v5/listings/:id', (c) => {
    query(c, 'brand');
    return c.json(unified(c, listing(c.req.param('id'))));
  });

  app.post('/v1/linked-media/validate', async (c) => {
    const { html } = await json<{ html: string }>(c, 'html');
    return c.json({ isValid: videoSites.test(html) });
  });

  app.get('/v1/media/:id', (c) => {
    const medium = media.get(c.req.param('id'));
    const [url, thumbnailUrl] = ['original', 'V150'].map((view) => mediaUrl(c, medium, view));
    return c.json([{ url, thumbnailUrl }]);
  });

  app.post('/v1/media/crop/:id', async (c) => {
    const { modifiedFile } = await form(c, 'modifiedFile', 'agentId');
    const medium = media.get(c.req.param('id'));
    // The crop is stored beside the original, which stays as it was. The count goes from unset to
    // 1 on the first crop.
    medium.modified = fileOf(modifiedFile);
    medium.crops = (medium.crops ?? 0) + 1;
    return c.json({ media: medium.id });
  });
};
