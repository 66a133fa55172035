import { type BuildProfileId, brandOf, marketOf } from '@core/env';
import type { CurrentLocaleRecord } from '@core/i18n';

/** How the app presents itself to the services that know listings of every market and brand. */
export const clientHeaders = (profile: BuildProfileId, locale: CurrentLocaleRecord) => ({
  'x-source': 'mobile',
  'x-region': marketOf(profile),
  'x-brand': brandOf(profile),
  /** Of the moment of each request: the first ones go out before the agent has logged in. */
  get 'accept-language'() {
    return locale.get() === 'en' ? 'en-GB' : 'th-TH';
  },
});
