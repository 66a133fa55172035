import { Config } from '@core/env';
import { Environment } from '@vd/base/constants/requests';
import { getConfigs } from '@vd/base/endpoints/getConfigs';

const beforeProduction: readonly (string | undefined)[] = [
  Environment.Sandbox,
  Environment.Integration,
  Environment.Staging,
];

/** What the app itself, not the agent, shows to the services of an environment. */
export const getClientInfo = (environment?: string) =>
  beforeProduction.includes(environment)
    ? { 'X-CLIENTID': Config.CLIENT_ID, 'X-CLIENTSECRET': Config.CLIENT_SECRET }
    : {
        'X-CLIENTID': Config.PRODUCTION_CLIENT_ID || Config.CLIENT_ID,
        'X-CLIENTSECRET': Config.PRODUCTION_CLIENT_SECRET || Config.CLIENT_SECRET,
      };

const clientInfoOf = (locale?: string) => getClientInfo(getConfigs(locale)?.ENV_SELECT);

export const getClientId = (locale?: string) => clientInfoOf(locale)['X-CLIENTID'];

/** The headers of the login service's calls, and of some others. */
export const getHeader = (locale?: string) => ({
  'Content-Type': 'application/x-www-form-urlencoded',
  ...clientInfoOf(locale),
});
