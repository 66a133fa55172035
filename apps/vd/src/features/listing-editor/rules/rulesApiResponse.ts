import { Config } from '@core/env';
import { Countries, type SupportedLocale } from '@vd/base/constants/markets';
import { buildRules } from './buildRules';
import type { RulesConfiguration } from './RulesConfiguration';

/** Builds the rules when they are first asked for: everybody shares them. */
function loader(locale: SupportedLocale) {
  let rules: RulesConfiguration | undefined;
  return () => {
    rules ??= buildRules(Config.COUNTRY, locale);
    return rules;
  };
}

const english = loader('en');

/** The rules of the market, by language. Only Thailand has them in two. */
export const rulesApiResponse: Record<SupportedLocale, () => RulesConfiguration> = {
  en: english,
  th: Config.COUNTRY === Countries.Th ? loader('th') : english,
};
