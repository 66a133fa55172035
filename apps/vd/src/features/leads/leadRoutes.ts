import { lazyScreen } from '@core/navigation';
import type { FeatureRoutes, OptionsContext } from '@vd/base/navigation/FeatureRoutes';
import {
  LEAD_FILTER,
  LEADS_DETAIL,
  LEADS_DOWNLOAD,
  LEADS_SEARCH,
} from '@vd/base/navigation/routes';
import { card, modalPage, withoutSwipe } from '@vd/kit/navigation/screenOptions';

const leadFilterNavigationOptions = ({ formatMessage }: OptionsContext) => ({
  ...modalPage(),
  title: formatMessage({ id: 'lead.quick.filter' }),
});

export const leadRoutes = {
  root: {
    [LEADS_DETAIL]: {
      screen: lazyScreen(async () => (await import('./details/LeadsDetailStack')).LeadsDetailStack),
      options: { ...card, ...withoutSwipe },
    },
  },
  modals: {
    [LEAD_FILTER]: {
      screen: lazyScreen(async () => (await import('./filters/LeadFilterScreen')).LeadFilterScreen),
      options: leadFilterNavigationOptions,
    },
    [LEADS_DOWNLOAD]: {
      screen: lazyScreen(
        async () => (await import('./download/LeadsDownloadScreen')).LeadsDownloadScreen,
      ),
    },
    [LEADS_SEARCH]: {
      screen: lazyScreen(
        async () => (await import('./search/LeadsSearchScreen')).LeadsSearchScreen,
      ),
    },
  },
} satisfies FeatureRoutes;
