import { BUILD_PROFILE } from '@core/env';
import { HttpApi, HttpClient, type HttpOrigin } from '@core/http';
import { CurrentLocaleRecord } from '@core/i18n';
import { injects } from '@core/injection';
import { originOf } from '@core/services/originOf';
import { clientHeaders } from './clientHeaders';

const WrapperListingsOrigin = originOf('listings-wrapper');

export class WrapperListingsApi extends HttpApi {
  constructor(origin: HttpOrigin, client: HttpClient, locale: CurrentLocaleRecord) {
    super(origin, client, undefined, { headers: clientHeaders(BUILD_PROFILE, locale) });
  }
}
injects(WrapperListingsApi, [WrapperListingsOrigin, HttpClient, CurrentLocaleRecord], 'Singleton');
