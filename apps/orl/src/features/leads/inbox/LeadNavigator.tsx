import { LEAD_MANAGEMENT } from '@orl/base/navigation/routeNames';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { LeadInbox } from './LeadInbox';

const Stack = createNativeStackNavigator();

/** The tab of the leads. */
export const LeadNavigator = () => (
  <Stack.Navigator
    initialRouteName={LEAD_MANAGEMENT}
    screenOptions={{ headerShown: false, gestureEnabled: false }}
  >
    <Stack.Screen name={LEAD_MANAGEMENT} component={LeadInbox as ComponentType<object>} />
  </Stack.Navigator>
);
