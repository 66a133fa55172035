import { failure, type Result, success } from '@core/result';
import type { Invoke } from '@core/usecase';
import dayjs from 'dayjs';
import { atom, type Getter } from 'jotai';
import { combineLatest, EMPTY, map, type Observable, of } from 'rxjs';
import { brand } from '../access/brand';
import {
  BuildMedianPriceChartUseCase,
  type Level,
  levels,
  type MedianPrices,
} from '../charts/BuildMedianPriceChartUseCase';
import { hasJustBegun } from '../dates';
import { TRENDING_PROJECTS_DEFAULTS, type TransactionProject } from '../filters/records';
import { toMarketShareFilters, toTransactionFilters } from '../filters/serviceFilters';
import type { MedianPrice, SalesMetadata } from '../services/answers';
import {
  FetchMarketShareUseCase,
  FetchMedianPriceUseCase,
  FetchTransactionsUseCase,
  FetchTrendingProjectsUseCase,
} from '../services/useCases';
import { Rooms } from '../vocabulary/filterChoices';
import {
  PROJECT_SORT_DEFAULT,
  PROJECT_SORT_MAP,
  TRANSACTION_SORT_DEFAULT,
  TRANSACTION_SORT_MAP,
} from '../vocabulary/sorting';
import { agentIdAtom } from './agentAtoms';
import { currentTransactionFiltersAtom, shownProjectAtom, shownSizesAtom } from './placeAtoms';
import { type Query, queryAtom } from './queryAtom';
import {
  commonFiltersAtom,
  draftSectorAtom,
  projectFiltersAtom,
  projectPageAtom,
  selectedProjectSortIdAtom,
  selectedTransactionSortIdAtom,
  transactionCursorAtom,
} from './searchAtoms';

const PROJECTS_PER_PAGE = 10;
/** Several pages of the list, since it asks for more only on its last one. */
const TRANSACTIONS_PER_REQUEST = 50;
const TRENDING_PROJECTS = 10;

export const trendingProjectsResultAtom = queryAtom((invoke, get) => {
  const agentId = get(agentIdAtom);
  if (!agentId) return EMPTY;
  return invoke(FetchTrendingProjectsUseCase, {
    agentId,
    brand,
    sector: get(draftSectorAtom),
    limit: TRENDING_PROJECTS,
    transactionType: 'SALE',
    ...TRENDING_PROJECTS_DEFAULTS,
  });
});

export const marketShareResultAtom = queryAtom((invoke, get) => {
  const sortId = get(selectedProjectSortIdAtom);
  return invoke(FetchMarketShareUseCase, {
    filters: toMarketShareFilters(get(commonFiltersAtom), get(projectFiltersAtom)),
    sort: sortId ? PROJECT_SORT_MAP[sortId] : PROJECT_SORT_DEFAULT,
    page: get(projectPageAtom),
    pageSize: PROJECTS_PER_PAGE,
  });
});

const noSizes = success<SalesMetadata>({});

/** "Five or more" stands for the counts that there are, which then have to be known first. */
const neededSizesAtom = atom((get): Result<SalesMetadata> => {
  const filters = get(currentTransactionFiltersAtom);
  const counts = ['floors' in filters && filters.floors, filters.rooms];
  return counts.includes(Rooms.FivePlus) ? get(shownSizesAtom) : noSizes;
});

/** Asked for as soon as the sizes are known. To ask again is to ask for those, too. */
function salesQueryAtom<T>(
  build: (invoke: Invoke, get: Getter, sizes: SalesMetadata) => Observable<Result<T>>,
): Query<T> {
  const salesAtom = queryAtom((invoke, get) => {
    const sizes = get(neededSizesAtom);
    return sizes.status === 'success' ? build(invoke, get, sizes.data) : of(sizes);
  });
  return atom(
    (get) => get(salesAtom),
    (get, set) => {
      if (get(neededSizesAtom).status === 'failure') set(shownSizesAtom);
      else set(salesAtom);
    },
  );
}

const salesOf = (get: Getter, project: TransactionProject, sizes: SalesMetadata) =>
  toTransactionFilters(
    { ...get(commonFiltersAtom), state: undefined, city: undefined }, // the project has them
    get(currentTransactionFiltersAtom),
    project,
    sizes.bedrooms ?? [],
    sizes.myNoStorey ?? [],
  );

export const transactionsResultAtom = salesQueryAtom((invoke, get, sizes) => {
  const sortId = get(selectedTransactionSortIdAtom);
  return invoke(FetchTransactionsUseCase, {
    filters: salesOf(get, get(shownProjectAtom), sizes),
    sort: sortId ? TRANSACTION_SORT_MAP[sortId] : TRANSACTION_SORT_DEFAULT,
    after: get(transactionCursorAtom),
    first: TRANSACTIONS_PER_REQUEST,
  });
});

/** So that a chart has neither three points nor three hundred. */
export const chartIntervalAtom = atom((get) => {
  const { contractDateFrom, contractDateTo } = get(currentTransactionFiltersAtom);
  const years = dayjs(contractDateTo).diff(contractDateFrom, 'year', true);
  if (years <= 3) return 'MONTH';
  return years <= 10 ? 'QUARTER' : 'YEAR';
});

/** The place that was searched for, and those around it. */
const placesOf = (project: TransactionProject): Record<Level, TransactionProject> => ({
  project,
  city: { ...project, projectName: undefined },
  state: { ...project, city: undefined, projectName: undefined },
});

/** Of the project, its city and its state, as far as the place is known. */
export const medianPriceResultAtom = salesQueryAtom((invoke, get, sizes) => {
  const { project, city, state } = placesOf(get(shownProjectAtom));
  const timeInterval = get(chartIntervalAtom);
  const ask = (name: string | undefined, place: TransactionProject) =>
    name
      ? invoke(FetchMedianPriceUseCase, { filters: salesOf(get, place, sizes), timeInterval })
      : of(success(undefined));
  return combineLatest([
    ask(state.state, state),
    ask(city.city, city),
    ask(project.projectName, project),
  ]).pipe(
    map((results): Result<MedianPrices> => {
      const failed = results.find((result) => result.status === 'failure');
      if (failed?.status === 'failure') return failure(failed.exception);
      const [stateResult, cityResult, projectResult] = results.map((result) =>
        result.status === 'success' ? result.data : undefined,
      );
      return success({ stateResult, cityResult, projectResult });
    }),
  );
});

/** The quarters of the place that was searched for; without sales there, of the next one around it. */
export const priceQuartersAtom = salesQueryAtom((invoke, get, sizes) => {
  const result = get(medianPriceResultAtom);
  if (result.status !== 'success') return of(result);
  const level = [...levels]
    .reverse()
    .find((one) =>
      result.data[`${one}Result`]?.timeIntervalAggregation?.some(
        (bucket) => bucket.pricePercentileAggregation?.percentile50th,
      ),
    );
  if (!level) return of(success(undefined));
  const filters = salesOf(get, placesOf(get(shownProjectAtom))[level], sizes);
  return invoke(FetchMedianPriceUseCase, { filters, timeInterval: 'QUARTER' }).pipe(
    map((answer) =>
      answer.status === 'success'
        ? success({ level, quarters: answer.data?.timeIntervalAggregation ?? [] })
        : answer,
    ),
  );
});

/** A period that has just begun would let every line fall to nothing. */
function withoutBegun(prices: MedianPrices): MedianPrices {
  const shorten = (price?: MedianPrice): MedianPrice => {
    const buckets = price?.timeIntervalAggregation ?? [];
    const [last] = buckets.slice(-1);
    const isLeftOut = buckets.length > 1 && !!last && hasJustBegun(last.name);
    return { timeIntervalAggregation: isLeftOut ? buckets.slice(0, -1) : buckets };
  };
  return {
    stateResult: shorten(prices.stateResult),
    cityResult: shorten(prices.cityResult),
    projectResult: shorten(prices.projectResult),
  };
}

export const medianPriceChartAtom = queryAtom((invoke, get) => {
  const result = get(medianPriceResultAtom);
  if (result.status !== 'success') return of(result);
  const { state, city, projectName } = get(shownProjectAtom);
  return invoke(BuildMedianPriceChartUseCase, {
    data: withoutBegun(result.data),
    seriesLabels: { state, city, project: projectName },
  });
});
