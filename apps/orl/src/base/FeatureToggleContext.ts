import { createContext, useContext } from 'react';

/** Switches of the operator for all agents. Those of a single agent come with the user record. */
export interface FeatureFlags {
  enableTrendwell?: boolean;
  specialistPackage?: boolean;
  newListingCreation?: boolean;
  repricingActivation?: boolean;
  /** The subscriptions that began on this day or later get the slides about the new prices. */
  repricingOnBoardingSubscriptionStartDate?: string;
  lcv2ProjectPhotosAppOrl?: boolean;
}

/** The settings that the app reads when it starts. */
export interface FeatureToggles {
  featureFlag: FeatureFlags;
  /** The oldest version of the app that still works. */
  android?: string;
  [other: string]: unknown;
}

export const FeatureToggleContext = createContext<Partial<FeatureToggles>>({});

export const useFeatureToggle = () => useContext(FeatureToggleContext);
