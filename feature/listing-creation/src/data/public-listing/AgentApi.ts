import { pathOf } from '@core/http';
import { injects } from '@core/injection';
import { Kb9Api } from '@core/services/public-listing';

export class AgentApi {
  constructor(private readonly api: Kb9Api) {}

  /** The feature flags of an agent. */
  getFeatures(agentId: number) {
    return this.api.get(pathOf`v1/agent/${agentId}/features`).json<Record<string, unknown>>();
  }
}
injects(AgentApi, [Kb9Api], 'Singleton');
