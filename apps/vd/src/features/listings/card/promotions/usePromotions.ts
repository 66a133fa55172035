import { useStore } from '@vd/shell/hooks';
import type { AppStore } from '@vd/state/AppStore';

/** How the promotion of a listing stands. */
export interface CampaignStatus {
  campaign: { id: number } | null;
  active: boolean;
  insufficientCredits: boolean;
  expiring: boolean;
}

/** What a card asks of promoted listings. */
interface Promotions {
  promotedListingService: {
    /** By listing id; in Singapore only. */
    selectedCampaignsStatusById: Partial<Record<string, CampaignStatus>>;
    fetchCampaignListingStatuses(): Promise<void>;
  };
}

/** Nothing while the app has no promoted listings. The caller observes the store. */
export function usePromotions() {
  const store: AppStore & Partial<Promotions> = useStore();
  return store.promotedListingService;
}
