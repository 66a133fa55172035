import { HttpApi, HttpClient } from '@core/http';
import { injects } from '@core/injection';
import { originOf } from '@core/services/originOf';

const ExperimentAgentOrigin = originOf('ai-text');

class ExperimentAgentApi extends HttpApi {}
injects(ExperimentAgentApi, [ExperimentAgentOrigin, HttpClient], 'Singleton');

interface AttemptDetail {
  remainingAttempts?: number;
  totalAttempts?: number;
}

/** Headlines and descriptions written by AI. */
export class ChatGptResource {
  constructor(private readonly api: ExperimentAgentApi) {}

  generateDescription(body: object, agentId: number) {
    return this.api
      .post('v1/chatgpt/listing-description', { json: body, searchParams: { agentId } })
      .json<{ remainingAttempts: number; headline: string; text: string }>();
  }

  /** Rewrites the texts for the other Malaysian portal. */
  generateAlternateDescription(body: { headline: string; description: string }, agentId: number) {
    return this.api
      .post('v1/chatgpt/modify-headline-description', { json: body, searchParams: { agentId } })
      .json<{ headline: string; description: string }>();
  }

  getAttemptDetail(agentId: number) {
    return this.api
      .get('v1/chatgpt/attempt-details', { searchParams: { agentId } })
      .json<AttemptDetail>();
  }
}
injects(ChatGptResource, [ExperimentAgentApi], 'Singleton');
