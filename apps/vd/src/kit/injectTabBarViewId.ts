import { Config } from '@core/env';
import { tabBarTag } from '@vd/kit/testTag';

/** The same as `injectViewId` for a tab navigator. A `raw` id is the tag as it stands. */
export const injectTabBarViewId = (id?: string, raw = false) =>
  Config.FLAVOR === 'internal' && id ? tabBarTag(raw ? id : `test-${id}`) : undefined;
