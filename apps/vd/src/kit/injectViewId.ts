import { Config } from '@core/env';
import { testTag } from '@vd/kit/testTag';

/** Tags a view in internal builds. Elsewhere there is nothing to spread onto it. */
export const injectViewId = (id?: string) =>
  Config.FLAVOR === 'internal' && id ? testTag(`test-${id}`) : undefined;
