import { Config } from '@core/env';
import { NavigationContainer } from '@react-navigation/native';
import { AppStore } from '@vd/domain/AppStore';
import { StoreProvider } from '@vd/domain/StoreProvider';
import { ZipponOnboardingScreen } from '@vd/features/ad-products/introductions/onboarding/ZipponOnboardingScreen';
import { ApexaAgentOnboardingScreen } from '@vd/features/apexa-agent/onboarding/ApexaAgentOnboardingScreen';
import { PromotedListingOnboardingScreen } from '@vd/features/promoted-listings/onboarding/PromotedListingOnboardingScreen';
import { PriceRevisionOnboardingScreen } from '@vd/features/promoted-listings/onboarding/price-revision/PriceRevisionOnboardingScreen';
import type { ReactNode } from 'react';
import { View } from 'react-native';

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
