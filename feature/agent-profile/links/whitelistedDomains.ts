import { Config } from '@core/env';

/** The operator's own sites, to which links lead without a question. */
export const whitelistedDomains = Config.OWN_DOMAINS.split(',');
