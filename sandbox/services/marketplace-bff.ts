/*
 * Serves an agent's public profile and the edits to it, along with the agent's active listings,
 * reviews, posts, events and generated descriptions. Most handlers fetch the signed-in agent's
 * profile through own and change that object in place, so the next reading of the profile shows
 * the edit. Listings are turned into cards by one shared function, and activeListings feeds both
 * the paged lists and the map clusters. The body is read before the profile is changed.
 */
import type { Context } from 'hono';
import { askedLanguage } from '../askedLanguage';
import { json, query, refuse, signedIn } from '../checks';
import {
  hdbEstates,
  historyOf,
  languages,
  profilesOf,
  skills,
  specializationsOf,
} from '../data/agentProfiles';
import { agentRecordsOf } from '../data/agentRecords';
import {
  areaText,
  type Listing,
  listingsOf,
  priceText,
  propertyTypeText,
  titleOf,
} from '../data/listings';
import { findListing } from '../data/managedListings';
import { mediaOf, mediaUrl, urlTemplate } from '../data/media';
import type { Env, Routes } from '../World';

type Fields = Record<string, unknown>;

/**
 * A function and not a constant, so that the language is asked for each time a card is made.
 */
const bedroomWord = () => (askedLanguage() === 'th' ? 'ห้องนอน' : 'bed');

/** What is saved is the code. */
const regionOf = (code: string) => ({ id: `region-${code}`, code });

/**
 * Turns "1.2,103.8" into [1.2, 103.8], latitude first. Without a text it gives undefined, and the
 * caller's defaults take over.
 */
const corner = (text?: string) => text?.split(',').map(Number);

export const routes: Routes = (app, world) => {
  const media = mediaOf(world);
  const profiles = profilesOf(world);
  // Posts and events draw from the same counter, so no two entries made here share an id. The
  // first one gets 9101.
  let latestId = 9100;
  const nextId = () => {
    latestId += 1;
    return latestId;
  };

  // Gives the stored profile itself and not a copy; the handlers rely on this when they assign to
  // its members.
  function own(c: Context<Env>) {
    const profile = profiles.get(c.var.agent.user.agentId);
    if (!profile) throw refuse(404, 'No profile.');
    return profile;
  }

  // Sizes join what is known, as in "3 bed · " followed by the area. With no bedrooms, or 0 of
  // them, the area stands alone. A listing without a cover gets an undefined cover, which JSON
  // leaves out.
  const card = (c: Context, one: Listing) => ({
    id: one.id,
    name: titleOf(one),
    price: { pretty: priceText(world, one) },
    sizes: [one.bedrooms && `${one.bedrooms} ${bedroomWord()}`, areaText(world, one)]
      .filter(Boolean)
      .join(' · '),
    typeText: propertyTypeText(one),
    fullAddress: `${one.address}, ${one.district}`,
    media: {
      cover: media.coverOf(one.id).map((photo) => ({ V550: mediaUrl(c, photo, 'V550') }))[0],
    },
  });

  /** The signed-in agent's active listings within the map area, region and market type asked for. */
  function activeListings(c: Context<Env>) {
    const { isCommercial, regionCode, sw, ne } = query(c, 'marketplace');
    // A corner that is not given opens the area to the edge of the world, so without sw and ne the
    // place does not limit the result.
    const [south = -90, west = -180] = corner(sw) ?? [];
    const [north = 90, east = 180] = corner(ne) ?? [];
    // When isCommercial is left out, both market types pass. The text "true" keeps group C, and
    // "false" keeps the other groups. Listings right on the border of the area are included.
    return listingsOf(world).filter(
      ({ agentId, status, group, region, lat, lon }) =>
        agentId === c.var.agent.user.agentId &&
        status === 'ACT' &&
        (!isCommercial || (group === 'C') === (isCommercial === 'true')) &&
        (!regionCode || region === regionCode) &&
        lat >= south &&
        lat <= north &&
        lon >= west &&
        lon <= east,
    );
  }

  // Hono runs handlers in the order of registration, so this must stay above the routes, which
  // read the agent from c.var.
  app.use(signedIn(world));

  app.get('/bff/agent/agent-profile', (c) => {
    query(c, 'marketplace', 'locale');
    const profile = own(c);
    const { agentId } = c.var.agent.user;
    // The BRONZE package switches the upgrade section on, and the seller section and the slideshow
    // editing off.
    const isBasic = profile.agent.packageType === 'BRONZE';
    // An uploaded file tells its own MIME type; anything else is given as JPEG. A video with embed
    // code sends that code in place of an address.
    const pictures = (...classes: string[]) =>
      media.of(agentId, ...classes).map((medium, index) => ({
        id: medium.id,
        mediaId: medium.id,
        agentId,
        isPrimary: index === 0 ? 1 : 0,
        sortOrder: medium.sortOrder,
        mediaType: medium.mediaType,
        mediaClass: medium.mediaClass,
        mimeType: medium.original instanceof File ? medium.original.type : 'image/jpeg',
        mediaUrl: medium.videoEmbedHtml ?? mediaUrl(c, medium, 'modified'),
        originalFileUrl: medium.original ? mediaUrl(c, medium, 'original') : '',
        thumbnail: '',
      }));
    // The profile stores only ids and codes of languages, skills, services, estates and
    // highlighted listings. They are resolved here by filtering the full tables, so the answer
    // follows the order of the tables, not that of the agent's choice, and unknown ids vanish.
    return c.json({
      data: {
        agent: profile.agent,
        agency: profile.agency,
        ratings: { averageRating: 4.6, numberOfRatings: profile.reviews.length },
        carouselImage: pictures('ABGPH', 'ABVID'),
        // The newest photo counts.
        profileImage: pictures('APHO').reverse(),
        socialProfile: profile.socialProfile,
        ...profile.frame,
        ...historyOf(world),
        agentLanguages: languages
          .filter(({ id }) => profile.languageIds.includes(id))
          .map(({ id, name }) => ({ languageId: id, language: name })),
        agentSkills: skills
          .filter(({ id }) => profile.skillIds.includes(id))
          .map(({ id, ...skill }) => ({ ...skill, skillsId: id })),
        services: specializationsOf(world).filter(({ id }) =>
          profile.specializationIds.includes(id),
        ),
        operatesIn: {
          regions: profile.regions.map(regionOf),
          hdbEstates: hdbEstates
            .filter(({ code }) => profile.hdbEstatesCodes.includes(code))
            .map(({ code, description }) => ({ code, name: description })),
        },
        highlightedListings: listingsOf(world)
          .filter(({ id }) => profile.highlightedIds.includes(id))
          .map((one) => card(c, one)),
        featuredReviews: profile.reviews.filter(({ isFeatured }) => isFeatured),
        sellerPitch: profile.sellerPitch,
        posts: profile.posts,
        agentEvents: profile.events,
        shouldShowActiveListings: true,
        shouldShowUpgradeSection: isBasic,
        shouldShowProfilePhotoEdit: true,
        shouldShowSellerProfileSection: !isBasic,
        shouldShowBackgroundSlideshowEdit: !isBasic,
      },
    });
  });

  app.patch('/bff/agent/agent-profile/update', async (c) => {
    // Languages and social profiles are taken out first because they are kept beside the agent's
    // record, not in it. All other fields are written onto the agent as they come.
    const { languageIds, socialProfiles, ...fields } = await json<
      Fields & { languageIds?: number[]; socialProfiles?: Fields }
    >(c);
    const profile = own(c);
    Object.assign(profile.agent, fields);
    // The older profile is of the same agent.
    const { aboutYou: description, jobTitle } = profile.agent;
    // This must follow the assignment above to copy the new texts. Where the agent has no older
    // record, the empty object takes the values and is dropped.
    Object.assign(agentRecordsOf(world).get(c.var.agent.user.agentId) ?? {}, {
      description,
      jobTitle,
    });
    // Only the networks that were sent change, and Object.assign ignores an undefined source, so a
    // request without social profiles leaves them alone.
    Object.assign(profile.socialProfile, socialProfiles);
    if (languageIds) profile.languageIds = languageIds.map(Number);
    // The answer repeats only the parts that the request held, but gives the social profiles whole
    // after merging.
    const changed = {
      agentId: c.var.agent.user.agentId,
      ...fields,
      ...(socialProfiles && { socialProfiles: profile.socialProfile }),
      ...(languageIds && {
        languages: languages.filter(({ id }) => profile.languageIds.includes(id)),
      }),
    };
    return c.json({ data: { data: changed } });
  });

  app.put('/bff/agent/agent-profile/update-photo', async (c) => {
    // A part that is left out becomes an empty text, so an empty object clears the frame.
    const { frameColor = '', frameText = '' } = await json<Partial<Record<string, string>>>(c);
    own(c).frame = { frameColor, frameText };
    return c.json({ isSuccess: true });
  });

  app.get('/bff/agent/geo/neighborhood/list', (c) => {
    query(c, 'locale');
    // The set keeps each district once, in the order in which the listings first name it. The
    // first gets the id 501, the next 502, so the ids hold only as long as that order does.
    const districts = new Set(listingsOf(world).map(({ district }) => district));
    const results = [...districts].map((name, index) => ({ areaId: String(501 + index), name }));
    return c.json({ data: { results } });
  });

  app.get('/bff/agent/languages', (c) => c.json({ data: languages }));
  app.get('/bff/agent/skills', (c) => c.json({ data: skills }));
  app.get('/bff/agent/specializations', (c) => c.json({ data: specializationsOf(world) }));

  app.put('/bff/agent/agent-profile/skills/update', async (c) => {
    const { skillIds } = await json<{ skillIds: string[] }>(c, 'skillIds');
    // The ids come as text but are compared with numeric ids by includes, which does not convert,
    // so they must be stored as numbers.
    own(c).skillIds = skillIds.map(Number);
    return c.json({ isSuccess: true });
  });

  app.put('/bff/agent/agent-profile/specializations/update', async (c) => {
    const given = await json<{ specializationIds: string[] }>(c, 'specializationIds');
    own(c).specializationIds = given.specializationIds.map(Number);
    return c.json({ isSuccess: true });
  });

  app.put('/bff/agent/agent-profile/operated-areas', async (c) => {
    const { regions } = await json<{ regions: string[] }>(c, 'regions');
    // The new list replaces the old one, so a region that is not sent again is removed.
    own(c).regions = regions;
    return c.json({ data: { regions: regions.map(regionOf) } });
  });

  app.put('/bff/agent/agent-profile/hdb-estates', async (c) => {
    const { hdbEstatesCodes } = await json<{ hdbEstatesCodes: string[] }>(c, 'hdbEstatesCodes');
    // The codes are kept as sent, while the answer names only the estates found in the table.
    own(c).hdbEstatesCodes = hdbEstatesCodes;
    const chosen = hdbEstates.filter(({ code }) => hdbEstatesCodes.includes(code));
    return c.json({ data: { agentId: c.var.agent.user.agentId, hdbEstates: chosen } });
  });

  app.patch('/bff/agent/agent-profile/vendaro', async (c) => {
    query(c, 'marketplace');
    // Members that the body leaves out keep their old values.
    Object.assign(own(c).sellerPitch, await json(c));
    return c.json({ isSuccess: true });
  });

  app.get('/bff/agent/agent-profile/active-listings', (c) => {
    const { page = '1', limit = '20' } = c.req.query();
    // Sales and rentals are paged separately: page 2 with a limit of 20 skips 20 of each type, and
    // one answer can hold up to 40 cards.
    const ofType = (type: string) =>
      activeListings(c)
        .filter((one) => one.type === type)
        .slice((Number(page) - 1) * Number(limit), Number(page) * Number(limit))
        .map((one) => card(c, one));
    return c.json({ data: { salelistings: ofType('SALE'), rentlistings: ofType('RENT') } });
  });

  app.get('/bff/agent/agent-profile/active-listing-clusters', (c) => {
    const { zoom, listingType } = query(c, 'zoom', 'listingType');
    // The map is cut into square cells, and each step of zoom halves their side: 90 degrees at
    // zoom 0, 45 at zoom 1, 22.5 at zoom 2.
    const cell = 90 / 2 ** Number(zoom);
    const cells = new Map<string, Listing[]>();
    for (const one of activeListings(c)) {
      if (one.type !== listingType.toUpperCase()) continue;
      // At zoom 1, a listing at 1.3, 103.8 falls into the cell "0,2". Rounding down instead of
      // towards zero keeps the cells on both sides of the equator apart.
      const key = [one.lat, one.lon].map((degrees) => Math.floor(degrees / cell)).join();
      cells.set(key, [...(cells.get(key) ?? []), one]);
    }
    // Without a start value, reduce throws on an empty list. That cannot happen here, as a cell
    // comes into being with its first listing.
    const mean = (values: number[]) => values.reduce((sum, value) => sum + value) / values.length;
    // A cluster stands at the mean position of its listings, not at the middle of the cell. Only a
    // lone listing gives its id, which tells a single pin from a group.
    const clusters = [...cells.values()].map((listings) => ({
      lat: mean(listings.map(({ lat }) => lat)),
      lng: mean(listings.map(({ lon }) => lon)),
      noOfListings: listings.length,
      ...(listings.length === 1 && { listingId: listings[0]?.id }),
    }));
    return c.json({ data: clusters });
  });

  app.put('/bff/agent/agent-profile/highlighted-listings/update', async (c) => {
    const ids = await json<(string | number)[]>(c);
    // The type given to json is gone at run time, so the body is tested here before map is called
    // on it.
    if (!Array.isArray(ids)) throw refuse(400, 'The body must be a list of listing ids.');
    own(c).highlightedIds = ids.map(Number);
    return c.json({ isSuccess: true });
  });

  app.get('/bff/agent/listings/:id', (c) => {
    const one = findListing(world, c.req.param('id'));
    // The sizes are taken from the card, so both places show the same text.
    return c.json({
      data: {
        id: one.id,
        title: { en: titleOf(one) },
        price: { formatted: priceText(world, one) },
        unitDetails: { configuration: card(c, one).sizes },
        media: {
          cover: media.coverOf(one.id).map((photo) => ({ urlTemplate: urlTemplate(c, photo) })),
        },
        project: {
          metaByType: { verified: { property: { subType: { text: one.propertyType } } } },
        },
        location: { address: { formatted: `${one.address}, ${one.district}` } },
        urls: { listing: { mobile: `${world.settings.ORIGINS['portal-web']}/listing/${one.id}` } },
      },
    });
  });

  app.get('/bff/agent/agent-feedback/reviews', (c) => {
    const { offset, size, minOverallRating } = query(c, 'offset', 'size', 'minOverallRating');
    // The lowest rating asked for is included. The offset counts within the filtered reviews:
    // offset 5 and size 5 give the sixth to the tenth match.
    const good = own(c).reviews.filter((one) => one.overallRating >= Number(minOverallRating));
    return c.json({ data: good.slice(Number(offset), Number(offset) + Number(size)) });
  });

  app.patch('/bff/agent/agent-feedback/reviews/:id/featured', async (c) => {
    await json<{ isFeatured: boolean }>(c, 'isFeatured');
    const { reviews } = own(c);
    // The check has to come before the loop: with an unknown id the loop would clear the mark of
    // every review.
    if (!reviews.some(({ id }) => id === Number(c.req.param('id'))))
      throw refuse(404, 'No review.');
    // Marking one review unmarks the others, so a single one is featured afterwards.
    for (const review of reviews) review.isFeatured = review.id === Number(c.req.param('id'));
    return c.json({ isSuccess: true });
  });

  /** Lists of the profile that grow and shrink one entry at a time. */
  const entry = (entries: Fields[], id: unknown) => {
    // The id from the path is text and is made a number to match. The entry itself is returned,
    // which lets callers change it in place or find it with indexOf.
    const found = entries.find((one) => one.id === Number(id));
    // Throwing here also protects the deletions below: with no entry, indexOf would give -1, and
    // splice would remove the last one.
    if (!found) throw refuse(404, `No entry ${id}.`);
    return found;
  };

  app.post('/bff/agent/agent-profile/posts', async (c) => {
    const given = await json<{ title: string }>(c, 'title');
    const { agentId } = c.var.agent.user;
    // The order matters: the request may replace the empty featuredMedia, but the id and the agent
    // come last, so a body cannot set them.
    const post = { featuredMedia: [], ...given, id: nextId(), agentId };
    // New posts go to the front of the list, whereas events are added at the end.
    own(c).posts.unshift(post);
    return c.json({ isSuccess: true, data: post });
  });

  app.patch('/bff/agent/agent-profile/posts/:id', async (c) => {
    const post = entry(own(c).posts, c.req.param('id'));
    // The id is dropped from the changes, so an entry stays reachable under the id it was created
    // with.
    const { id: _, ...changes } = await json<Fields>(c);
    return c.json({ isSuccess: true, data: Object.assign(post, changes) });
  });

  app.delete('/bff/agent/agent-profile/posts/:id/delete', (c) => {
    const { posts } = own(c);
    posts.splice(posts.indexOf(entry(posts, c.req.param('id'))), 1);
    return c.json({ isSuccess: true });
  });

  app.post('/bff/agent/agent-profile/events', async (c) => {
    const given = await json<
      Record<'eventName' | 'eventType' | 'eventFormat' | 'startDate', string>
    >(c, 'eventName', 'eventType', 'eventFormat', 'startDate');
    // The id comes after the given fields, so one in the body has no effect.
    const event = { ...given, id: nextId() };
    own(c).events.push(event);
    return c.json({ data: event });
  });

  app.delete('/bff/agent/agent-profile/events/delete', (c) => {
    const { events } = own(c);
    events.splice(events.indexOf(entry(events, query(c, 'id').id)), 1);
    return c.json({ isSuccess: true });
  });

  app.get('/bff/agent/ai-orchestration/headline-description/attempts', (c) =>
    c.json({ data: { remainingAttempts: own(c).descriptionsLeft, totalAttempts: 10 } }),
  );

  app.post('/bff/agent/ai-orchestration/headline-description/generate', async (c) => {
    const { listingDetails, userPrompt } = await json<{
      listingDetails: string;
      userPrompt?: string;
    }>(c, 'listingDetails');
    const profile = own(c);
    // The check comes before the subtraction, so the count stops at 0. Each call that passes uses
    // up one attempt, and the attempts route shows the rest.
    if (profile.descriptionsLeft === 0) throw refuse(429, 'No attempts left today.');
    profile.descriptionsLeft -= 1;
    // With the m flag, ^ and $ match at each line, so a line "Bedrooms: 3" gives "3" for that
    // label. A label without such a line gives the fallback text.
    const detail = (label: string, otherwise: string) =>
      new RegExp(`^${label}: (.+)$`, 'm').exec(listingDetails)?.[1] ?? otherwise;
    const name = detail('Property Name', 'this home');
    // Without a user prompt its sentence is a falsy value, which the filter below removes before
    // the sentences are joined with spaces.
    const sentences = [
      `Welcome to ${name}, a bright and well-kept place with room to grow.`,
      `The layout offers ${detail('Bedrooms', 'several')} bedrooms, and shops, schools and transport are a short walk away.`,
      userPrompt && `As you asked: ${userPrompt}.`,
      'Call today to arrange a viewing.',
    ];
    return c.json({
      data: {
        headline: `bright and spacious home at ${name}`,
        description: sentences.filter(Boolean).join(' '),
        suggestedPrompts: ['Mention the nearest station', 'Make it shorter', 'Write for families'],
      },
    });
  });
};
