import { Config } from '@core/env';
import { fillEnvironment } from '@vd/base/endpoints/fillEnvironment';
import { Environment } from './requests';

const host = (environment: Environment) =>
  fillEnvironment(Config.ENDPOINTS.ORL_WEB_HOST, environment);

/** The public web site of the second brand. It has no sandbox. */
export const ORLBaseUrl: Record<Environment, string> = {
  Integration: host(Environment.Integration),
  Staging: host(Environment.Staging),
  Production: host(Environment.Production),
  Sandbox: host(Environment.Integration),
};
