import { useFeatureToggle } from '@orl/base/FeatureToggleContext';
import { RouteNames } from '@orl/base/navigation/routeNames';
import { Tones } from '@orl/base/theme/Tones';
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
        headerTintColor: Tones.ink,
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
