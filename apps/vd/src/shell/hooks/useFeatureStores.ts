import type { ApexaAgentStore } from '@vd/features/ad-products/rank/apexa-agent/ApexaAgentStore';
import type { AppStore } from '@vd/state/AppStore';
import { useStore } from './useStore';

/** What the shell asks of the features that it leads to. They come with their features. */
export interface FeatureStores {
  trendwellService: {
    totalUnreadNotificationsCount: number;
    getUnreadNotificationsCount(): Promise<void>;
  };
  canvasserStore: { clear(): void };
  apexaAgent: ApexaAgentStore & { updateTabsConfigData(): void };
  promotedListingService: {
    selectedCampaignConfig: { budgetValue: number };
    fetchCampaignConfig(listingId: number | string, isPaidByAdCredits: boolean): Promise<void>;
    fetchCampaignListingStatuses(): Promise<void>;
    createCampaign(
      listingId: string,
      campaign: { budget: number; priority: string; duration: number },
      onSuccess: () => void,
      onFailure: () => void,
    ): Promise<void>;
  };
}

export const useFeatureStores = (): AppStore & Partial<FeatureStores> => useStore();
