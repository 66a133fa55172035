import { Config } from '@core/env';
import type { EndpointKey } from '@platform/settings';
import { Environment } from '@vd/base/constants/requests';

/** The address templates of a language, and the environment that fills them. */
export interface Endpoints extends Partial<Record<EndpointKey, string>> {
  ENV_SELECT?: string;
  /** What stands for the sandbox in front of a host. */
  SANDBOX_ENV?: string;
}

const selected = Object.values(Environment).find((name) => name.toLowerCase() === Config.ENV);

const endpoints: Endpoints = {
  ...Config.ENDPOINTS,
  ENV_SELECT: selected ?? Config.ENV,
  SANDBOX_ENV: Config.SANDBOX_ENV,
};

/** By the environment of the build, then by language: the language is a segment of the templates. */
export const endpointMap: Record<string, Record<string, Endpoints>> = {
  [Config.ENV]: { en: endpoints, th: endpoints },
};
