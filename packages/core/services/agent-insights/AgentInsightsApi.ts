import { HttpApi, HttpClient } from '@core/http';
import { injects } from '@core/injection';
import { originOf } from '../originOf';

const AgentInsightsOrigin = originOf('agent-insights');

export class AgentInsightsApi extends HttpApi {}
injects(AgentInsightsApi, [AgentInsightsOrigin, HttpClient], 'Singleton');
