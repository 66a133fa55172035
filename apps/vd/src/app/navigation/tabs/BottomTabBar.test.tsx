import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppStore } from '@vd/domain/AppStore';
import { StoreProvider } from '@vd/domain/StoreProvider';
import type { TabOptions } from '@vd/kit/TabOptions';
import { Text } from 'react-native';
import { BottomTabBar } from './BottomTabBar';

const Tabs = createBottomTabNavigator();
const onTabPress = jest.fn();
let store: AppStore;

const leads: TabOptions = { tabBarLabel: 'Leads', tabBarBadge: 150 };
const anchored: TabOptions = {
  title: 'Home',
  anchorView: ({ focused, layout }) => <Text>{JSON.stringify({ focused, layout })}</Text>,
};

beforeEach(() => {
  onTabPress.mockReset();
  store = new AppStore();
  render(
    <StoreProvider value={store}>
      <NavigationContainer>
        <Tabs.Navigator tabBar={(bar) => <BottomTabBar {...bar} />}>
          <Tabs.Screen name="HOME" options={anchored}>
            {() => <Text>Home screen</Text>}
          </Tabs.Screen>
          <Tabs.Screen name="LEADS" options={leads} listeners={{ tabPress: onTabPress }}>
            {() => <Text>Leads screen</Text>}
          </Tabs.Screen>
        </Tabs.Navigator>
      </NavigationContainer>
    </StoreProvider>,
  );
});

const isSelected = (name: string) =>
  screen.getByRole('tab', { name }).props.accessibilityState.selected;

test('a press opens the tab, unless a listener keeps it from doing so', () => {
  onTabPress.mockImplementationOnce((event) => event.preventDefault());
  fireEvent.press(screen.getByText('Leads'));
  expect(isSelected('Leads')).toBe(false);

  fireEvent.press(screen.getByText('Leads'));
  expect(isSelected('Leads')).toBe(true);

  fireEvent.press(screen.getByText('Leads'));
  expect(onTabPress).toHaveBeenCalledTimes(3);
  expect(screen.getByText('99+')).toBeVisible();
});

test('what is anchored to a tab learns where it lies', () => {
  expect(screen.getByText('{"focused":true}')).toBeVisible();

  fireEvent(screen.getByRole('tab', { name: 'Home' }), 'layout', {
    nativeEvent: { layout: { x: 10, width: 80 } },
  });

  expect(screen.getByText('{"focused":true,"layout":{"startX":10,"endX":90}}')).toBeVisible();
});

test('the bar makes room while listings are selected', () => {
  act(() => {
    store.listings.isMultiselectMode = true;
  });
  expect(screen.queryByRole('tab')).toBeNull();

  act(() => {
    store.listings.isMultiselectMode = false;
  });
  expect(isSelected('Home')).toBe(true);
});
