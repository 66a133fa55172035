import { lazyScreen } from '@vd/shell/navigation/lazyScreen';
import { NotBuiltScreen } from '@vd/shell/navigation/NotBuiltScreen';
import type { FeatureRoutes, OptionsContext } from '@vd/shell/navigation/Routes';
import { card, modalPage, textParam, withoutSwipe } from '@vd/shell/navigation/screenOptions';
import { LEAD_FILTER, LEADS_DETAIL, LEADS_DETAIL_INFO, LEADS_SEARCH } from './routes';

const leadFilterNavigationOptions = ({ formatMessage }: OptionsContext) => ({
  ...modalPage(),
  title: formatMessage({ id: 'lead.quick.filter' }),
});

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
    [LEAD_FILTER]: {
      screen: lazyScreen(async () => (await import('./filters/LeadFilterScreen')).LeadFilterScreen),
      options: leadFilterNavigationOptions,
    },
    [LEADS_SEARCH]: {
      screen: lazyScreen(
        async () => (await import('./search/LeadsSearchScreen')).LeadsSearchScreen,
      ),
    },
    [LEADS_DETAIL_INFO]: { screen: NotBuiltScreen, options: leadsDetailInfoNavigationOption },
  },
};
