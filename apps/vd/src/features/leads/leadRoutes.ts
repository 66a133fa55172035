import { NotBuiltScreen } from '@vd/shell/navigation/NotBuiltScreen';
import type { FeatureRoutes } from '@vd/shell/navigation/Routes';
import { LEAD_FILTER, LEADS_DETAIL, LEADS_DETAIL_INFO, LEADS_SEARCH } from './routes';

export const leadRoutes: FeatureRoutes = {
  root: {
    [LEADS_DETAIL]: { screen: NotBuiltScreen },
  },
  modals: {
    [LEAD_FILTER]: { screen: NotBuiltScreen },
    [LEADS_SEARCH]: { screen: NotBuiltScreen },
    [LEADS_DETAIL_INFO]: { screen: NotBuiltScreen },
  },
};
