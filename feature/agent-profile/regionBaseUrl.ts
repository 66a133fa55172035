import { BuildProfile, Config } from '@core/env';

const portal = Config.ORIGINS['portal-web'];

/** Where consumers see profiles and listings. The second brand has no such site. */
export const regionBaseUrl = BuildProfile.select({
  thailand: `${portal}/en`,
  orlenta: '',
  default: portal,
});
