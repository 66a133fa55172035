import { Environment } from '@vd/base/constants/requests';

/** Names the environment in front of the host; production is the host alone. */
export const fillEnvironment = (template: string, environment: string) =>
  template
    .replace('<ENV>', environment === Environment.Production ? '' : `${environment}.`)
    .toLowerCase();
