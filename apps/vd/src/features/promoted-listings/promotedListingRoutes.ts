import { NotBuiltScreen } from '@vd/shell/navigation/NotBuiltScreen';
import type { FeatureRoutes } from '@vd/shell/navigation/Routes';
import {
  PROMOTE_MARKETING_MESSAGE,
  PROMOTED_LISTING_ACTIVE_CAMPAIGN,
  PROMOTED_LISTING_CAMPAIGN_SUMMARY,
  PROMOTED_LISTING_EDIT_CAMPAIGN,
  PROMOTED_LISTING_PAST_CAMPAIGN,
  PROMOTED_LISTING_POST_LISTING_CREATION,
} from './routes';

export const promotedListingRoutes: FeatureRoutes = {
  modals: {
    [PROMOTED_LISTING_PAST_CAMPAIGN]: { screen: NotBuiltScreen },
    [PROMOTE_MARKETING_MESSAGE]: { screen: NotBuiltScreen },
  },
  main: {
    [PROMOTED_LISTING_POST_LISTING_CREATION]: { screen: NotBuiltScreen },
    [PROMOTED_LISTING_ACTIVE_CAMPAIGN]: { screen: NotBuiltScreen },
    [PROMOTED_LISTING_EDIT_CAMPAIGN]: { screen: NotBuiltScreen },
    [PROMOTED_LISTING_CAMPAIGN_SUMMARY]: { screen: NotBuiltScreen },
  },
};
