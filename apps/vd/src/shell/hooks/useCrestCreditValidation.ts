import { Config } from '@core/env';
import { Countries } from '@vd/shell/constants/markets';
import { useEffect } from 'react';
import { useFeatureStores } from './useFeatureStores';

/** Whether the agent can pay the day's budget of a campaign. Its caller observes the stores. */
export function useCrestCreditValidation(listingId: number | string) {
  const { balanceCredit, features, promotedListingService } = useFeatureStores();
  const isPaidByAdCredits = !!features.data['promoted-listing-adcredits'];

  useEffect(() => {
    if (Config.COUNTRY !== Countries.Sg) return;
    balanceCredit.fetchCreditInfo();
    promotedListingService?.fetchCampaignConfig(listingId, isPaidByAdCredits);
  }, [balanceCredit, promotedListingService, listingId, isPaidByAdCredits]);

  const { amount = 0 } = (isPaidByAdCredits ? balanceCredit.ad : balanceCredit.crest) ?? {};
  const { budgetValue = 0 } = promotedListingService?.selectedCampaignConfig ?? {};
  return { displayInsufficientCqError: budgetValue > amount };
}
