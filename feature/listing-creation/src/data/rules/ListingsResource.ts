import { type BuildProfileId, brandOf, buildProfileId, marketOf } from '@core/env';
import { HttpApi, HttpClient, type HttpOrigin } from '@core/http';
import { injects } from '@core/injection';
import { originOf } from '@core/services/originOf';

const ListingsOrigin = originOf('listings');

class ListingsApi extends HttpApi {
  constructor(origin: HttpOrigin, client: HttpClient, profile: BuildProfileId) {
    const searchParams = { country: marketOf(profile), brand: brandOf(profile) };
    super(origin, client, { omitParams: ['region'] }, { searchParams });
  }
}
injects(ListingsApi, [ListingsOrigin, HttpClient, buildProfileId], 'Singleton');

export interface HeadlineRule {
  ruleName: string;
  /** The condition is the source of a regular expression. */
  steps: { type: string; condition: string }[];
}

export interface ListingRules {
  /** By the codes of a property type and a listing type, such as "HDB__SALE", then by field. */
  rules: Record<string, { fields: Record<string, Record<string, unknown>> }>;
  additionalRules: { headline: HeadlineRule[]; headline_th?: HeadlineRule[] };
}

export class ListingsResource {
  constructor(private readonly api: ListingsApi) {}

  getListingsRules() {
    return this.api.get('v5/listings/rules').json<ListingRules>();
  }
}
injects(ListingsResource, [ListingsApi], 'Singleton');
