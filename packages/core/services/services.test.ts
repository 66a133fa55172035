/*
 * Checks which requests the service clients send, without a network. A recording client takes the
 * place of HttpClient in a real container, notes each request in sent and the fields of each form
 * in forms, and replies with what answer gives. A table covers the plain calls, one row per
 * request; separate tests follow for forms, missing files, the browser's file part and the order
 * of photo updates. The recordings are module variables that start afresh before each test, while
 * the clients are built once and shared.
 */
import { type BuildProfileId, buildProfileId } from '@core/env';
import { HttpClient, type HttpRequest } from '@core/http';
import { ContainerModule, createContainer } from '@core/injection';
import { fileField as browserFileField } from '@platform/uploads/fileField.web';
import {
  KelpioFeedbackApi,
  KelpioReportApi,
  KelpioTrendingProjectsApi,
  ListingOverviewApi,
  PriceInsightsApi,
} from './agent-insights';
import { AgentAiProductsApi } from './ai-products';
import { BillingSelfserveResource, UtilizedCreditApi } from './billing';
import { ContentValidatorResource } from './content-validator';
import { formOf } from './form';
import {
  AgentEventApi,
  AgentFeedbackApi,
  AgentOperatesInApi,
  AgentPostsApi,
  AgentProfileApi,
  AgentSellerPitchApi,
  AiOrchestrationApi,
  ListingsApi,
} from './marketplace-bff';
import { V0OriginalResource } from './media';
import { MediaModeratingResource } from './media-moderation';
import { BffResource } from './mobile-bff';

/**
 * Jest lifts jest.mock above the other code and lets its factory use an outer variable only if the
 * name begins with "mock", so the prefix has to stay.
 */
let mockIsFileThere = true;
jest.mock('expo-file-system', () => ({
  File: class {
    /**
     * Read whenever a File is constructed, so a test can change the flag between two forms.
     */
    exists = mockIsFileThere;
  },
}));

/**
 * What a test compares: the method, address and query joined in one line, and the parts of the
 * request that a row may add.
 */
type Sent = Pick<HttpRequest, 'json' | 'headers' | 'timeout'> & { line: string };

let sent: Sent[];
let forms: unknown[];
/**
 * Stands for the server: it gets the address and returns, or rejects with, what the client shall
 * receive.
 */
const answer = jest.fn();
/**
 * Links a form to the fields appended to it. The mocked append fills it, and send looks the fields
 * up by the body of the request.
 */
const fieldsOf = new Map<HttpRequest['body'], unknown[]>();

class RecordingClient extends HttpClient {
  async send({ method, url, searchParams, json, headers, timeout, body }: HttpRequest) {
    // Null and undefined parameters are left out, but false and 0 stay: isCommercial=false appears
    // in the line, while a listingStatus of undefined does not.
    const given = Object.entries(searchParams).filter(([, value]) => value != null);
    // Names and values are joined without encoding, so the expected lines can be written as plain
    // text.
    const query = given.map(([name, value]) => `${name}=${value}`).join('&');
    // What remains starts with the name of the service, as in media/v0/original/3.
    const address = url.replace('http://localhost:4400/', '');
    // The question mark is added only when there is a query. The request is noted before the
    // answer is awaited, so one that fails is recorded too.
    sent.push({ line: `${method} ${address}${query && `?${query}`}`, json, headers, timeout });
    if (body) forms.push(fieldsOf.get(body));
    // The answer passes through JSON text, so the parsing in the real client code is part of what
    // is tested.
    const text = JSON.stringify(await answer(address));
    return { status: 200, headers: new Headers(), text };
  }
}

/** The clients of a build, as its container makes them. */
function build(profile: BuildProfileId = 'sg') {
  const container = createContainer();
  container.load(
    new ContainerModule(({ bind }) => {
      // The build profile decides values such as the country and brand in a request: "orl" gives
      // country=my and businessEntity=orl for billing.
      bind(buildProfileId).toConstantValue(profile);
      bind(HttpClient).toConstantValue(new RecordingClient());
    }),
  );
  // Each call makes a container of its own, so a client for "th" or "orl" leaves the shared "sg"
  // ones as they are.
  return container;
}

beforeEach(() => {
  // New arrays work although the clients live on, since send reads these variables at each
  // request.
  sent = [];
  forms = [];
  // mockReset also removes implementations and queued answers that an earlier test has set; the
  // default reply is then put back.
  answer.mockReset().mockResolvedValue({ as: 'it came' });
  // A phone's form keeps a file part as it is given; the one of this process would not.
  jest.spyOn(FormData.prototype, 'append').mockImplementation(function (this: FormData, ...field) {
    // Fields are kept as pairs of name and value in the order of the append calls, which the form
    // tests compare. The mock does not call the real append, so the form itself stays empty.
    fieldsOf.set(this, [...(fieldsOf.get(this) ?? []), field]);
  });
});

/**
 * These clients serve all the tests below; rows that need another profile build their own.
 */
const sg = build();
const bff = sg.get(BffResource);
const media = sg.get(V0OriginalResource);
const listings = sg.get(ListingsApi);
const profile = sg.get(AgentProfileApi);
const posts = sg.get(AgentPostsApi);
const operatesIn = sg.get(AgentOperatesInApi);
const events = sg.get(AgentEventApi);
const feedback = sg.get(AgentFeedbackApi);
const ai = sg.get(AiOrchestrationApi);
const overview = sg.get(ListingOverviewApi);

const editor = { 'x-logger-edited-by': '7' };
/**
 * The const assertion keeps the texts as literal types, so "SALE" is not widened to string.
 */
const trending = {
  agentId: 7,
  brand: 'vd',
  sector: 'LAND',
  limit: 5,
  transactionType: 'SALE',
  startDate: '2030-01-01',
  endDate: '2030-03-31',
} as const;
const credits = { country: 'sg', agentId: '7', minLastUpdated: 'a', maxLastUpdated: 'b' };

/**
 * A row holds the expected line, the call that should cause it, and whatever else the request must
 * carry. A row without the third part expects no body and no headers.
 */
type Call = [line: string, call: () => Promise<unknown>, more?: Omit<Partial<Sent>, 'line'>];

/**
 * The key is put in front of every path in its group. It may hold more than the service's name, as
 * marketplace-bff/bff/agent does, which keeps the rows short.
 */
const calls: Record<string, Call[]> = {
  'mobile-bff': [
    [
      'GET v1/products?agent_id=7&listing_id=9',
      () => bff.fetchProducts({ agentId: '7', listingId: '9' }),
    ],
    ['GET v1/listingManagement/9', () => bff.fetchListingManagement(9)],
    [
      'GET v1/listingManagement?status_code=DRAFT&sort=created_date&order=desc&limit=3',
      () => bff.fetchNewestDrafts(3),
    ],
    ['GET v5/listings/9?brand=vd', () => bff.fetchUnifiedListingManagement(9, 'vd')],
    [
      'POST v1/linked-media/validate',
      () => bff.validateEmbedMediaURL('<b>'),
      { json: { html: '<b>' } },
    ],
    [
      'POST v1/linked-media/validate',
      () => bff.validateLinkedMedia({ html: '<i>' }),
      { json: { html: '<i>' } },
    ],
    ['GET users/me', () => bff.getUserData()],
    ['GET v1/media/a%2F..%3Fb', () => bff.getMediaById('a/..?b')],
  ],
  media: [
    [
      'PUT v0/original/3',
      () => media.updateMedia(3, { caption: 'Hall' }),
      { json: { caption: 'Hall' } },
    ],
    ['PUT v0/original/3', () => media.updateMedia(3, {}, '7'), { json: {}, headers: editor }],
    ['DELETE v0/original/3', () => media.deleteMedia(3, '7'), { headers: editor }],
    [
      'POST v1/media/rotate',
      () => media.rotateMedia([{ mediaId: 3, angle: 90 }], '7'),
      { json: { data: [{ mediaId: 3, angle: 90 }] }, headers: editor },
    ],
    [
      'PUT v0/original/3',
      () => media.setMediaAsCover(3),
      { json: { sortOrder: 1, isCover: true }, headers: { 'php-fake-put': '1' } },
    ],
    [
      'PUT v0/original/3',
      () => media.setMediaAsCover(3, '7'),
      {
        json: { sortOrder: 1, isCover: true, actorId: '7' },
        headers: { 'php-fake-put': '1', ...editor },
      },
    ],
  ],
  'marketplace-bff/bff/agent': [
    ['GET listings/9?locale=en', () => listings.getListingDetails({ listingId: 9 })],
    [
      'GET agent-profile/active-listings?marketplace=vd&order=asc&sort=date&isCommercial=false',
      () => listings.getActiveListings({ order: 'asc', region: 'my', isCommercial: false }),
    ],
    [
      'GET agent-profile/active-listing-clusters?marketplace=vd&zoom=10',
      () => listings.getActiveListingClusters({ region: 'my', zoom: 10 }),
    ],
    [
      'PUT agent-profile/highlighted-listings/update',
      () => listings.updateHighlightedListings({ listingIds: [3, 1] }),
      { json: [3, 1] },
    ],
    ['GET agent-profile?marketplace=vd&locale=en', () => profile.getAgentProfile()],
    [
      'GET specializations?marketplace=orl&locale=en',
      () => profile.getAllSpecializations({ marketplace: 'orl' }),
    ],
    ['GET languages?marketplace=vd&locale=th', () => profile.getAllLanguages({ locale: 'th' })],
    ['GET skills', () => profile.getAllSkills()],
    [
      'PUT agent-profile/specializations/update',
      () => profile.updateSpecializations([4]),
      { json: { specializationIds: [4] } },
    ],
    [
      'PUT agent-profile/skills/update',
      () => profile.updateSkills([5]),
      { json: { skillIds: [5] } },
    ],
    [
      'PATCH agent-profile/update',
      () => profile.updateAgentProfile({ languageIds: [] }),
      { json: { languageIds: [] } },
    ],
    [
      'PUT agent-profile/update-photo',
      () => profile.updatePhoto({ mediaId: 3 }),
      { json: { mediaId: 3 } },
    ],
    [
      'GET agent-feedback/reviews?order=desc&sortBy=createdAt&size=20&offset=20&minOverallRating=4&locale=en&marketplace=vd',
      () => feedback.getFeaturedReviews({ offset: 20 }),
    ],
    [
      'PATCH agent-feedback/reviews/8/featured?marketplace=vd',
      () => feedback.updateFeaturedReview({ reviewId: 8 }),
      { json: { isFeatured: true } },
    ],
    [
      'POST agent-profile/posts',
      () => posts.createPost({ title: 'Sold' }),
      { json: { title: 'Sold' } },
    ],
    [
      'PATCH agent-profile/posts/6',
      () => posts.updatePost({ title: 'Let' }, 6),
      { json: { title: 'Let' } },
    ],
    ['DELETE agent-profile/posts/6/delete', () => posts.deletePost(6)],
    [
      'PUT agent-profile/operated-areas',
      () => operatesIn.updateRegions(['A']),
      { json: { regions: ['A'] } },
    ],
    [
      'PUT agent-profile/hdb-estates',
      () => operatesIn.updateHdbEstates(['12']),
      { json: { hdbEstatesCodes: ['12'] } },
    ],
    [
      'PATCH agent-profile/vendaro?marketplace=vd',
      () => sg.get(AgentSellerPitchApi).updateAgentSellerPitch({ sellerProfileText: 'Hi' }),
      { json: { sellerProfileText: 'Hi' } },
    ],
    [
      'POST ai-orchestration/headline-description/generate',
      () => ai.generateHeadlineDescription({ aiProvider: 'google' }),
      { json: { aiProvider: 'google' }, timeout: 60_000 },
    ],
    [
      'GET ai-orchestration/headline-description/attempts',
      () => ai.getHeadlineDescriptionAttempts(),
    ],
    [
      'POST agent-profile/events',
      () => events.createEvent({ eventName: 'Open day' }),
      { json: { eventName: 'Open day' } },
    ],
    ['DELETE agent-profile/events/delete?id=2', () => events.deleteEvent({ id: 2 })],
  ],
  'self-serve-billing': [
    [
      'GET v1/account-manager/90?country=sg&businessEntity=vd&renewal=false',
      () => sg.get(BillingSelfserveResource).getAccountManager({ umstId: '90' }),
    ],
    [
      'GET v1/account-manager/90?country=th&businessEntity=vd&renewal=false',
      () => build('th').get(BillingSelfserveResource).getAccountManager({ umstId: '90' }),
    ],
    [
      'GET v1/account-manager/90?country=my&businessEntity=orl&renewal=false',
      () => build('orl').get(BillingSelfserveResource).getAccountManager({ umstId: '90' }),
    ],
  ],
  billing: [
    [
      'GET v1/utilized-credit-info?country=sg&agentId=7&minLastUpdated=a&maxLastUpdated=b',
      () => sg.get(UtilizedCreditApi).fetchUtilizedCreditInfo(credits),
    ],
    [
      'GET v1/utilized-credit-info?country=sg&agentId=7&minLastUpdated=a&maxLastUpdated=b&listingId=9',
      () => sg.get(UtilizedCreditApi).fetchUtilizedCreditInfo({ ...credits, listingId: '9' }),
    ],
  ],
  'content-validator': [
    [
      'POST v1/sg/contents/contains/wordLists/racist',
      () => sg.get(ContentValidatorResource).checkRacistWords('text'),
      { json: { contents: ['text'] } },
    ],
    [
      'POST v1/my/contents/contains/wordLists/racist',
      () =>
        build('orl')
          .get(ContentValidatorResource)
          .checkRacistWords({ key: 'seller-pitch', value: 'text' }),
      { json: { contents: [{ key: 'seller-pitch', value: 'text' }] } },
    ],
  ],
  'ai-products': [
    ['GET v1/pitch-generator/count?deskoraID=7', () => sg.get(AgentAiProductsApi).getPitchCount(7)],
    [
      'GET v1/pitch-generator/generate?brand=vd&deskoraID=7',
      () => build('my').get(AgentAiProductsApi).generateAgentSellerPitch(7),
    ],
    [
      'GET v1/pitch-generator/generate?brand=orl&deskoraID=7',
      () => build('orl').get(AgentAiProductsApi).generateAgentSellerPitch(7),
    ],
  ],
  'agent-insights': [
    [
      'POST v1/kelpio/7/feedback?agentId=7',
      () => sg.get(KelpioFeedbackApi).submitFeedback(7, { subject: 'Prices' }),
      { json: { subject: 'Prices' } },
    ],
    [
      'POST v1/kelpio/42/report?agentId=42',
      () => sg.get(KelpioReportApi).generateReport({ agentId: 42 }),
      { json: { agentId: 42 } },
    ],
    [
      'GET v1/kelpio/7/trending-projects?agentId=7&brand=vd&sector=LAND&limit=5&transactionType=SALE&startDate=2030-01-01&endDate=2030-03-31',
      () => sg.get(KelpioTrendingProjectsApi).getTrendingProjects(trending),
    ],
    [
      'POST price-insights',
      () => sg.get(PriceInsightsApi).getPriceInsights({ floor: '08' }),
      { json: { floor: '08' } },
    ],
    [
      'GET v1/agents/7/listings/performance?page=2&getCoverImage=true',
      () => overview.fetchListings(7, { page: 2, listingStatus: undefined, getCoverImage: true }),
    ],
    [
      'POST v1/agents/7/listings/performance/export?sortBy=date',
      () => overview.exportListings(7, { sortBy: 'date', listingStatus: undefined }),
      { json: {} },
    ],
    [
      'GET v3/listing-performance/overview?listing_id=9',
      () => overview.fetchOverview({ listing_id: 9 }),
    ],
    [
      'GET v1/listing-insights/similar-listings?listingId=9',
      () => overview.fetchPriceInsights({ listingId: 9 }),
    ],
    [
      'GET v2/listing-performance/views-breakdown?listing_id=9',
      () => overview.fetchViewsBreakdown({ listing_id: 9 }),
    ],
    [
      'GET v1/listing/price-change?listing_id=9',
      () => overview.fetchPriceChange({ listing_id: 9 }),
    ],
    [
      'GET v1/listing-performance/buyer-search-recommendation?listingId=9',
      () => overview.fetchBuyerSearchRecommendation({ listingId: 9 }),
    ],
    [
      'POST v2/feedback?region=sg',
      () => overview.postFeedback({ region: 'sg' }, { comment: 'Good' }),
      { json: { comment: 'Good' } },
    ],
    [
      'POST v2/feedback',
      () => overview.submitFeedback({ comment: 'Good' }),
      { json: { comment: 'Good' } },
    ],
  ],
};

// Replacing the first space puts the key after the method: "GET users/me" under mobile-bff becomes
// "GET mobile-bff/users/me". The finished line is also the name of the test.
test.each(
  Object.entries(calls).flatMap(([service, rows]) =>
    rows.map(([line, call, more]) => ({ line: line.replace(' ', ` ${service}/`), call, more })),
  ),
)('$line', async ({ line, call, more }) => {
  // The default reply has to come back whole, which shows that the method neither unwraps nor
  // reshapes it.
  await expect(call()).resolves.toEqual({ as: 'it came' });

  // The array demands exactly one request. Since toEqual overlooks undefined members, an unset
  // timeout or editor header passes, but an unexpected body fails. Headers in the row replace the
  // empty ones.
  expect(sent).toEqual([{ line, headers: {}, ...more }]);
});

const file = { uri: 'file:///cropped.jpg', type: 'image/png', name: 'hall.png' };

test('forms hold the fields that have a value, in their order', async () => {
  // An empty caption is a value and stays, the undefined file is left out, and the number 7 turns
  // into "7".
  await media.uploadEmbeddedMedia({ ownerId: '9', caption: '', mediaFile: undefined, userId: 7 });
  // The null caption is left out. The given source gives way to the fixed one, which comes after
  // the file because uploadAgentMedia adds it last.
  await media.uploadAgentMedia({ source: 'any', ownerId: '7', caption: null, mediaFile: file });
  await bff.cropMedia(3, { modifiedFile: file, agentId: 7 });
  // One form serves both checks. Its fields are looked up by the form itself, so they are recorded
  // once for each of the two requests.
  const checked = await formOf({ file });
  await sg.get(MediaModeratingResource).moderateImageFile(checked);
  await sg.get(MediaModeratingResource).moderateDocument(checked);

  // One entry for each of the five requests, in the order in which they were sent; each list is
  // compared field by field.
  expect(forms).toEqual([
    [
      ['ownerId', '9'],
      ['caption', ''],
      ['userId', '7'],
    ],
    [
      ['ownerId', '7'],
      ['mediaFile', file],
      ['source', 'Deskora'],
    ],
    [
      ['modifiedFile', file],
      ['agentId', '7'],
    ],
    [['file', file]],
    [['file', file]],
  ]);
  // Both kinds of upload share one address, while photos and documents go to different ones for
  // moderation.
  expect(sent.map(({ line }) => line)).toEqual([
    'POST media/v0/original',
    'POST media/v0/original',
    'POST mobile-bff/v1/media/crop/3',
    'POST media-moderation/agent-background/file',
    'POST media-moderation/process-pdf/file',
  ]);
});

test('a new profile picture travels with the one that it was made from', async () => {
  // With both addresses given, the picked picture has to arrive as mediaFile and the cropped one
  // as modifiedFile. The agent's name wins over the file's own name, hall.png, in both parts.
  await media.postNewAgentProfilePicture({
    agentId: 7,
    agentName: 'Mei Lin Tan',
    file: { ...file, originalUri: 'file:///picked.png' },
  });
  // Nothing but an address is given here, so the type and the name have to come from the
  // fallbacks.
  await media.postNewAgentProfilePicture({ agentId: 7, file: { uri: 'file:///picked' } });

  const [edited, unedited] = forms as unknown[][];
  expect(edited).toEqual([
    ['ownerId', '7'],
    ['mediaType', 'IMAGE'],
    ['mediaClass', 'APHO'],
    ['source', 'Deskora'],
    ['userId', '7'],
    ['agentId', '7'],
    ['caption', 'Mei Lin Tan'],
    ['sortOrder', '1'],
    ['statusCode', 'ACT'],
    ['mediaFile', { uri: 'file:///picked.png', type: 'image/png', name: 'Mei Lin Tan' }],
    ['modifiedFile', { uri: 'file:///cropped.jpg', type: 'image/png', name: 'Mei Lin Tan' }],
  ]);
  // That mediaFile is the last field proves that no modifiedFile follows it when there is no
  // earlier picture.
  expect(unedited?.at(-1)).toEqual([
    'mediaFile',
    { uri: 'file:///picked', type: 'image/jpeg', name: 'photo.jpg' },
  ]);
});

test('a form with a file that is gone fails at once: an iPhone would say nothing', async () => {
  // From here on a newly constructed File reports that it does not exist.
  mockIsFileThere = false;
  await expect(formOf({ file })).rejects.toThrow('gone');
  // beforeEach does not touch this flag, so it is set back here for the tests that follow.
  mockIsFileThere = true;
});

test('a browser sends the content of a file', async () => {
  // The reply stands for the content behind the file's address. One Response is enough, as its
  // body can be read once and there is one fetch.
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response('picture'));

  const part = await browserFileField(file.uri, file);

  expect(fetch).toHaveBeenCalledWith(file.uri);

  // The name and type have to come from the given file: a Response made from a string would itself
  // be plain text. Just the content comes from the fetch.
  expect([part.name, part.type, await part.text()]).toEqual(['hall.png', 'image/png', 'picture']);
});

test('photos are put in order one after the other, up to the first that fails', async () => {
  // Ids 1, 2 and 3 get the orders 10, 20 and 30, so an id mistaken for an order would show.
  const items = [1, 2, 3].map((id) => ({ id, sortOrder: id * 10 }));
  // Counts the requests that are still unanswered. If updates ran side by side, the second would
  // raise it to 2 and the check inside the answer would reject.
  let running = 0;
  answer.mockImplementation(async (address) => {
    running += 1;
    expect(running).toBe(1);
    // The answer is held back for a turn of the event loop, which gives a parallel request time to
    // start and be noticed.
    await new Promise(setImmediate);
    running -= 1;
    // Returning the address makes each result tell which update it belongs to, so the order of the
    // results can be checked below.
    return address;
  });

  await expect(media.reorderMedia(items, '7')).resolves.toEqual({
    result: ['media/v0/original/1', 'media/v0/original/2', 'media/v0/original/3'],
  });
  // Each body holds the id and the new order and nothing else, in the order of the list.
  expect(sent.map(({ json }) => json)).toEqual(items);

  // The second half runs in the same test, so beforeEach does not clear the first three requests.
  sent = [];
  // The first update succeeds and the second is refused; the third should never ask for an answer.
  answer.mockReset().mockResolvedValueOnce({}).mockRejectedValueOnce(new Error('refused'));
  await expect(media.reorderMedia(items)).rejects.toThrow('refused');
  // Two requests, not three: the refused one was noted before it failed, and the loop stopped
  // there.
  expect(sent).toHaveLength(2);
});
