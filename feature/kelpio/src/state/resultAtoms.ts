import { failure, type Result, success } from '@core/result';
import dayjs from 'dayjs';
import type { Getter } from 'jotai';
import { combineLatest, EMPTY, map, type Observable, of } from 'rxjs';
import { brand } from '../access/brand';
import {
  BuildMedianPriceChartUseCase,
  type MedianPrices,
} from '../charts/BuildMedianPriceChartUseCase';
import {
  TRENDING_PROJECTS_DEFAULTS,
  type TransactionProject,
  toMarketShareFilters,
  toTransactionFilters,
} from '../filters';
import {
  FetchMarketShareUseCase,
  FetchMedianPriceUseCase,
  FetchTransactionsUseCase,
  FetchTrendingProjectsUseCase,
  type SalesMetadata,
} from '../services';
import {
  PROJECT_SORT_DEFAULT,
  PROJECT_SORT_MAP,
  Rooms,
  TRANSACTION_SORT_DEFAULT,
  TRANSACTION_SORT_MAP,
} from '../vocabulary';
import { agentIdAtom } from './agentAtoms';
import { currentTransactionFiltersAtom, shownProjectAtom, shownSizesAtom } from './placeAtoms';
import { queryAtom } from './queryAtom';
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

/** "Five or more" stands for the counts that there are, which then have to be known first. */
function withSizes<T>(get: Getter, run: (sizes: SalesMetadata) => Observable<Result<T>>) {
  const filters = get(currentTransactionFiltersAtom);
  const counts = ['floors' in filters && filters.floors, filters.rooms];
  if (!counts.includes(Rooms.FivePlus)) return run({});
  const sizes = get(shownSizesAtom);
  return sizes.status === 'success' ? run(sizes.data) : of(sizes);
}

const salesOf = (get: Getter, project: TransactionProject, sizes: SalesMetadata) =>
  toTransactionFilters(
    { ...get(commonFiltersAtom), state: undefined, city: undefined }, // the project has them
    get(currentTransactionFiltersAtom),
    project,
    sizes.bedrooms ?? [],
    sizes.myNoStorey ?? [],
  );

export const transactionsResultAtom = queryAtom((invoke, get) => {
  const sortId = get(selectedTransactionSortIdAtom);
  const after = get(transactionCursorAtom);
  return withSizes(get, (sizes) =>
    invoke(FetchTransactionsUseCase, {
      filters: salesOf(get, get(shownProjectAtom), sizes),
      sort: sortId ? TRANSACTION_SORT_MAP[sortId] : TRANSACTION_SORT_DEFAULT,
      after,
      first: TRANSACTIONS_PER_REQUEST,
    }),
  );
});

/** So that a chart has neither three points nor three hundred. */
function intervalOf(from: string, to: string) {
  const years = dayjs(to).diff(from, 'year', true);
  if (years <= 3) return 'MONTH';
  return years <= 10 ? 'QUARTER' : 'YEAR';
}

/** Of the project, its city and its state, as far as the place is known. */
export const medianPriceResultAtom = queryAtom((invoke, get) => {
  const project = get(shownProjectAtom);
  const { contractDateFrom, contractDateTo } = get(currentTransactionFiltersAtom);
  return withSizes(get, (sizes) => {
    const ask = (name: string | undefined, place: TransactionProject) =>
      name
        ? invoke(FetchMedianPriceUseCase, {
            filters: salesOf(get, place, sizes),
            timeInterval: intervalOf(contractDateFrom, contractDateTo),
          })
        : of(success(undefined));
    return combineLatest([
      ask(project.state, { ...project, city: undefined, projectName: undefined }),
      ask(project.city, { ...project, projectName: undefined }),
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
});

export const medianPriceChartAtom = queryAtom((invoke, get) => {
  const result = get(medianPriceResultAtom);
  if (result.status !== 'success') return of(result);
  const { state, city, projectName } = get(shownProjectAtom);
  return invoke(BuildMedianPriceChartUseCase, {
    data: result.data,
    seriesLabels: { state, city, project: projectName },
  });
});
