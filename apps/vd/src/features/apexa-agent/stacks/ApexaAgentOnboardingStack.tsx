import { ApexaAgentOnboardingScreen } from '@vd/features/onboarding/apexa-agent/ApexaAgentOnboardingScreen';
import { WEB_VIEW } from '@vd/shell/constants/routes';
import { RouteStack } from '@vd/shell/navigation/RouteStack';
import type { OptionsContext } from '@vd/shell/navigation/Routes';
import { card, textParam, withHeader, withoutSwipe } from '@vd/shell/navigation/screenOptions';
import { webPage } from '@vd/shell/web-screen/webPage';
import { APEXA_AGENT_ONBOARDING } from '../routes';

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
