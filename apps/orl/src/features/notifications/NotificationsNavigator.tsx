import { RouteNames } from '@orl/shell/navigation/routeNames';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Notifications } from './Notifications';

const Stack = createNativeStackNavigator();

/** The tab of the notifications. */
export const NotificationsNavigator = () => (
  <Stack.Navigator screenOptions={{ headerShown: false, gestureEnabled: false }}>
    <Stack.Screen name={RouteNames.NotificationsRouteName} component={Notifications} />
  </Stack.Navigator>
);
