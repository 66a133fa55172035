import { HttpApi, HttpClient } from '@core/http';
import { injects } from '@core/injection';
import { originOf } from '../originOf';

const KycOrigin = originOf('agent-verification');

class KycServiceApi extends HttpApi {}
injects(KycServiceApi, [KycOrigin, HttpClient], 'Singleton');

/** How far the check of an agent's identity and licence is. */
export interface KycRecord {
  agentVerificationStatus?: string;
  /** How many more agents can be verified. */
  availableSlots?: number;
  /** With the type of the licence in front, such as "REN12345". */
  licenseNumber?: string;
  licenseVerified?: boolean;
  recordsSynced?: boolean;
  fullName?: string;
}

export interface KycQuery {
  deskoraId: number | string;
  brand: string;
  /** The name of the country. */
  agentCountry: string;
}

export class KycApi {
  constructor(private readonly api: KycServiceApi) {}

  getAgentKyc({ deskoraId, brand, agentCountry }: KycQuery) {
    const searchParams = { deskoraId, brand, agentCountry };
    return this.api.get('agent/kyc', { searchParams }).json<{ data?: KycRecord }>();
  }
}
injects(KycApi, [KycServiceApi], 'Singleton');
