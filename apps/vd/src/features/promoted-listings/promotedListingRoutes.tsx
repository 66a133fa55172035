import { BackButton } from '@vd/kit/headers';
import { NotBuiltScreen } from '@vd/shell/navigation/NotBuiltScreen';
import type { FeatureRoutes, OptionsContext } from '@vd/shell/navigation/Routes';
import { modalPage, withHeader, withoutSwipe } from '@vd/shell/navigation/screenOptions';
import {
  PROMOTE_MARKETING_MESSAGE,
  PROMOTED_LISTING_ACTIVE_CAMPAIGN,
  PROMOTED_LISTING_CAMPAIGN_SUMMARY,
  PROMOTED_LISTING_EDIT_CAMPAIGN,
  PROMOTED_LISTING_PAST_CAMPAIGN,
  PROMOTED_LISTING_POST_LISTING_CREATION,
} from './routes';

const reportNavigationOptions = ({ formatMessage }: OptionsContext) => ({
  ...modalPage('close-past-campaign-report'),
  title: formatMessage({ id: 'promote_listing.active.campaign.title' }),
});

const activeCampaignListingCampaignNavigationOptions = ({
  theme,
  formatMessage,
}: OptionsContext) => ({
  ...withHeader,
  ...withoutSwipe,
  title: formatMessage({ id: 'promote_listing.active.campaign.title' }),
  headerLeft: () => <BackButton id="back-button" tintColor={theme.colors.cinnabar} />,
});

export const promotedListingRoutes: FeatureRoutes = {
  modals: {
    [PROMOTED_LISTING_PAST_CAMPAIGN]: { screen: NotBuiltScreen, options: reportNavigationOptions },
    [PROMOTE_MARKETING_MESSAGE]: { screen: NotBuiltScreen },
  },
  main: {
    [PROMOTED_LISTING_POST_LISTING_CREATION]: { screen: NotBuiltScreen },
    [PROMOTED_LISTING_ACTIVE_CAMPAIGN]: {
      screen: NotBuiltScreen,
      options: activeCampaignListingCampaignNavigationOptions,
    },
    [PROMOTED_LISTING_EDIT_CAMPAIGN]: { screen: NotBuiltScreen },
    [PROMOTED_LISTING_CAMPAIGN_SUMMARY]: { screen: NotBuiltScreen },
  },
};
