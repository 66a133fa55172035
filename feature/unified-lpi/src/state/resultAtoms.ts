import { Loading, type Result, succeededOr, success } from '@core/result';
import type { BuyerSearchWindow, PriceChange } from '@core/services/agent-insights';
import { atomWithResult, requestAtoms } from '@core/usecase';
import { atom, type Getter } from 'jotai';
import { concat, EMPTY, of } from 'rxjs';
import { FeedbackProduct } from '../constants';
import { FetchListingMetaUseCase } from '../data/FetchListingMetaUseCase';
import type { Feedback, LpiOverview } from '../data/ListingPerformanceGateway';
import { PostFeedbackUseCase } from '../data/PostFeedbackUseCase';
import {
  FetchBuyerSearchRecommendationUseCase,
  FetchLeadSplitUseCase,
  FetchListingRatingUseCase,
  FetchLpiSummaryGraphqlUseCase,
  FetchOverviewUseCase,
  FetchPriceChangeUseCase,
  FetchUtilizedCreditInfoUseCase,
  FetchViewsBreakdownUseCase,
} from '../data/useCases';
import {
  agentIdAtom,
  brandAtom,
  countryAtom,
  isBuyerSearchEnabledAtom,
  isLpiRealtimeEnabledAtom,
  listingIdAtom,
  localeAtom,
  marketplaceAtom,
} from './configAtoms';
import { chargeRangeAtom, dateRangeAtom, listingRatingDateRangeAtom } from './periodAtoms';

// Each asks while something on the screen reads it, and again when what it asks for changes.
// Before the first answer there is no result.

function reloads() {
  const countAtom = atom(0);
  const reloadAtom = atom(null, (_get, set) => set(countAtom, (count) => count + 1));
  return [countAtom, reloadAtom] as const;
}
const [metaReloadsAtom, reloadListingMetaActionAtom] = reloads();
const [numberReloadsAtom, reloadNumbersActionAtom] = reloads();

export { reloadListingMetaActionAtom, reloadNumbersActionAtom };

/** Whose numbers are asked for. They are asked for again when the agent wants to. */
function listingOf(get: Getter) {
  get(numberReloadsAtom);
  return { agentId: get(agentIdAtom), listingId: get(listingIdAtom) };
}

export const listingManagementResultAtom = atomWithResult((invoke, get) => {
  get(metaReloadsAtom);
  return invoke(FetchListingMetaUseCase, {
    listingId: get(listingIdAtom),
    locale: get(localeAtom),
    brand: get(brandAtom),
  });
});

export const resolvedListingMetaAtom = atom((get) =>
  succeededOr(get(listingManagementResultAtom), null),
);

/** The numbers of the last intake, with the leads and the ad products of each day. */
export const intakeOverviewResultAtom = atomWithResult((invoke, get) => {
  const { startDate, endDate } = get(dateRangeAtom);
  return invoke(
    FetchOverviewUseCase,
    { country: get(countryAtom), ...listingOf(get), start_date: startDate, end_date: endDate },
    get(localeAtom),
  );
});

const intakeBreakdownResultAtom = atomWithResult((invoke, get) =>
  invoke(FetchViewsBreakdownUseCase, {
    ...listingOf(get),
    ...get(dateRangeAtom),
    country_code: get(countryAtom),
  }),
);

const summaryResultAtom = atomWithResult((invoke, get) =>
  invoke(FetchLpiSummaryGraphqlUseCase, {
    ...listingOf(get),
    ...get(dateRangeAtom),
    countryCode: get(countryAtom),
  }),
);

export const overviewResultAtom = atom((get): Result<LpiOverview> | undefined => {
  const intake = get(intakeOverviewResultAtom);
  if (!get(isLpiRealtimeEnabledAtom)) return intake;
  const summary = get(summaryResultAtom);
  if (summary?.status !== 'success') return summary;
  return success(withDailyLeads(summary.data.overview, succeededOr(intake, null)));
});

/** The newest numbers have the leads as a total only. */
function withDailyLeads(newest: LpiOverview, intake: LpiOverview | null): LpiOverview {
  const leads = new Map(intake?.trendData?.map((day) => [day.date, day.leads]));
  const trendData = newest.trendData?.map((day) => ({
    ...day,
    leads: leads.get(day.date) ?? 0,
  }));
  return { ...newest, trendData };
}

export const viewsBreakdownResultAtom = atom((get) => {
  if (!get(isLpiRealtimeEnabledAtom)) return get(intakeBreakdownResultAtom);
  const summary = get(summaryResultAtom);
  return summary?.status === 'success' ? success(summary.data.viewsBreakdown) : summary;
});

export const leadSplitResultAtom = atomWithResult((invoke, get) =>
  invoke(FetchLeadSplitUseCase, {
    ...listingOf(get),
    ...get(dateRangeAtom),
    locale: get(localeAtom),
    marketplace: get(marketplaceAtom),
  }),
);

/** The ad products of the newest numbers; those of the last intake say themselves what ran. */
export const utilizedCreditResultAtom = atomWithResult((invoke, get) => {
  if (!get(isLpiRealtimeEnabledAtom)) return EMPTY;
  const { startDate, endDate } = get(chargeRangeAtom);
  return invoke(FetchUtilizedCreditInfoUseCase, {
    ...listingOf(get),
    country: get(countryAtom),
    minLastUpdated: startDate,
    maxLastUpdated: endDate,
  });
});

export const listingRatingResultAtom = atomWithResult((invoke, get) =>
  invoke(FetchListingRatingUseCase, {
    listingId: listingOf(get).listingId,
    ...get(listingRatingDateRangeAtom),
    countryCode: get(countryAtom),
  }),
);

const buyerSearchResultAtom = atomWithResult((invoke, get) =>
  get(isBuyerSearchEnabledAtom)
    ? invoke(FetchBuyerSearchRecommendationUseCase, {
        ...listingOf(get),
        region: get(countryAtom),
        dateRange: 30,
      })
    : EMPTY,
);

const noWindows: BuyerSearchWindow[] = [];
export const buyerSearchRecommendationsAtom = atom(
  (get) => succeededOr(get(buyerSearchResultAtom), null)?.data ?? noWindows,
);

const priceChangeResultAtom = atomWithResult((invoke, get) => {
  const { startDate, endDate } = get(dateRangeAtom);
  return invoke(FetchPriceChangeUseCase, {
    ...listingOf(get),
    region: get(countryAtom),
    fromDate: startDate,
    toDate: endDate,
  });
});

const noChanges: PriceChange[] = [];
/** Those of a known day: the others have no place in the graph. */
const priceChangesAtom = atom((get) =>
  (succeededOr(get(priceChangeResultAtom), null)?.data ?? noChanges).filter(({ date }) => date),
);
export const priceUpdateDatesAtom = atom((get) => get(priceChangesAtom).map(({ date }) => date));
export const priceChangesByDateAtom = atom(
  (get): Partial<Record<string, PriceChange>> =>
    Object.fromEntries(get(priceChangesAtom).map((change) => [change.date, change])),
);

const [postAtom, postResultAtom] = requestAtoms(
  (invoke, request: Parameters<PostFeedbackUseCase['execute']>[0]) =>
    concat(of(Loading), invoke(PostFeedbackUseCase, request)),
);

/** Feedback on one listing says nothing about the next, which may open while it is sent. */
export const postFeedbackResultAtom = atom((get) =>
  get(postAtom)?.listingId === get(listingIdAtom) ? get(postResultAtom) : undefined,
);

/** Sends what the agent thinks of the insights, and resolves with the outcome. Null clears the last. */
export const postFeedbackActionAtom = atom(null, (get, set, feedback: Feedback | null) =>
  set(
    postAtom,
    feedback && {
      ...listingOf(get),
      country: get(countryAtom),
      locale: get(localeAtom),
      feedback,
      product: FeedbackProduct.Lpi,
      module: 'LISTING_PERFORMANCE_INSIGHTS',
    },
  ),
);
