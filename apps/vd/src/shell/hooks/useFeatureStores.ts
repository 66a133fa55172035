import type { AppStore } from '@vd/state/AppStore';
import { useStore } from './useStore';

/** What the shell asks of the features that it leads to. Each may be missing from a build. */
export interface FeatureStores {
  listings: {
    isMultiselectMode: boolean;
    selected: { limit: number };
    disableMultiselectMode(): void;
    /** A notification opened the list, and this is its campaign. */
    isPressedOnNotification: boolean;
    currentCampaign?: string;
    fetchListing(options: { isUpdate: boolean }): Promise<unknown>;
    changeDisplayedListings(shown: { statusCode: string }): void;
    changeFilters(): void;
    clear(): void;
  };
  listingManagementWebview: {
    isLMWebviewEnabled: boolean;
    isShowOnboardingTooltip: boolean;
    isShowRedDot: boolean;
    setHasListingsOnboardingTooltipShown(isShown: boolean): void;
    setHasListingsRedDotShown(isShown: boolean): void;
    setListingFilters(filters: {
      listingStatus?: string;
      productType?: string;
      listingId?: string;
    }): void;
  };
  upsellService: {
    productInfo: readonly { product: string; eligible: boolean }[];
    fetchProductEligibility(listingId: string): Promise<void>;
  };
  trendwellService: {
    totalUnreadNotificationsCount: number;
    getUnreadNotificationsCount(): Promise<void>;
  };
  canvasserStore: { clear(): void };
  apexaAgent: { updateTabsConfigData(): void };
  listingPerformanceInsightsService: { setListingId(listingId: string): void };
  promotedListingService: {
    selectedCampaignConfig: { budgetValue: number };
    fetchCampaignConfig(listingId: number | string, isPaidByAdCredits: boolean): Promise<void>;
  };
}

export const useFeatureStores = (): AppStore & Partial<FeatureStores> => useStore();
