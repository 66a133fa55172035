import { Config } from '@core/env';
import { NavigationContainer } from '@react-navigation/native';
import { StoreProvider } from '@vd/state';
import { AppStore } from '@vd/state/AppStore';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ApexaAgentOnboardingScreen } from './apexa-agent/ApexaAgentOnboardingScreen';
import { PriceRevisionOnboardingScreen } from './price-revision/PriceRevisionOnboardingScreen';
import { PromotedListingOnboardingScreen } from './promoted-listing/PromotedListingOnboardingScreen';
import { ZipponOnboardingScreen } from './zippon/ZipponOnboardingScreen';

const store = new AppStore();

const phone = (screen: ReactNode) => (
  <StoreProvider value={store}>
    <NavigationContainer>
      <View style={{ height: 640, marginHorizontal: -16 }}>{screen}</View>
    </NavigationContainer>
  </StoreProvider>
);

export const Zippon = () => phone(<ZipponOnboardingScreen />);
export const ApexaAgent = () => phone(<ApexaAgentOnboardingScreen />);
export const PromotedListing = () => phone(<PromotedListingOnboardingScreen />);
export const PriceRevision = () =>
  Config.COUNTRY === 'my' && phone(<PriceRevisionOnboardingScreen />);
