import { Config } from '@core/env';
import { HostHttpAuthenticationClient } from '@core/host-network/HostHttpAuthenticationClient';
import { HttpClient, OnHttpFailureBeforeError } from '@core/http';
import { createContainer } from '@core/injection';
import { ListingOverviewApi } from '@core/services/agent-insights';
import { UtilizedCreditApi } from '@core/services/billing';
import {
  AgentEventApi,
  AgentFeedbackApi,
  AgentOperatesInApi,
  AgentPostsApi,
  AgentProfileApi,
  ListingsApi,
} from '@core/services/marketplace-bff';
import { V0OriginalResource } from '@core/services/media';
import { BffResource } from '@core/services/mobile-bff';
import { ListingRatingGraphqlGateway } from '@feature/unified-lpi/src/data/ListingRatingGraphqlGateway';
import { LpiSummaryGraphqlGateway } from '@feature/unified-lpi/src/data/LpiSummaryGraphqlGateway';
import axios from 'axios';
import { readSettings } from '../settings/readSettings';
import { listingsOf } from './data/listings';
import { mediaOf } from './data/media';
import { Sandbox } from './Sandbox';

jest.mock('axios', () => jest.requireActual('../node_modules/axios/dist/node/axios.cjs'));
jest.mock('@platform/uploads/fileField');

let sandbox: Sandbox;
let headers: Record<string, string>;

const container = createContainer();
container
  .bind(HttpClient)
  .toConstantValue(
    new HostHttpAuthenticationClient(
      [{ init: (request) => Object.assign(request.headers, headers) }],
      new OnHttpFailureBeforeError(),
    ),
  );
const profile = container.get(AgentProfileApi);
const listings = container.get(ListingsApi);
const events = container.get(AgentEventApi);
const posts = container.get(AgentPostsApi);
const media = container.get(V0OriginalResource);
const overview = container.get(ListingOverviewApi);

beforeAll(async () => {
  sandbox = await Sandbox.start();
});

afterAll(() => sandbox.stop());

beforeEach(() => {
  sandbox.reset();
  const { ORIGINS } = readSettings({ SANDBOX_URL: sandbox.url });
  jest.replaceProperty(Config, 'ORIGINS', ORIGINS);
  const [agent] = sandbox.world.agents;
  headers = { Authorization: `Bearer ${agent && sandbox.world.tokens.issue(agent).accessToken}` };
});

const shown = async () => (await profile.getAgentProfile()).data;
const ownListing = () => listingsOf(sandbox.world)[0]?.id ?? 0;
const photos = () => mediaOf(sandbox.world).of(ownListing(), 'UPHO');

test.each<[string, () => Promise<unknown>, () => Promise<unknown>, unknown]>([
  [
    'a text',
    () => profile.updateAgentProfile({ aboutYou: 'New here' }),
    async () => (await shown()).agent.aboutYou,
    'New here',
  ],
  [
    'the skills',
    () => profile.updateSkills(['3']),
    async () => (await shown()).agentSkills,
    [expect.objectContaining({ skillsId: 3 })],
  ],
  [
    'the estates',
    () => container.get(AgentOperatesInApi).updateHdbEstates(['2']),
    async () => (await shown()).operatesIn,
    expect.objectContaining({ hdbEstates: [{ code: '2', name: 'Bedok' }] }),
  ],
  [
    'the highlighted listings',
    () => listings.updateHighlightedListings({ listingIds: [ownListing()] }),
    async () => (await shown()).highlightedListings,
    [expect.objectContaining({ price: { pretty: 'S$ 638,000' } })],
  ],
  [
    'the featured review',
    () => container.get(AgentFeedbackApi).updateFeaturedReview({ reviewId: 8004 }),
    async () => (await shown()).featuredReviews,
    [expect.objectContaining({ id: 8004 })],
  ],
  [
    'an uploaded cover photo',
    () =>
      media.uploadAgentMedia({
        ownerId: 1001,
        mediaType: 'IMAGE',
        mediaClass: 'ABGPH',
        statusCode: 'ACT',
        mediaFile: { uri: 'file:///sea.png', type: 'image/png', name: 'sea.png' },
      }),
    async () => (await shown()).carouselImage,
    [expect.anything(), expect.objectContaining({ mimeType: 'image/png', sortOrder: 2 })],
  ],
  [
    'a new post',
    () => posts.createPost({ title: 'Sold' }),
    async () => (await shown()).posts,
    expect.arrayContaining([expect.objectContaining({ title: 'Sold' })]),
  ],
  [
    'a deleted event',
    () => events.deleteEvent({ id: 9002 }),
    async () => (await shown()).agentEvents,
    [],
  ],
  [
    'the cover photo',
    () => media.setMediaAsCover(photos()[2]?.id ?? 0),
    async () =>
      (await container.get(BffResource).fetchUnifiedListingManagement(ownListing(), 'vd')).media,
    { cover: [{ urlTemplate: expect.stringContaining('/media/files/700003/$') }] },
  ],
])('%s: what the agent changes is there when read back', async (_, change, read, expected) => {
  await change();

  expect(await read()).toEqual(expected);
});

test('the figures of a listing agree wherever they are shown', async () => {
  const agentId = 1001;
  const { data = [] } = await overview.fetchListings(agentId, {
    sortBy: 'views',
    sortOrder: 'desc',
    dateRange: '30d',
  });
  const [best] = data;
  const dayOf = (time: number) => new Date(time).toISOString().slice(0, 10);
  const startDate = dayOf(Date.now() - 30 * 86_400_000);
  const { results = [] } = await overview.fetchOverview({
    region: 'sg',
    locale: 'en',
    listing_id: best?.listingId,
    agent_id: agentId,
    start_date: startDate,
  });
  const insights = {
    agentId: String(agentId),
    listingId: String(best?.listingId),
    countryCode: 'sg',
    startDate,
    endDate: dayOf(Date.now()),
  };
  const newest = await container.get(LpiSummaryGraphqlGateway).fetchSummary(insights);
  const rating = await container.get(ListingRatingGraphqlGateway).fetchRating(insights);
  const { records = [] } = await container.get(UtilizedCreditApi).fetchUtilizedCreditInfo({
    country: 'sg',
    agentId: String(agentId),
    listingId: String(best?.listingId),
    minLastUpdated: '2000-01-01',
    maxLastUpdated: '2100-01-01',
  });

  expect(data.map(({ views }) => views)).toEqual(
    data.map(({ views }) => views).sort((a, b) => Number(b) - Number(a)),
  );
  expect(results[0]?.overview).toMatchObject({
    totalViews: best?.views,
    adProductDates: { promoted: [] },
  });
  expect(newest.overview).toMatchObject({ totalViews: best?.views, totalLeads: best?.leads });
  expect(newest.overview.trendData).toHaveLength(31);
  expect(rating.competitorsCount).toBeGreaterThan(0);
  expect(records.length).toBeGreaterThan(0);
});

test.each([
  ['a stranger', () => profile.getAllSkills(), 401, {}],
  ['a report on another agent', () => overview.exportListings(1002, { sortBy: 'date' }), 403],
  ['a post without a title', () => posts.createPost({}), 400],
  ['a medium that is gone', () => media.deleteMedia(1), 404],
])('%s is refused', async (_, call, status, otherHeaders = headers) => {
  headers = otherHeaders;

  await expect(call()).rejects.toMatchObject({ response: { status } });
});

test.each([
  ['PUT', '/media/order?region=sg'],
  ['POST', '/media/coverPhoto/:id?region=sg'],
  ['DELETE', '/media?region=sg&mediaId=:id'],
])('%s %s leaves the media of another agent alone', async (method, path) => {
  const [agent] = sandbox.world.agents;
  const others = listingsOf(sandbox.world).find(({ agentId }) => agentId !== agent?.user.agentId);
  const [first, second] = mediaOf(sandbox.world).of(others?.id ?? 0, 'UPHO');
  const url = `${sandbox.url}/mobile-bff/v1${path.replace(':id', `${second?.id}`)}`;
  const data = { mediaId: second?.id, replacingMediaId: first?.id };

  await expect(axios({ method, url, headers, data })).rejects.toMatchObject({
    response: { status: 403 },
  });
  expect(mediaOf(sandbox.world).of(others?.id ?? 0, 'UPHO')[0]).toBe(first);
});
