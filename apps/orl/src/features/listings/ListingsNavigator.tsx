import { RouteNames } from '@orl/shell/navigation/routeNames';
import { useFeatureToggle } from '@orl/shell/providers';
import { Colors } from '@orl/shell/theme';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { ListingManagementV3 } from './ListingManagementV3';

const Stack = createNativeStackNavigator();

/** The tab of the listings. */
export function ListingsNavigator() {
  const { featureFlag } = useFeatureToggle();
  return (
    <Stack.Navigator
      screenOptions={{
        headerBackButtonDisplayMode: 'minimal',
        headerTintColor: Colors.black87,
        animation: 'none',
      }}
    >
      <Stack.Screen
        name={RouteNames.ListingsRouteName}
        component={ListingManagementV3 as ComponentType<object>}
        initialParams={{ featureFlag }}
        options={{ headerShown: false }}
      />
    </Stack.Navigator>
  );
}
