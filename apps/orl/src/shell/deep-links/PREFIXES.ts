import { Config } from '@core/env';
import { Application } from '../application';

const site = (environment: string) => Config.ENDPOINTS.ORL_WEB_HOST.replace('<ENV>', environment);

/** How the links begin that open the app: its own, and the pages of the brand's sites. */
export const PREFIXES = [
  `${Application.deepLinkScheme}://app`,
  site('development.'),
  site('staging.'),
  site(''),
];
