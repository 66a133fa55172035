import { pathOf } from '@core/http';
import { injects } from '@core/injection';
import { AgentInsightsApi } from './AgentInsightsApi';

/** What agents think of the transaction data. */
export class KelpioFeedbackApi {
  constructor(private readonly api: AgentInsightsApi) {}

  submitFeedback(agentId: string | number, feedback: object) {
    return this.api
      .post(pathOf`v1/kelpio/${agentId}/feedback`, { searchParams: { agentId }, json: feedback })
      .json();
  }
}
injects(KelpioFeedbackApi, [AgentInsightsApi], 'Singleton');
