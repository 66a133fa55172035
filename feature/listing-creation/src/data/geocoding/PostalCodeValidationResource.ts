import { type BuildProfileId, buildProfileId, Config, marketOf } from '@core/env';
import { HttpApi, HttpClient, type HttpOrigin } from '@core/http';
import { injects } from '@core/injection';
import { originOf } from '@core/services/originOf';

const PostalCodeValidationApiOrigin = originOf('geocoding');

class PostalCodeValidationApi extends HttpApi {
  constructor(origin: HttpOrigin, client: HttpClient) {
    const headers = {
      'Content-Type': 'application/json',
      Referer: Config.GEOCODING_REFERER || undefined,
    };
    super(origin, client, undefined, { headers });
  }
}
injects(PostalCodeValidationApi, [PostalCodeValidationApiOrigin, HttpClient], 'Singleton');

interface Places {
  /** "ZERO_RESULTS" when there is none. */
  status: string;
  results: { geometry: { location: { lat: number; lng: number } } }[];
}

export class PostalCodeValidationResource {
  constructor(
    private readonly api: PostalCodeValidationApi,
    private readonly buildProfile: BuildProfileId,
  ) {}

  /** The places of this country that have the postal code. */
  validate(postalCode: string) {
    const country = marketOf(this.buildProfile).toUpperCase();
    const searchParams = { components: `country:${country}|postal_code:${postalCode}` };
    return this.api.get('geocode', { searchParams }).json<Places>();
  }
}
injects(PostalCodeValidationResource, [PostalCodeValidationApi, buildProfileId], 'Singleton');
