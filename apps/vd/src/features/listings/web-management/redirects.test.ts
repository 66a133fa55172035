import { links } from '@platform/links';
import { provideHost } from '@vd/base/host';
import { NavigationService } from '@vd/base/navigation/NavigationService';
import type { AppStore } from '@vd/domain/AppStore';
import { launchWithAgent } from '@vd/domain/testing/sandbox';
import {
  handleListingManagementRedirect,
  type RedirectHost,
} from './handleListingManagementRedirect';
import { readRedirectRequest } from './readRedirectRequest';

let store: AppStore;
const opened: unknown[][] = [];
const listing = { id: 7, version: 'v2' };
const log =
  (name?: string) =>
  (...values: unknown[]) =>
    void opened.push(name ? [name, ...values] : values);

beforeEach(async () => {
  jest.restoreAllMocks();
  opened.length = 0;
  store = await launchWithAgent();
  store.features.data = { unifiedLPI: true };
  jest.spyOn(NavigationService, 'navigate').mockImplementation(log());
  provideHost({ openLink: log('cta') });
  jest.spyOn(links, 'open').mockImplementation(async (address) => {
    log('outside')(address);
    return true;
  });
});

const ask = (payload: object, found: object = listing) => {
  const request = readRedirectRequest(JSON.stringify({ action: 'handleRedirection', payload }));
  const host: RedirectHost = {
    store,
    navigateToCreateListingV3: log('creation'),
    findListing: ({ id }, onFound) => id && onFound(found as typeof listing),
  };
  if (request) handleListingManagementRedirect(request, host);
};

const url = 'https://help.example/a';

test.each<[string, object, unknown[]]>([
  ['createListing', {}, ['creation']],
  ['editListing', { id: 7, statusCode: 'DRAFT' }, ['creation', { id: 7, listingStatus: 'DRAFT' }]],
  ['editListing', { id: '../7' }, []],
  ['leadManagementLegacyVD', { id: 7 }, ['Leads', { listingId: '7' }]],
  ['creditsSummaryLegacyVD', { url, title: 'Credits' }, ['cta', url, 'Credits']],
  ['creditConversionSummaryVD', { url }, ['cta', url, '', { useToolbar: true, useSafe: true }]],
  ['creditsSelfServeLegacyVD', {}, ['AccountSettings', { isTopUp: true }]],
  ['notificationsLegacyVD', {}, ['NotificationCenter', undefined]],
  ['agentVerificationLegacyVD', {}, ['EditProfile', { scrollToAgentVerification: true }]],
  [
    'listingPerformanceInsights',
    { id: 7 },
    ['UnifiedLpi', { listingId: 7, entrySource: 'listing_management' }],
  ],
  ['tcTopUp', {}, ['outside', expect.stringContaining('/contact-us')]],
  ['creditConversion', {}, ['Web', expect.objectContaining({ isRemoveHeader: true })]],
  [
    'listingPreviewLegacyVD',
    { url, listingTitle: 'A' },
    ['WebView', { uri: url, headerTitle: 'A' }],
  ],
  ['listingPreviewLegacyVD', {}, []],
  [
    'promotedListingsLegacyVD',
    { id: 7, isCampaignActive: true },
    ['PromotedListingActiveCampaign', { listingId: 7 }],
  ],
  ['promotedListingsLegacyVD', { id: 7 }, ['PromotedListingEditCampaign', { listing }]],
  ['elsewhere', { url }, ['outside', url]],
  ['toString', {}, []],
])('the page "%s" with %j opens %j', (page, details, expected) => {
  ask({ page, ...details });

  expect(opened).toEqual(expected.length > 0 ? [expected] : []);
});

test('without the unified insights their address opens outside', () => {
  store.features.data = {};
  ask({ page: 'listingPerformanceInsights', id: 7, url });

  expect(opened).toEqual([['outside', url]]);
});

test('an account without purchases in the app has no top-up', () => {
  store.profile.profileData = {};
  ask({ page: 'creditsSelfServeLegacyVD' });

  expect(opened).toEqual([]);
});

test.each([
  ['v3', {}, 'creation'],
  ['v2', { 'lcv2-sunset-app': true }, 'creation'],
  ['v2', {}, 'EditListing'],
])('a listing made in %s with the switches %j opens in %s', (version, flags, editor) => {
  store.features.data = flags;
  ask({ page: 'editListingLegacyVD', id: 7 }, { id: 7, version, repostStatus: { now: false } });

  expect(opened[0]?.[0]).toBe(editor);
  if (editor === 'EditListing') expect(opened[0]?.[1]).toMatchObject({ canBeExtended: false });
});
