import { Config } from '@core/env';
import { Countries, SupportedLocales } from '@vd/base/constants/markets';

/** The Thai site of agents' offers has an English twin, whose host differs by an ending. */
export function getLocalizedUrl(locale: string, url?: string) {
  const { COUNTRY, AGENT_OFFERS_SITE: site } = Config;
  const isTranslated = COUNTRY === Countries.Th && locale === SupportedLocales.En && site;
  return isTranslated && !url?.includes('-en') ? url?.replace(site, `${site}-en`) : url;
}
