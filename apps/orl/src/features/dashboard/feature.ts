import { lazyScreen } from '@core/navigation';
import type { Feature } from '@orl/base/navigation/Feature';
import { CREDIT_PACKS, RouteNames } from '@orl/base/navigation/routeNames';
import { keptForVisit } from '@orl/base/navigation/visits';
import { dashboardTexts } from './texts';

export const dashboard: Feature = {
  texts: dashboardTexts,
  pages: {
    [RouteNames.SubscriptionRouteName]: lazyScreen(
      async () => (await import('./contract/SubscriptionScreen')).SubscriptionScreen,
    ),
    [RouteNames.CreditHistoryRouteName]: keptForVisit(
      async () => (await import('./credits/history/CreditHistory')).CreditHistory,
    ),
  },
  screens: {
    [CREDIT_PACKS]: {
      screen: lazyScreen(async () => (await import('./credits/packs/CreditPacks')).CreditPacks),
    },
    [RouteNames.CreditHistoryFiltersRouteName]: {
      screen: lazyScreen(
        async () => (await import('./credits/filters/CreditHistoryFilters')).CreditHistoryFilters,
      ),
    },
  },
};
