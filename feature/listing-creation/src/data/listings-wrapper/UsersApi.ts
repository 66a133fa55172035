import { injects } from '@core/injection';
import { WrapperListingsApi } from '@core/services/listings-wrapper';

export interface UserProfile {
  id: number;
  trackingId: string;
  account: { type: string; subType?: string };
  packageInfo?: { code: string; description: string };
  permissions: { listing: { canEdit: boolean; permission: { categoryType: string[] } } };
  externalAttributes?: { listerId: number }[];
  accountManager?: { name: string; mobile: string; email: string };
}

export class UsersApi {
  constructor(private readonly api: WrapperListingsApi) {}

  getProfile() {
    return this.api.get('v1/users/profile').json<UserProfile>();
  }
}
injects(UsersApi, [WrapperListingsApi], 'Singleton');
