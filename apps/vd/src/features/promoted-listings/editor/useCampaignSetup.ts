import { Newest } from '@core/lifecycle';
import { useFocusEffect } from '@react-navigation/native';
import type { ExistingCampaign } from '@vd/domain/campaigns/campaignConfig';
import {
  getEditCampaignConfig,
  MIN_DURATION,
  withinLimits,
} from '@vd/domain/campaigns/campaignConfig';
import { promotedListingServiceOf } from '@vd/domain/campaigns/promotedListingServiceOf';
import { useStore } from '@vd/domain/useStore';
import { useCallback, useEffect, useState } from 'react';
import { useIsPaidByAdCredits } from '../useIsPaidByAdCredits';

interface Setup {
  listingId: number;
  /** The days until the listing expires, if it does. */
  daysUntilExpire?: number;
  /** The running campaign that is to be changed. */
  existing?: ExistingCampaign;
}

/**
 * Loads what a campaign of the listing can be and what the agent can spend. Its caller observes the
 * stores.
 */
export function useCampaignSetup({ listingId, daysUntilExpire, existing }: Setup) {
  const store = useStore();
  const { balanceCredit } = store;
  const promotions = promotedListingServiceOf(store);
  const isPaidByAdCredits = useIsPaidByAdCredits();
  const [loads] = useState(() => new Newest());
  const [state, setState] = useState<'loading' | 'ready' | 'failed'>('loading');

  const load = useCallback(async () => {
    const isNewest = loads.begin();
    setState('loading');
    const [isLoaded] = await Promise.all([
      promotions.fetchCampaignConfig(listingId, isPaidByAdCredits),
      balanceCredit.fetchCreditInfo(),
    ]);
    if (!isNewest()) return;
    // A service that answers nothing leaves the placeholder, which is not for sale.
    const isOffered = isLoaded && !!promotions.campaignConfigData;
    if (!isOffered || balanceCredit.creditsInfoFetchInfo.error) {
      setState('failed');
      return;
    }
    const { campaignConfigData: data, selectedCampaignConfig: usual } = promotions;
    // Where nobody names its priority, the slider shows the one that is ordered.
    const priorityLabel = existing?.priorityLabel || usual.priorityLabel;
    const campaign = existing
      ? getEditCampaignConfig(data, { ...existing, priorityLabel }, isPaidByAdCredits)
      : usual;
    const longest = Math.max(MIN_DURATION, daysUntilExpire ?? campaign.duration);
    promotions.setCampaignConfig({
      ...withinLimits(campaign, isPaidByAdCredits),
      duration: Math.min(campaign.duration, longest),
    });
    setState('ready');
  }, [promotions, balanceCredit, loads, listingId, daysUntilExpire, existing, isPaidByAdCredits]);

  useEffect(() => {
    load();
    return () => loads.forget();
  }, [load, loads]);

  useFocusEffect(
    useCallback(() => {
      // The agent has turned to another listing meanwhile, from a page over this one.
      if (state === 'ready' && promotions.selectedListingId !== listingId) load();
    }, [state, promotions, listingId, load]),
  );

  const { amount = 0 } = balanceCredit[isPaidByAdCredits ? 'ad' : 'crest'] ?? {};
  const displayInsufficientCqError = promotions.selectedCampaignConfig.budgetValue > amount;
  return { state, load, displayInsufficientCqError };
}
