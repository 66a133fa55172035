import { Config } from '@core/env';
import { verifyUrl } from '@vd/base/links/addresses';
import { Linking } from 'react-native';
import { linkPaths } from '../../../../../settings/linkPaths.js';
import { createLinkHandlers } from './createLinkHandlers';
import type { LinkShell } from './LinkShell';

const portal = 'https://www.vandelo.example';

function startShell(features: Record<string, unknown> = {}) {
  const opened: unknown[][] = [];
  const shell: LinkShell = {
    openURL: (...target) => opened.push(target),
    navigate: (...target) => opened.push(['navigate', ...target]),
    store: {
      appState: { locale: 'en' },
      features: { data: features },
      profile: { profileData: { webUser: { accountRule: { accountType: 'NORMAL' } } } },
      listings: { isPressedOnNotification: false },
      leads: { isDeeplink: false },
      downloadLeadsService: {},
      agentRatingReview: { isAllFilterSelected: false },
    },
  };
  return { ...createLinkHandlers(shell), opened, store: shell.store };
}

beforeEach(() => jest.useFakeTimers({ now: 1_700_000_000_500 }));
afterEach(() => jest.useRealTimers());

const opensWith = (features: Record<string, unknown>, url: string) => {
  const { parserUrl, opened } = startShell(features);
  parserUrl({ url });
  jest.advanceTimersByTime(50);
  return opened;
};

test.each<[string, unknown[][]]>([
  ['/listing?campaign=spring', [['List', { queryParams: { campaign: 'spring' } }]]],
  [
    '/listing?products[]=isZippon&products[]=isBoosted&a=1&a=2',
    [['List', { queryParams: { products: ['isZippon', 'isBoosted'], a: '2' } }]],
  ],
  ['/listing?campaign=50%25%20off', [['List', { queryParams: { campaign: '50% off' } }]]],
  ['/editlisting/123', [['EditListing', { route: 'EditListingSummary', listing: { id: '123' } }]]],
  ['/createlisting', [['EditListing', { route: 'EditListingLocation' }]]],
  [
    '/ax?tab=mrt&objectId=5&query[]=Bugis',
    [['ApexaAgent', { tabKey: 'MRT', objectId: '5', query: 'Bugis' }]],
  ],
  ['/constructor', []],
  ['/command=open-notifications-settings', []],
  ['https://other.example/command=stop', []],
])('the app link %s opens %j', (link, opened) => {
  expect(opensWith({}, `deskora://app?link=${encodeURIComponent(link)}`)).toEqual(opened);
  expect(opensWith({}, link)).toEqual(opened);
});

test.each<[string, unknown[][]]>([
  ['/lead-management?leadId=7&source=push', [['Leads', { leadId: '7', linkParamsSource: 'push' }]]],
  [
    '/lead-management?status=new',
    [['Leads', { leadId: '', filters: expect.arrayContaining([{ status: ['NEW'] }]) }]],
  ],
  ['/listing-management?listingIds=1, 2,,3', [['List', { queryParams: { listingId: '1,2,3' } }]]],
  [
    '/listing_management?listingIds=1, 2,,3',
    [['List', { queryParams: { 'listing_id[]': ['1', '2', '3'] } }]],
  ],
  ['/listing-management', [['List', undefined]]],
  ['/trendwell', [['TrendwellListScreen']]],
  [
    '/trendwell?watchlistId=5&type=listing_addition,foo',
    [
      [
        'TrendwellNotifications',
        { watchlistId: '5', filters: { type: ['listing_addition'] }, isDeeplink: true },
      ],
    ],
  ],
  ['/notifications', [['NotificationCenter']]],
  ['/account#agent-verification', [['EditProfile', { scrollToAgentVerification: true }]]],
  [
    '/listing-performance?listingIds=42,43',
    [['ListingPerformance', { listingId: 42, isCalledViaDeepLink: true }]],
  ],
  ['/listing-performance?listingIds=abc', []],
  ['/all-reviews?page=2', []],
  ['/profile', [['navigate', 'ModalWebView', expect.objectContaining({ isRemoveHeader: true })]]],
  ['/unknown', []],
])('the portal page %s opens %j', (page, opened) => {
  expect(opensWith({}, portal + page)).toEqual(opened);
  expect(opensWith({}, `https://other.example${page}`)).toEqual([]);
});

test('each page that Android brings to the app opens a screen', () => {
  const pages = linkPaths('sg').flatMap((page) => ('path' in page ? page.path : []));
  const targets = pages.map((page) =>
    opensWith({ 'mobile-agent-rating': true }, `${portal}${page}?listingIds=7`),
  );
  expect(pages.filter((_, index) => targets[index]?.length !== 1)).toEqual([]);
});

test('switches decide what a portal page opens', () => {
  expect(opensWith({ unifiedLPI: true }, `${portal}/listing-performance?listingIds=42`)).toEqual([
    ['UnifiedLpi', { listingId: 42, isCalledViaDeepLink: true, entrySource: 'push_notification' }],
  ]);
  expect(opensWith({ 'mobile-agent-rating': true }, `${portal}/all-reviews?page=2`)).toEqual([
    ['AgentRatingReview', { entrySource: 'ARR-notification', additionalParams: { page: '2' } }],
  ]);
});

test.each([
  [
    'deskora://app/Web/https%3A%2F%2Fwww.vandelo.example%2Fnews%3Fid%3D1?headerTitle=News',
    'https://www.vandelo.example/news?id=1',
  ],
  ['deskora://app/Web/https%3A%2F%2Fother.example%2Fnews', undefined],
  ['deskora://app/Web/https%3A%2F%2Fwww.vandelo.example%40other.example', undefined],
  ['deskora://app/Web/javascript%3A%2F%2Fvandelo.example%2F%250Aalert(1)', undefined],
  ['https://other.example/outage', undefined],
])('%s opens the page %s', (address, uri) => {
  const opened = opensWith({}, `${address}?link=`);

  expect(opened.map(([, params]) => params)).toEqual(uri ? [expect.objectContaining({ uri })] : []);
});

test.each([
  ['Insights?tab=1', { tab: '1' }],
  ['Leads?filters=abc&leadId=7&source[]=x', { leadId: '7' }],
  ['unifiedLpi?listingId=42&onForceDismiss=x', { listingId: 42 }],
  ['EditListing?listing=7&route=toString', {}],
])('a link to the route %s carries its own address and %j, no other parameter', (link, known) => {
  const uri = `deskora://app/${link.split('?')[0]}`;
  expect(opensWith({}, `deskora://app/${link}?link=`)).toEqual([
    [expect.any(String), { ...known, uri }],
  ]);
});

test('a link leaves its marks for the screen that it opens', () => {
  const { parserUrl, store } = startShell({ 'mobile-agent-rating': true });

  parserUrl({ url: '/listing?campaign=spring' }, true);
  parserUrl({ url: `${portal}/lead-management?downloadToken=t` }, true);
  parserUrl({ url: `${portal}/all-reviews` }, true);

  expect(store).toMatchObject({
    listings: { isPressedOnNotification: true, currentCampaign: 'spring' },
    leads: { isDeeplink: true },
    downloadLeadsService: { downloadToken: 't' },
    agentRatingReview: { isAllFilterSelected: true },
  });
});

test('a command opens the notification settings', () => {
  const openSettings = jest.spyOn(Linking, 'openSettings').mockResolvedValue();

  opensWith({}, 'deskora://app/command=open-notifications-settings');

  expect(openSettings).toHaveBeenCalledTimes(1);
});

test.each(['', '%E0%A4%A', '?link=%'])('nothing comes of %j', (url) => {
  expect(opensWith({}, url)).toEqual([]);
});

test('Thailand has no placements', () => {
  jest.replaceProperty(Config, 'COUNTRY', 'th');

  expect(opensWith({}, '/ax?tab=mrt')).toEqual([]);

  jest.replaceProperty(Config, 'COUNTRY', 'sg');
});

const page = { uri: expect.any(String), id: 1 };

test.each<[string, unknown[]]>([
  ['/dashboard', ['navigate', 'Home', { id: 1 }]],
  [
    '/listing?status_code=DRAFT',
    [
      'navigate',
      'List',
      { id: 1, queryParams: { status_code: 'DRAFT', queryInitTime: 1_700_000_000 } },
    ],
  ],
  ['/insights', ['Insights', { id: 1 }]],
  ['/create-listing', ['navigate', 'EditListing', { id: 1 }]],
  ['/leadmanagement', ['navigate', 'Leads', { id: 1 }]],
  ['/agentratings', ['navigate', 'AgentRatingReview', { id: 1 }]],
  [
    '/v2/billing',
    ['Web', expect.objectContaining({ useToolbar: false, statusBarColor: 'dark-content' })],
  ],
  ['/help', ['Web', { ...page }]],
])('a button for %s opens %j', (path, target) => {
  const { openCTA, opened } = startShell();

  openCTA(`https://agents.example${path}`, undefined, { id: 1 });
  openCTA('');

  expect(opened).toEqual([target]);
});

test('a page with a title gets a toolbar', () => {
  const { openCTA, opened } = startShell();

  openCTA('https://agents.example/help', 'Help');

  expect(opened).toEqual([
    [
      'Web',
      expect.objectContaining({ headerTitle: 'Help', useToolbar: true, isRemoveHeader: true }),
    ],
  ]);
});

test.each([
  ['https://agents.<ENV>', true],
  ['https://<ENV>agents.example', true],
  ['agents.example/path', true],
  ['http://a.b/', true],
  ['agents', false],
  ['', false],
  ['a b.example', false],
  [`${'a.'.repeat(5000)}%`, false],
])('%j looks like an address: %s', (text, isAddress) => {
  expect(verifyUrl(text)).toBe(isAddress);
});
