import { NotBuiltScreen } from '@vd/shell/navigation/NotBuiltScreen';
import type { FeatureRoutes, OptionsContext } from '@vd/shell/navigation/Routes';
import { card, modalPage, textParam, withoutSwipe } from '@vd/shell/navigation/screenOptions';
import { LEAD_FILTER, LEADS_DETAIL, LEADS_DETAIL_INFO, LEADS_SEARCH } from './routes';

const leadsDetailInfoNavigationOption = ({ route }: OptionsContext) => ({
  ...modalPage(),
  ...withoutSwipe,
  title: textParam(route, 'headerTitle'),
});

export const leadRoutes: FeatureRoutes = {
  root: {
    [LEADS_DETAIL]: { screen: NotBuiltScreen, options: { ...card, ...withoutSwipe } },
  },
  modals: {
    [LEAD_FILTER]: { screen: NotBuiltScreen },
    [LEADS_SEARCH]: { screen: NotBuiltScreen },
    [LEADS_DETAIL_INFO]: { screen: NotBuiltScreen, options: leadsDetailInfoNavigationOption },
  },
};
