import { Config } from '@core/env';
import { type Endpoints, endpointMap } from './endpointMap';

interface Configs {
  /** The endpoints of a language; of the language in use when none is given. */
  getConfigs(locale?: string): Endpoints | undefined;
}

let configs: Configs = {
  getConfigs: (locale = Config.LOCALE) => endpointMap[Config.ENV]?.[locale],
};

/** The store of the chosen endpoints announces itself here; until then those of the build hold. */
export const provideConfigs = (store: Configs) => {
  configs = store;
};

export const getConfigs = (locale?: string) => configs.getConfigs(locale);
