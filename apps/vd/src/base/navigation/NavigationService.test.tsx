import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { NavigationService } from './NavigationService';

const Stack = createNativeStackNavigator();
const Tab = createBottomTabNavigator();
const Screen = () => null;
const Tabs = () => (
  <Tab.Navigator>
    <Tab.Screen name="home" component={Screen} />
    <Tab.Screen name="leads" component={Screen} />
  </Tab.Navigator>
);

const container = createNavigationContainerRef<ParamListBase>();
const names = () => container.getRootState()?.routes.map(({ name }) => name);
const go = (name: 'navigate' | 'replace' | 'reset', route: string, params?: object) =>
  act(() => NavigationService[name](route, params));

test('screens are opened, replaced and selected from outside', () => {
  expect(() => NavigationService.navigate('listing')).not.toThrow();
  render(
    <NavigationContainer ref={container}>
      <Stack.Navigator>
        <Stack.Screen name="login" component={Screen} />
        <Stack.Screen name="tabs" component={Tabs} />
        <Stack.Screen name="listing" component={Screen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  NavigationService.setTopLevelNavigator(container);
  expect(NavigationService.getNavigatorRef()).toBe(container);

  go('navigate', 'listing', { id: 7 });
  expect([names(), container.getCurrentRoute()?.params]).toEqual([['login', 'listing'], { id: 7 }]);

  go('replace', 'tabs');
  expect(names()).toEqual(['login', 'tabs']);

  go('reset', 'leads');
  expect(container.getCurrentRoute()?.name).toBe('leads');

  go('reset', 'unknown');
  expect(container.getCurrentRoute()?.name).toBe('leads');
});
