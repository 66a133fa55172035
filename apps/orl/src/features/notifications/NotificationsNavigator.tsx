/*
 * Stacks the notification list and the subscription page, without headers or swipe gestures. The
 * page comes in as a prop, so this feature doesn't import it.
 */
import { oncePerPress } from '@core/navigation';
import { RouteNames } from '@orl/base/navigation/routeNames';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { Notifications } from './Notifications';

/**
 * Created once, outside the component; a new stack per render would remount its screens.
 */
const Stack = createNativeStackNavigator();

interface Props {
  /** The page of the agent's package. */
  Subscriptions: ComponentType<object>;
}

/** The tab of the notifications. */
export const NotificationsNavigator = ({ Subscriptions }: Props) => (
  <Stack.Navigator
    UNSTABLE_router={oncePerPress}
    screenOptions={{ headerShown: false, gestureEnabled: false }}
  >
    <Stack.Screen name={RouteNames.NotificationsRouteName} component={Notifications} />
    <Stack.Screen name="Subscriptions" component={Subscriptions} />
  </Stack.Navigator>
);
