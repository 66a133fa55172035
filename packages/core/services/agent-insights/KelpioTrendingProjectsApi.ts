import { pathOf } from '@core/http';
import { injects } from '@core/injection';
import { AgentInsightsApi } from './AgentInsightsApi';

export const KelpioBrand = { Orl: 'orl', Vd: 'vd' } as const;

interface TrendingProjectsRequest {
  agentId: string | number;
  brand: (typeof KelpioBrand)[keyof typeof KelpioBrand];
  sector: string;
  limit: number;
  transactionType: string;
  startDate: string;
  endDate: string;
}

export interface TrendingProject {
  korvelCityId: string;
  state?: string;
  city?: string;
  project?: string;
  propertyType?: string[];
  transactionsCount?: number;
  medianPrice?: number;
  medianPsf?: number;
  /** Against the period before, as a fraction. */
  medianPriceChange?: number;
  medianPsfChange?: number;
}

interface TrendingProjects {
  bySector: Record<string, TrendingProject[] | undefined>;
  /** "year" where a sector's list covers the past year instead of a quarter. */
  dateRanges: Record<string, string | undefined>;
}

/** The projects of Malaysia that sell most. */
export class KelpioTrendingProjectsApi {
  constructor(private readonly api: AgentInsightsApi) {}

  getTrendingProjects({
    agentId,
    brand,
    sector,
    limit,
    transactionType,
    startDate,
    endDate,
  }: TrendingProjectsRequest) {
    const searchParams = { agentId, brand, sector, limit, transactionType, startDate, endDate };
    return this.api
      .get(pathOf`v1/kelpio/${agentId}/trending-projects`, { searchParams })
      .json<TrendingProjects>();
  }
}
injects(KelpioTrendingProjectsApi, [AgentInsightsApi], 'Singleton');
