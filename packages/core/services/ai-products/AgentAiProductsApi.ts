import { type BuildProfileId, brandOf, buildProfileId } from '@core/env';
import { HttpApi, HttpClient, type HttpOrigin } from '@core/http';
import { injects } from '@core/injection';
import { originOf } from '../originOf';

const AgentAiProductsOrigin = originOf('ai-products');

export interface GeneratedPitch {
  error?: string;
  pitchData?: { output?: string };
  remainingPitchCount: number;
  isLimitReached: boolean;
}

/** The seller pitch that AI writes for an agent. */
export class AgentAiProductsApi extends HttpApi {
  constructor(
    origin: HttpOrigin,
    client: HttpClient,
    private readonly profile: BuildProfileId,
  ) {
    super(origin, client);
  }

  getPitchCount(deskoraID: string | number) {
    return this.get('v1/pitch-generator/count', {
      searchParams: { deskoraID },
    }).json<{ remainingPitchCount: number; isLimitReached: boolean }>();
  }

  generateAgentSellerPitch(deskoraID: string | number) {
    return this.get('v1/pitch-generator/generate', {
      searchParams: { brand: brandOf(this.profile), deskoraID },
    }).json<GeneratedPitch>();
  }
}
injects(AgentAiProductsApi, [AgentAiProductsOrigin, HttpClient, buildProfileId], 'Singleton');
