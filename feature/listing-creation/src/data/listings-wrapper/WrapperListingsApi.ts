import { BUILD_PROFILE, brandOf, marketOf } from '@core/env';
import { HttpApi, HttpClient, type HttpOrigin } from '@core/http';
import { CurrentLocaleRecord } from '@core/i18n';
import { injects } from '@core/injection';
import { originOf } from '@core/services/originOf';

const WrapperListingsOrigin = originOf('listings-wrapper');

export class WrapperListingsApi extends HttpApi {
  constructor(origin: HttpOrigin, client: HttpClient, locale: CurrentLocaleRecord) {
    const headers = {
      'x-source': 'mobile',
      'x-region': marketOf(BUILD_PROFILE),
      'x-brand': brandOf(BUILD_PROFILE),
      'accept-language': locale.get() === 'en' ? 'en-GB' : 'th-TH',
    };
    super(origin, client, undefined, { headers });
  }
}
injects(WrapperListingsApi, [WrapperListingsOrigin, HttpClient, CurrentLocaleRecord], 'Singleton');
