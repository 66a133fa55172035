import { NotBuiltScreen } from '@vd/shell/navigation/NotBuiltScreen';
import type { FeatureRoutes } from '@vd/shell/navigation/Routes';
import {
  AUTO_REPOST,
  AUTO_REPOST_CONFIRM,
  BULK_ACTION_REPOST,
  BULK_ACTION_REPOST_RESULT,
  BULK_ACTION_REPOST_SELECT_LISTINGS,
  INTRODUCING_ZIPPON_PRO,
  UPSELL_SCREEN,
  UPSELL_SUCCESS_SCREEN,
  ZIPPON_ONBOARDING,
} from './routes';

export const adProductRoutes: FeatureRoutes = {
  root: {
    [ZIPPON_ONBOARDING]: { screen: NotBuiltScreen },
    [UPSELL_SUCCESS_SCREEN]: { screen: NotBuiltScreen },
  },
  main: {
    [AUTO_REPOST]: { screen: NotBuiltScreen },
    [AUTO_REPOST_CONFIRM]: { screen: NotBuiltScreen },
    [BULK_ACTION_REPOST]: { screen: NotBuiltScreen },
    [BULK_ACTION_REPOST_SELECT_LISTINGS]: { screen: NotBuiltScreen },
    [BULK_ACTION_REPOST_RESULT]: { screen: NotBuiltScreen },
    [UPSELL_SCREEN]: { screen: NotBuiltScreen },
    [INTRODUCING_ZIPPON_PRO]: { screen: NotBuiltScreen },
  },
};
