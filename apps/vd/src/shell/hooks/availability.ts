import { Config } from '@core/env';
import { Countries } from '@vd/shell/constants/markets';
import { useFeatureStores } from './useFeatureStores';
import { useStore } from './useStore';

// What the agent's market, package and feature flags offer. The callers observe the stores.

export const useIsAvailableLeadManagement = () => ({
  isAvailableLeadManagement: Object.values(Countries).includes(Config.COUNTRY),
});

export function useIsAgentRatingAvailable() {
  const { features, profile } = useStore();
  const { webUser, isCorporateAccount } = profile.profileData;
  return {
    isAgentRatingAvailable:
      Config.COUNTRY === Countries.Sg &&
      features.status.loaded &&
      !!features.data['mobile-agent-rating'] &&
      webUser?.accountRule?.accountType === 'NORMAL',
    showARRNewTag: !isCorporateAccount && !!features.data['mobile-agent-rating-new'],
  };
}

/** What an agent is offered for a listing that was just posted. */
export function useUpsell() {
  const { features, profile, upsellService } = useFeatureStores();
  const isEligible = (name: string) =>
    !!upsellService?.productInfo.some(({ product, eligible }) => product === name && eligible);
  return {
    upsellFeatureToggle: {
      isAvailable: ({ isCommercial }: { isCommercial?: boolean }) =>
        Config.COUNTRY === Countries.Sg &&
        features.status.loaded &&
        !!features.data['upsell-experiment'] &&
        !profile.profileData.isCorporateAccount &&
        !isCommercial,
    },
    // Read anew each time, since the callers ask the service first.
    get isZipponEligible() {
      return isEligible('zippon');
    },
    get isPromotedListingEligible() {
      return isEligible('promoted-listing');
    },
  };
}
