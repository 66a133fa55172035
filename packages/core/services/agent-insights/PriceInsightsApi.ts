import { injects } from '@core/injection';
import { AgentInsightsApi } from './AgentInsightsApi';

interface PriceInsights {
  /** What the unit is worth by estimate. The service has two names for it. */
  estivo?: number;
  proxyPrice?: number;
  competitionMedianPrice?: number;
  transactionsData?: {
    medianTransactedPrice?: number;
    lowestTransactedPrice?: number;
    highestTransactedPrice?: number;
    lastTransaction?: { price?: number; date?: string };
  };
}

export class PriceInsightsApi {
  constructor(private readonly api: AgentInsightsApi) {}

  /** Takes the unit as the listing describes it. */
  getPriceInsights(unit: object) {
    return this.api.post('price-insights', { json: unit }).json<PriceInsights>();
  }
}
injects(PriceInsightsApi, [AgentInsightsApi], 'Singleton');
