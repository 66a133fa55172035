import { Config } from '@core/env';
import { Countries } from '@vd/shell/constants/markets';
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
