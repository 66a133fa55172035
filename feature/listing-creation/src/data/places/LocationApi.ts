import { HttpApi, HttpClient, type HttpOrigin } from '@core/http';
import { injects } from '@core/injection';
import { originOf } from '@core/services/originOf';

const LocationsOrigin = originOf('geo');

/** The places of a market. The service knows no region: each market has a host of its own. */
export class LocationApi extends HttpApi {
  constructor(origin: HttpOrigin, client: HttpClient) {
    super(origin, client, { omitParams: ['region'] });
  }
}
injects(LocationApi, [LocationsOrigin, HttpClient], 'Singleton');
