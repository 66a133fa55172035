import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { NavigationService } from '@vd/base/navigation/NavigationService';
import { HOME, LEADS, MAIN } from '@vd/base/navigation/routes';
import { segmentAnalyticsContext } from '@vd/domain/analytics/segmentAnalyticsContext';
import { TracableNativationController } from './TracableNativationController';

const Stack = createNativeStackNavigator();
const Empty = () => null;
const Inner = () => (
  <Stack.Navigator>
    <Stack.Screen name={LEADS} component={Empty} />
  </Stack.Navigator>
);

test('a page view is counted whenever another known screen comes to the front', async () => {
  const sendPageView = jest.fn();
  const analytics = { sendPageView, sendEvent: jest.fn(), segmentIdentify: jest.fn() };
  render(
    <segmentAnalyticsContext.Provider value={analytics as never}>
      <TracableNativationController>
        <Stack.Navigator>
          <Stack.Screen name={HOME} component={Empty} />
          <Stack.Screen name="unknown" component={Empty} />
          <Stack.Screen name={MAIN} component={Inner} />
        </Stack.Navigator>
      </TracableNativationController>
    </segmentAnalyticsContext.Provider>,
  );
  const open = (route: string, params?: object) =>
    act(async () => NavigationService.navigate(route, params));

  expect(sendPageView).not.toHaveBeenCalled();
  await open(HOME, { again: true });
  await open(MAIN);
  await open('unknown');
  await act(async () => NavigationService.getNavigatorRef()?.goBack());

  expect(sendPageView.mock.calls).toEqual([['Leads'], ['Leads']]);
});
