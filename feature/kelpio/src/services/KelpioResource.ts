import { HttpApi, HttpClient } from '@core/http';
import { injects } from '@core/injection';
import { originOf } from '@core/services/originOf';
import type { ServiceFilters } from '../filters/serviceFilters';
import type { Sort } from '../vocabulary/sorting';
import type {
  MarketShare,
  MedianPrice,
  SaleSuggestions,
  SalesMetadata,
  Transactions,
} from './answers';
import {
  SALES_MARKET_SHARE_MY_QUERY,
  SALES_MEDIAN_PRICE_MY_QUERY,
  SALES_METADATA_MY_QUERY,
  SALES_SUGGESTION_MY_QUERY,
  SALES_TRANSACTIONS_MY_QUERY,
} from './documents';

const KelpioOrigin = originOf('kelpio');

export class KelpioApi extends HttpApi {}
injects(KelpioApi, [KelpioOrigin, HttpClient], 'Singleton');

interface Reply<Data> {
  data?: Data | null;
  errors?: { message: string }[] | null;
}

const STATISTICS = 'v1/unified-search/graphql';
const RECORDS = 'v2/graphql';

/** The sales of property in Malaysia, as they are on record. */
export class KelpioResource {
  constructor(private readonly api: KelpioApi) {}

  async getMedianPrice(variables: { filters: ServiceFilters; timeInterval: string }) {
    const data = await this.graphql<{ salesMedianPriceMY?: MedianPrice | null }>(
      STATISTICS,
      SALES_MEDIAN_PRICE_MY_QUERY,
      variables,
    );
    return data.salesMedianPriceMY ?? undefined;
  }

  async getMarketShare(variables: {
    filters: ServiceFilters;
    sort: Sort;
    /** Counted from 1. */
    page: number;
    pageSize: number;
  }) {
    const data = await this.graphql<{ salesMarketShareMY?: MarketShare | null }>(
      STATISTICS,
      SALES_MARKET_SHARE_MY_QUERY,
      variables,
    );
    return data.salesMarketShareMY ?? undefined;
  }

  async getMetadata(variables: { filters: ServiceFilters; bucketSize: number }) {
    const { salesMetadataMY } = await this.graphql<{
      salesMetadataMY?: { metadata?: SalesMetadata | null } | null;
    }>(RECORDS, SALES_METADATA_MY_QUERY, variables);
    if (!salesMetadataMY) throw new Error('The service sent no metadata.');
    return salesMetadataMY.metadata ?? {};
  }

  async getSaleSuggestions(variables: {
    type: string;
    query: string;
    first: number;
    filters: ServiceFilters;
  }) {
    const data = await this.graphql<{ salesSuggestionMY?: SaleSuggestions | null }>(
      RECORDS,
      SALES_SUGGESTION_MY_QUERY,
      variables,
    );
    return data.salesSuggestionMY ?? undefined;
  }

  async getTransactions(variables: {
    filters: ServiceFilters;
    sort: Sort;
    /** The end of the page before. */
    after?: string;
    first: number;
  }) {
    const data = await this.graphql<{ salesTransactionsMY?: Transactions | null }>(
      RECORDS,
      SALES_TRANSACTIONS_MY_QUERY,
      variables,
    );
    return data.salesTransactionsMY ?? undefined;
  }

  /** An answer with errors has failed, also when it holds data. */
  private async graphql<Data>(path: string, query: string, variables: object): Promise<Data> {
    const reply = await this.api.post(path, { json: { query, variables } }).json<Reply<Data>>();
    const [error] = reply?.errors ?? [];
    if (error) throw new Error(error.message);
    if (!reply?.data) throw new Error('The service sent no data.');
    return reply.data;
  }
}
injects(KelpioResource, [KelpioApi], 'Singleton');
