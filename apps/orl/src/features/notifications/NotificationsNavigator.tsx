import { lazyScreen, oncePerPress } from '@core/navigation';
import { RouteNames } from '@orl/base/navigation/routeNames';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Notifications } from './Notifications';

const SubscriptionScreen = lazyScreen(
  async () =>
    (await import('@orl/features/dashboard/contract/SubscriptionScreen')).SubscriptionScreen,
);

const Stack = createNativeStackNavigator();

/** The tab of the notifications. */
export const NotificationsNavigator = () => (
  <Stack.Navigator
    UNSTABLE_router={oncePerPress}
    screenOptions={{ headerShown: false, gestureEnabled: false }}
  >
    <Stack.Screen name={RouteNames.NotificationsRouteName} component={Notifications} />
    <Stack.Screen name="Subscriptions" component={SubscriptionScreen} />
  </Stack.Navigator>
);
