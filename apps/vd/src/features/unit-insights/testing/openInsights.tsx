import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { renderInApp, sendEvent } from '@vd/app/testing/renderInApp';
import { NavigationService } from '@vd/base/navigation/NavigationService';
import { MAIN, NET_INFO } from '@vd/base/navigation/routes';
import type { AppStore } from '@vd/domain/AppStore';
import { launchWithAgent, sandbox } from '@vd/domain/testing/sandbox';
import { RouteStack } from '@vd/kit/navigation/RouteStack';
import { GlobalSnackbarProvider } from '@vd/kit/overlays/GlobalSnackbarProvider';
import { Text } from 'react-native';
import { projectsOf } from '../../../../../../sandbox/data/places';
import { confirmProjectDetails } from '../search/addressRequests';
import { unitInsightsDataOf } from '../store/UnitInsightsData';
import { unitInsightRoutes } from '../unitInsightRoutes';

export { sandbox, sendEvent };
export const navigator = createNavigationContainerRef<ParamListBase>();

const Page = () => <Text>Tools</Text>;

/** The stores of an agent who has picked a project of the sandbox. */
export async function pickProject(name: string) {
  const app = await launchWithAgent();
  const id = projectsOf(sandbox.world).find((project) => project.name === name)?.id ?? 0;
  const data = unitInsightsDataOf(app);
  data.openProject(await confirmProjectDetails(id, 'en'));
  sandbox.requests = [];
  return { app, data, id };
}

/** Opens a page of unit insights over the tools. */
export async function openPage(app: AppStore, name: string) {
  await renderInApp(
    app,
    <GlobalSnackbarProvider>
      <NavigationContainer
        ref={(container) => {
          navigator.current = container;
          NavigationService.setTopLevelNavigator(container);
        }}
        initialState={{ routes: [{ name: MAIN }, { name }], index: 1 }}
      >
        <RouteStack
          routes={{
            [MAIN]: { screen: Page },
            [NET_INFO]: { screen: Page },
            ...unitInsightRoutes.main,
          }}
          initialRouteName={MAIN}
        />
      </NavigationContainer>
    </GlobalSnackbarProvider>,
  );
}

/** The variables of the queries that were sent, by the names of their operations. */
export const askedFor = (operation: string) =>
  sandbox.requests
    .filter(({ line }) => line.endsWith(` ${operation}`))
    .map(({ body }) => JSON.parse(body || '{}').variables);
