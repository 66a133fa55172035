import { type BuildProfileId, brandOf, buildProfileId, marketOf } from '@core/env';
import { pathOf } from '@core/http';
import { injects } from '@core/injection';
import { BillingSelfserveApi } from './BillingSelfserveApi';

interface AccountManagerReply {
  /** Missing for a user without one, and so may be any way to reach them. */
  owner?: { name?: string; mobile?: string; email?: string };
}

export class BillingSelfserveResource {
  constructor(
    private readonly api: BillingSelfserveApi,
    private readonly profile: BuildProfileId,
  ) {}

  /** Who looks after the user at the operator. */
  getAccountManager({ umstId }: { umstId: string }) {
    const searchParams = {
      country: marketOf(this.profile),
      businessEntity: brandOf(this.profile),
      renewal: false,
    };
    return this.api
      .get(pathOf`v1/account-manager/${umstId}`, { searchParams })
      .json<AccountManagerReply>();
  }
}
injects(BillingSelfserveResource, [BillingSelfserveApi, buildProfileId], 'Singleton');
