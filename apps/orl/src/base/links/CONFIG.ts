import type { NavigatorScreenParams, PathConfigMap } from '@react-navigation/native';

/** Each may be a navigator with routes of its own. */
type Routes = { [name: string]: NavigatorScreenParams<Routes> };

const listOf = (text: string) => text.split(',');

/** Which screen a link opens, by its path. */
export const CONFIG: { initialRouteName: string; screens: PathConfigMap<Routes> } = {
  initialRouteName: 'Atelion',
  screens: {
    LeadDetails: 'pro/v2/lead/:leadId',
    Atelion: {
      screens: {
        BottomTabNavigator: {
          screens: {
            DashboardNavigator: { screens: { Dashboard: 'dashboard' } },
            ListingsNavigator: { screens: { Listings: 'listings' } },
            NotificationsNavigator: { screens: { Notifications: 'notifications' } },
            LeadManagement: {
              screens: {
                LeadManagement: {
                  path: 'pro/v2/leads/:unread?/:leadQuality?/:leadType?',
                  parse: { leadQuality: listOf, leadType: listOf },
                },
              },
            },
          },
        },
        Profile: 'profile',
        Subscription: 'subscription',
        CreditHistory: 'creditConsumptionReport',
        Trendwell: { path: 'pro/trendwell', alias: ['pro/trendwell/*'] },
      },
    },
  },
};
