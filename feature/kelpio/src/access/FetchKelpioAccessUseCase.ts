import { pathOf } from '@core/http';
import { injects } from '@core/injection';
import { success } from '@core/result';
import { AgentInsightsApi } from '@core/services/agent-insights/AgentInsightsApi';
import type { KelpioBrand } from '@core/services/agent-insights/KelpioTrendingProjectsApi';
import { ObservableUseCase } from '@core/usecase';
import { from, map } from 'rxjs';
import { brand } from './brand';

type Brand = (typeof KelpioBrand)[keyof typeof KelpioBrand];

/** Whether an agent may see the transaction data. */
class KelpioEntitlementsResource {
  constructor(private readonly api: AgentInsightsApi) {}

  getEntitlements(agentId: string, brand: Brand) {
    return this.api
      .get(pathOf`v1/kelpio/${agentId}/entitlements`, { searchParams: { agentId, brand } })
      .json<{ hasAccess?: boolean }>();
  }
}
injects(KelpioEntitlementsResource, [AgentInsightsApi], 'Singleton');

export class FetchKelpioAccessUseCase extends ObservableUseCase<[agentId: string], boolean> {
  constructor(private readonly resource: KelpioEntitlementsResource) {
    super();
  }

  execute(agentId: string) {
    const answer = this.resource.getEntitlements(agentId, brand);
    return from(answer).pipe(map((entitlements) => success(!!entitlements?.hasAccess)));
  }

  onException() {}
}
injects(FetchKelpioAccessUseCase, [KelpioEntitlementsResource]);
