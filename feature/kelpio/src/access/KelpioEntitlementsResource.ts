import { pathOf } from '@core/http';
import { injects } from '@core/injection';
import { AgentInsightsApi } from '@core/services/agent-insights/AgentInsightsApi';
import type { KelpioBrand } from '@core/services/agent-insights/KelpioTrendingProjectsApi';

type Brand = (typeof KelpioBrand)[keyof typeof KelpioBrand];

/** Whether an agent may see the transaction data. */
export class KelpioEntitlementsResource {
  constructor(private readonly api: AgentInsightsApi) {}

  getEntitlements(agentId: string, brand: Brand) {
    return this.api
      .get(pathOf`v1/kelpio/${agentId}/entitlements`, { searchParams: { agentId, brand } })
      .json<{ hasAccess?: boolean }>();
  }
}
injects(KelpioEntitlementsResource, [AgentInsightsApi], 'Singleton');
