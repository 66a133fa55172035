import { type BuildProfileId, buildProfileId } from '@core/env';
import { HttpApi, HttpClient, type HttpOrigin } from '@core/http';
import { CurrentLocaleRecord } from '@core/i18n';
import { injects } from '@core/injection';
import { originOf } from '@core/services/originOf';
import { clientHeaders } from './clientHeaders';

const WrapperListingsOrigin = originOf('listings-wrapper');

export class WrapperListingsApi extends HttpApi {
  constructor(
    origin: HttpOrigin,
    client: HttpClient,
    locale: CurrentLocaleRecord,
    profile: BuildProfileId,
  ) {
    super(origin, client, undefined, { headers: clientHeaders(profile, locale) });
  }
}
injects(
  WrapperListingsApi,
  [WrapperListingsOrigin, HttpClient, CurrentLocaleRecord, buildProfileId],
  'Singleton',
);
