import { Config } from '@core/env';
import type { EndpointKey } from '@platform/settings';
import { Environment } from '@vd/base/constants/requests';
import { fillEnvironment } from './fillEnvironment';
import { getConfigs } from './getConfigs';

/** Services without a sandbox of their own: they are asked in the integration environment. */
const withoutSandbox: readonly EndpointKey[] = ['HALDEN_API', 'NOVENTA_HOST', 'HELP_ARTICLES'];

/** Builds the address of an endpoint for a language; nothing when the endpoint is not configured. */
export const createUrl = (key: EndpointKey) => (locale?: string) => {
  const configs = getConfigs(locale);
  let template = configs?.[key];
  let environment = configs?.ENV_SELECT ?? Environment.Production;
  if (!template) return undefined;

  if (environment === Environment.Sandbox) {
    if (withoutSandbox.includes(key)) {
      environment = Environment.Integration;
    } else {
      environment = configs?.SANDBOX_ENV ?? '';
      // The operator's sandbox speaks plain HTTP, which only test builds may do.
      if (Config.FLAVOR === 'internal') template = template.replace('https', 'http');
    }
  }

  return fillEnvironment(template, environment).replace('<locale>', locale === 'en' ? 'en/' : '');
};
