import { ScreenErrorBoundary } from '@core/result-ui';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { Screen } from '../core/Screen';
import { Gallery } from '../gallery/Gallery';
import { Location } from '../location/Location';
import { PlatformPosting } from '../publishing/platforms/PlatformPosting';
import { Preview } from '../publishing/preview/Preview';
import { Description } from '../steps/description/Description';
import { Details } from '../steps/details/Details';
import { ProgressPanel } from '../steps/frame/ProgressPanel';
import type { WizardRoutes } from '../steps/frame/stackNavigationRef';
import { ListingType } from '../steps/listing-type/ListingType';
import { Price } from '../steps/price/Price';
import { SaveListing } from '../steps/saving/SaveListing';
import { EditCrossListedListingModalTrigger } from './EditCrossListedListingModalTrigger';
import { Header } from './header/Header';
import { NavigationCapture } from './NavigationCapture';
import { ProgressAnimator } from './ProgressAnimator';

const screens: Record<Screen, ComponentType> = {
  ListingType,
  Location,
  Details,
  Price,
  Description,
  Gallery,
  Preview,
  SaveListing,
  PlatformPosting,
};

const Stack = createNativeStackNavigator<WizardRoutes>();

/** The steps, with what stands above and over all of them. */
export const Wizard = ({ firstScreen = Screen.ListingType }: { firstScreen?: Screen }) => (
  <Stack.Navigator
    initialRouteName={firstScreen}
    screenOptions={{ headerShown: false }}
    screenLayout={({ children }) => <ScreenErrorBoundary>{children}</ScreenErrorBoundary>}
    layout={({ state, navigation, children }) => (
      <View style={styles.wizard}>
        <NavigationCapture navigation={navigation} routes={state.routes} />
        <ProgressAnimator />
        <Header isOnFirstScreen={state.index === 0} />
        <View style={styles.wizard}>{children}</View>
        <ProgressPanel />
        <EditCrossListedListingModalTrigger />
      </View>
    )}
  >
    {Object.values(Screen).map((name) => (
      <Stack.Screen key={name} name={name} component={screens[name]} />
    ))}
  </Stack.Navigator>
);

const styles = StyleSheet.create({ wizard: { flex: 1 } });
