import { type BuildProfileId, brandOf, buildProfileId, marketOf } from '@core/env';
import { HttpApi, HttpClient, type HttpOrigin } from '@core/http';
import { CurrentLocaleRecord } from '@core/i18n';
import { injects } from '@core/injection';
import { originOf } from '@core/services/originOf';

const WrapperListingsOrigin = originOf('listings-wrapper');

export class WrapperListingsApi extends HttpApi {
  constructor(
    origin: HttpOrigin,
    client: HttpClient,
    locale: CurrentLocaleRecord,
    profile: BuildProfileId,
  ) {
    const headers = {
      'x-source': 'mobile',
      'x-region': marketOf(profile),
      'x-brand': brandOf(profile),
      'accept-language': locale.get() === 'en' ? 'en-GB' : 'th-TH',
    };
    super(origin, client, undefined, { headers });
  }
}
injects(
  WrapperListingsApi,
  [WrapperListingsOrigin, HttpClient, CurrentLocaleRecord, buildProfileId],
  'Singleton',
);
