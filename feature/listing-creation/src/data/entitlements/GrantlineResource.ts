import { BuildProfile, type BuildProfileId, buildProfileId } from '@core/env';
import { HttpApi, HttpClient } from '@core/http';
import { injects } from '@core/injection';
import type { EntitlementEntity } from '@core/local-database';
import { originOf } from '@core/services/originOf';

const GrantlineOrigin = originOf('entitlements');

class GrantlineApi extends HttpApi {}
injects(GrantlineApi, [GrantlineOrigin, HttpClient], 'Singleton');

interface Entitlements {
  data?: { entitlements?: { products?: EntitlementEntity['products'] } };
}

/** What the package of an agent holds. */
export class GrantlineResource {
  constructor(
    private readonly api: GrantlineApi,
    private readonly buildProfile: BuildProfileId,
  ) {}

  getEntitlements(
    agentId: number,
    productKey = 'listingCreation',
    brand = this.buildProfile === BuildProfile.Orlenta ? 'orl' : undefined,
  ) {
    const searchParams = { agentId, productKey, brand };
    return this.api
      .get('v1/readonly/agent/entitlements', { searchParams })
      .json<Entitlements | undefined>();
  }
}
injects(GrantlineResource, [GrantlineApi, buildProfileId], 'Singleton');
