import { host } from '@vd/base/host';

/** The endpoints of a language; of the language in use when none is given. */
export const getConfigs = (locale?: string) => host.configs.getConfigs(locale);
