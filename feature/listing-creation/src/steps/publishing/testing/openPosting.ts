import type { BuildProfileId } from '@core/env';
import { AgentScope, unclearPostings } from '@core/lifecycle';
import type { ListingCreationEntity } from '@core/local-database';
import { waitFor } from '@testing-library/react-native';
import { unifiedAdProductAppEnabledAtom } from '../../../base/parameterAtoms';
import type { CurrencyTypeCode } from '../../../data/listings-wrapper/codes';
import { DeskoraResource } from '../../../data/listings-wrapper/DeskoraResource';
import { ListingsApi } from '../../../data/listings-wrapper/ListingsApi';
import type { OfferingProduct } from '../../../data/listings-wrapper/OfferingProduct';
import { ApiV1ListingResource } from '../../../data/publishing/ApiV1ListingResource';
import { currentUserResultAtom } from '../../../draft/resultAtoms';
import { selectedCreditTypeAtom } from '../../../draft/selectedCreditTypeAtom';
import { openWizard } from '../../../kit/frame/testing/openWizard';
import { platformPostingOptionsAtom } from '../offerings/platformPostingOptionsAtom';
import { canPostAtom } from '../posting/postListing';
import { pricesAtom } from '../posting/prices';

AgentScope.add(unclearPostings.clear); // as the start of the app does

interface Situation {
  /** The status of the listing; without it the listing is new. */
  status?: string;
  answers?: Partial<ListingCreationEntity>;
  profile?: BuildProfileId;
  /** The agent has an account on the other portal, too. */
  hasBoth?: boolean;
  isUnified?: boolean;
  creditType?: CurrencyTypeCode;
  products?: Partial<OfferingProduct>[];
  /** What it costs to post the listing again. A portal that is new may be missing, or have no cost. */
  reposts?: Pick<OfferingProduct, 'brand' | 'cost'>[];
  /** The credits of each kind, on each portal. */
  balance?: number;
}

/** What a portal offers for a draft, unless the test says otherwise. */
export const offerOf = (product: Partial<OfferingProduct>) => ({
  currencyTypeCode: 'ad_credit',
  listingStatusCode: 'DRAFT',
  cost: 5,
  canConsume: true,
  productDuration: 90,
  ...product,
});

/** A listing about to be posted, with services that answer what the test says. */
export async function openPosting({
  status = 'DRAFT',
  answers,
  profile = 'my',
  hasBoth = true,
  isUnified = true,
  creditType = 'ad_credit',
  products = [],
  reposts = [],
  balance = 100,
}: Situation) {
  const wizard = await openWizard(
    { listingId: 5, statusCode: status, ...answers },
    { overlappedUserId: hasBoth ? 7 : null },
    profile,
  );
  const offers = products.map(offerOf);
  const data = (['ad_credit', 'totavo_credit'] as const).flatMap((currencyTypeCode) =>
    (['vd', 'orl'] as const).map((brand) => ({ brand, currencyTypeCode, remaining: balance })),
  );
  const offersFor = (group: unknown) =>
    group === 'repost'
      ? reposts.map((price) => ({ currencyTypeCode: creditType, ...price }))
      : offers;
  const posted = async (..._request: unknown[]): Promise<unknown> => ({ results: [] });
  const services = {
    getOfferings: jest.fn(async () => ({ products: offers })),
    getOfferingsV2: jest.fn(async (_listingId: number, group: string) => ({
      products: offersFor(group),
    })),
    // Nothing more is certain of these.
    getListingPrices: jest.fn(async (_listingId: number, group: string) => ({
      products: offersFor(group).map(({ brand, cost }) => ({ brand, cost })),
    })),
    publishListing: jest.fn(posted),
    publishListingV2: jest.fn(posted),
    repostListingV2: jest.fn(posted),
    reactivateListingV2: jest.fn(posted),
    repostListing: jest.fn(posted),
    activateListing: jest.fn(posted),
  };
  const { container, store } = wizard;
  container.bind(DeskoraResource).toConstantValue(services as unknown as DeskoraResource);
  container.bind(ApiV1ListingResource).toConstantValue(services as unknown as ApiV1ListingResource);
  container.bind(ListingsApi).toConstantValue({
    getListingPrices: services.getListingPrices,
    getCreditSummary: async () => ({ data }),
  } as unknown as ListingsApi);

  store.set(unifiedAdProductAppEnabledAtom, isUnified);
  store.set(selectedCreditTypeAtom, creditType);
  wizard.show(currentUserResultAtom, canPostAtom, platformPostingOptionsAtom);
  await waitFor(() => expect(store.get(currentUserResultAtom)?.status).toBe('success'));
  await waitFor(() => expect(store.get(platformPostingOptionsAtom)).toHaveLength(products.length));
  await store.set(pricesAtom);
  return { ...wizard, services };
}
