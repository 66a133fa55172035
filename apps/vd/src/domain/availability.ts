import { Config } from '@core/env';
import { Countries } from '@vd/base/constants/markets';
import { useStore } from '@vd/domain/useStore';

// What the agent's market, account and feature flags offer. The callers observe the stores.

const isSingapore = () => Config.COUNTRY === Countries.Sg;

export const useIsAvailableLeadManagement = () => ({
  isAvailableLeadManagement: Object.values(Countries).includes(Config.COUNTRY),
});

export function useIsAgentRatingAvailable() {
  const { features, profile } = useStore();
  const { webUser, isCorporateAccount } = profile.profileData;
  return {
    isAgentRatingAvailable:
      isSingapore() &&
      features.isKnown &&
      !!features.data['mobile-agent-rating'] &&
      webUser?.accountRule?.accountType === 'NORMAL',
    showARRNewTag: !isCorporateAccount && !!features.data['mobile-agent-rating-new'],
  };
}

/** Whether a listing just posted is offered more than its place in the list. */
export function useUpsell() {
  const { features, profile, upsellService } = useStore();
  const isEligible = (wanted: string) =>
    upsellService.productInfo.some(({ product, eligible }) => product === wanted && eligible);
  return {
    upsellFeatureToggle: {
      isAvailable: ({ isCommercial }: { isCommercial?: boolean }) =>
        isSingapore() &&
        features.isKnown &&
        !!features.data['upsell-experiment'] &&
        !profile.profileData.isCorporateAccount &&
        !isCommercial,
    },
    // Read when they are asked for: the callers fetch the products of a listing first.
    get isZipponEligible() {
      return isEligible('zippon');
    },
    get isPromotedListingEligible() {
      return isEligible('promoted-listing');
    },
  };
}
