import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderInApp } from '@vd/app/testing/renderInApp';
import { AppStore } from '@vd/domain/AppStore';
import { RouteStack } from './RouteStack';
import { withHeader } from './screenOptions';

test('a hasty pair of presses on the back button leaves one screen', async () => {
  const container = createNavigationContainerRef<ParamListBase>();
  const page = { screen: () => null, options: withHeader };
  const routes = { leads: page, lead: page, notes: page };
  const initialState = { routes: Object.keys(routes).map((name) => ({ name })) };
  await renderInApp(
    new AppStore(),
    <NavigationContainer ref={container} initialState={initialState}>
      <RouteStack routes={routes} initialRouteName="leads" />
    </NavigationContainer>,
  );
  const button = screen.getByRole('button');
  await act(async () => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  expect(container.getCurrentRoute()?.name).toBe('lead');
});
