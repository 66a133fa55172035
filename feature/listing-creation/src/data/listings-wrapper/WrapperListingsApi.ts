import { BuildProfile, Config } from '@core/env';
import { HttpApi, HttpClient, HttpOrigin } from '@core/http';
import { CurrentLocaleRecord } from '@core/i18n';
import { injects } from '@core/injection';

class WrapperListingsOrigin extends HttpOrigin {
  origin() {
    return Config.ORIGINS['listings-wrapper'];
  }
}
injects(WrapperListingsOrigin, [], 'Singleton');

export class WrapperListingsApi extends HttpApi {
  constructor(origin: HttpOrigin, client: HttpClient, locale: CurrentLocaleRecord) {
    const headers = {
      'x-source': 'mobile',
      'x-region': BuildProfile.select({ singapore: 'sg', thailand: 'th', default: 'my' }),
      'x-brand': BuildProfile.select({ orlenta: 'orl', default: 'vd' }),
      'accept-language': locale.get() === 'en' ? 'en-GB' : 'th-TH',
    };
    super(origin, client, undefined, { headers });
  }
}
injects(WrapperListingsApi, [WrapperListingsOrigin, HttpClient, CurrentLocaleRecord], 'Singleton');
