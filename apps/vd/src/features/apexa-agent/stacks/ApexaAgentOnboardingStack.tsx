import type { OptionsContext } from '@vd/base/navigation/FeatureRoutes';
import { APEXA_AGENT_ONBOARDING, WEB_VIEW } from '@vd/base/navigation/routes';
import { webPage } from '@vd/domain/web-page/webPage';
import { RouteStack } from '@vd/kit/navigation/RouteStack';
import { card, textParam, withHeader, withoutSwipe } from '@vd/kit/navigation/screenOptions';
import { ApexaAgentOnboardingScreen } from '../onboarding/ApexaAgentOnboardingScreen';

const webOptions = ({ route, formatMessage }: OptionsContext) => ({
  ...withHeader,
  ...withoutSwipe,
  ...card,
  title: textParam(route, 'headerTitle'),
  headerTitle: formatMessage({ id: 'apexa_agent.onboarding.crest_credits_header_title' }),
});

const routes = {
  [APEXA_AGENT_ONBOARDING]: { screen: ApexaAgentOnboardingScreen },
  [WEB_VIEW]: { screen: webPage.screen, options: webOptions },
};

export const ApexaAgentOnboardingStack = () => (
  <RouteStack initialRouteName={APEXA_AGENT_ONBOARDING} routes={routes} />
);
