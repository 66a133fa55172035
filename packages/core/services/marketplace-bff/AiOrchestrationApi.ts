/*
 * Asks the marketplace backend for AI-written headlines and descriptions and for the number of
 * attempts left, both under one shared path.
 */
import { injects } from '@core/injection';
import { MarketplaceBffApi } from './MarketplaceBffApi';

interface GeneratedText {
  data: { headline?: string; description?: string; suggestedPrompts?: string[] };
}

interface Attempts {
  data: { remainingAttempts: number; totalAttempts: number };
}

const path = 'bff/agent/ai-orchestration/headline-description';

/** Headlines and descriptions of listings, written by AI. */
export class AiOrchestrationApi {
  constructor(private readonly api: MarketplaceBffApi) {}

  generateHeadlineDescription(request: object) {
    // The timeout of 60 seconds applies to this call alone; the attempts request below passes
    // none.
    return this.api
      .post(`${path}/generate`, { json: request, timeout: 60_000 })
      .json<GeneratedText>();
  }

  getHeadlineDescriptionAttempts() {
    return this.api.get(`${path}/attempts`).json<Attempts>();
  }
}
injects(AiOrchestrationApi, [MarketplaceBffApi], 'Singleton');
