import { HttpApi, HttpClient } from '@core/http';
import { injects } from '@core/injection';
import { originOf } from '@core/services/originOf';

const DataEngineeringAgentInsightsOrigin = originOf('insights-data');

/** One service for all markets, which it is told as `countryCode`. */
export class DataEngineeringAgentInsightsApi extends HttpApi {}
injects(
  DataEngineeringAgentInsightsApi,
  [DataEngineeringAgentInsightsOrigin, HttpClient],
  'Singleton',
);
