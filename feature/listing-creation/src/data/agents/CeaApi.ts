import { HttpApi, HttpClient } from '@core/http';
import { injects } from '@core/injection';
import { originOf } from '@core/services/originOf';

const AgentVerifierOrigin = originOf('agent-registry');

class AgentVerifierApi extends HttpApi {}
injects(AgentVerifierApi, [AgentVerifierOrigin, HttpClient], 'Singleton');

/** The registry of Singapore's estate agents. */
export class CeaApi {
  constructor(private readonly api: AgentVerifierApi) {}

  /** To whom a licence belongs. */
  verifyAgent(agentId: number | string, licenseNumber: string) {
    const searchParams = { deskoraId: agentId, licenseId: licenseNumber };
    return this.api.get('v1/cea/agent', { searchParams }).json<{ name?: string } | undefined>();
  }
}
injects(CeaApi, [AgentVerifierApi], 'Singleton');
