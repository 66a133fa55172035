import { launchWithAgent, sandbox } from '@vd/domain/testing/sandbox';
import { contentData } from '@vd/features/ad-products/upsell/summary/contentData';
import { listingsOf } from '../../../../../../sandbox/data/listings';
import type { ManagedListing } from '../ManagedListing';
import { INITIAL_UPSELL_CONTENT, type UpsellContent } from './upsellConstants';

async function open() {
  const { upsellService } = await launchWithAgent();
  const [one] = listingsOf(sandbox.world);
  const listing: ManagedListing = { id: one?.id ?? 0 };
  return { upsellService, listing };
}
const answer = (request: string, body: unknown, status = 200) =>
  sandbox.faults.order({ request, status, body: body as object });

test('an offer is put together from what the services know', async () => {
  const { upsellService, listing } = await open();
  answer('insights', { data: { multiplierType: '', value: 2.71449 } });
  answer('campaignConfig', { defaults: { cpm: 0, priority: 'high' } });
  answer('listingPrices', { result: [] });
  answer('/rank', {}, 500);
  await upsellService.getUpsellContent({ listing });

  const { upsellContent, fetchInfo } = upsellService;
  expect(fetchInfo).toMatchObject({ loading: false, loaded: true, error: undefined });
  expect(upsellContent).toMatchObject({
    listingRanking: 0,
    adCreditPrice: 0,
    promotedConfig: { budget: 0, priority: 'high', duration: 0 },
    adProductStatus: { listingId: listing.id },
  });
  expect([upsellContent.zipponMultiplier, upsellContent.promotedMultiplier]).toContainEqual({
    multiplierType: 'leads',
    value: 2.71,
  });
});

test('a price that is renewed late stays out of the next offer', async () => {
  const { upsellService, listing } = await open();
  await upsellService.getUpsellContent({ listing });
  const { adCreditPrice } = upsellService.upsellContent;
  const charges = { zippon: 99 };
  answer('listingPrices', { result: [{ charges }] });

  await upsellService.renewPrice({ id: listing.id + 1 });

  expect(upsellService.upsellContent.adCreditPrice).toBe(adCreditPrice);
});

test('an offer that cannot be put together changes nothing', async () => {
  const { upsellService, listing } = await open();
  answer('campaignConfig', {});
  await upsellService.getUpsellContent({ listing });
  expect(upsellService.upsellContent).toBe(INITIAL_UPSELL_CONTENT);
  expect(upsellService.fetchInfo).toMatchObject({ loaded: true, error: expect.anything() });
});

test('what an agent was offered is forgotten with the agent, also what is still on the way', async () => {
  const { upsellService, listing } = await open();
  await upsellService.fetchProductEligibility(`${listing.id}`);
  expect(upsellService.productInfo).toContainEqual(expect.objectContaining({ product: 'zippon' }));

  const late = upsellService.fetchProductEligibility(`${listing.id}`);
  upsellService.trackPromoteInfoClick = 2;
  upsellService.clearTrackingCounter();
  expect(upsellService.trackPromoteInfoClick).toBe(2);
  upsellService.clear();
  await late;
  expect(upsellService).toMatchObject({ productInfo: [], trackPromoteInfoClick: 0 });
  expect(upsellService.fetchInfo.loading).toBe(false);
});

const content: UpsellContent = {
  ...INITIAL_UPSELL_CONTENT,
  adCreditPrice: 20,
  zipponMultiplier: { multiplierType: 'leads', value: Number.NaN },
  promotedMultiplier: { multiplierType: 'leads', value: 3 },
};

test.each([
  ['zippon', false, false, 'description.inactive.leads {"multiplier":0}', 'cta.activate'],
  ['zippon', true, false, 'description.active {"price":20}', ''],
  ['promoted-listing', false, false, 'description.inactive.views {"multiplier":3}', 'cta.activate'],
  ['promoted-listing', true, false, 'description.active {"price":"0.00"}', ''],
  ['promoted-listing', true, true, 'description.active.ac {"price":0}', ''],
])('%s, active: %s, for ad credits: %s, reads "%s"', (product, isActive, isAc, text, button) => {
  const [listing, item] = contentData({
    formatMessage: ({ id }, values) => [id, ...(values ? [JSON.stringify(values)] : [])].join(' '),
    eligibleProducts: [{ product, eligible: true }],
    upsellContent: content,
    products: [{ productType: product, isActive, isAuto: false, endDate: '2025-03-05' }],
    handleZipponModal: jest.fn(),
    handlePromoteModal: jest.fn(),
    adCreditsEnabled: isAc,
  });
  const key = `upsell.summary.content.${product}`;
  expect(listing).toMatchObject({ key: 'none', id: 'leads-summary' });
  expect(item).toMatchObject({
    title: `${key}.title.${isActive ? 'active' : 'inactive'} {"date":"5 Mar"}`,
    description: `${key}.${text}`,
    buttonText: button && `${key}.${button}`,
  });
});
