import { success } from '@core/result';
import { useAtomValue, useSetAtom } from 'jotai';
import { useMemo } from 'react';
import { type LeadSplit, LeadSplitNotFound } from '../data/LeadSplitGateway';
import { adProductImagesAtom } from './adProductImagesAtom';
import {
  agentIdAtom,
  countryAtom,
  isAdProductsMappingEnabledAtom,
  isBuyerSearchEnabledAtom,
  isDeskoraLcaAppEnabledAtom,
  isLpiRealtimeEnabledAtom,
  isOrlAtom,
  listingIdAtom,
  localeAtom,
  onNavigateToLeadsAtom,
  onPostFeedbackAtom,
} from './configAtoms';
import { listingRatingDateRangeAtom } from './periodAtoms';
import { recordOf } from './recordOf';
import {
  buyerSearchRecommendationsAtom,
  intakeOverviewResultAtom,
  leadSplitResultAtom,
  listingManagementResultAtom,
  listingRatingResultAtom,
  overviewResultAtom,
  reloadListingMetaActionAtom,
  reloadNumbersActionAtom,
  resolvedListingMetaAtom,
  utilizedCreditResultAtom,
  viewsBreakdownResultAtom,
} from './resultAtoms';

const configAtom = recordOf({
  listingId: listingIdAtom,
  agentId: agentIdAtom,
  country: countryAtom,
  locale: localeAtom,
  isOrl: isOrlAtom,
  isBuyerSearchEnabled: isBuyerSearchEnabledAtom,
  isAdProductsMappingEnabled: isAdProductsMappingEnabledAtom,
  listingMeta: resolvedListingMetaAtom,
  adProductImages: adProductImagesAtom,
});
export const useUnifiedLPIConfig = () => useAtomValue(configAtom);

const navigationAtom = recordOf({
  navigateToLeads: onNavigateToLeadsAtom,
  postFeedback: onPostFeedbackAtom,
});
export const useUnifiedLPINavigation = () => useAtomValue(navigationAtom);

/** The listing itself, and how to ask for it again. */
export function useListingMetaStatus() {
  const result = useAtomValue(listingManagementResultAtom);
  const reload = useSetAtom(reloadListingMetaActionAtom);
  return useMemo(() => ({ result, reload }), [result, reload]);
}

/** Asks again for all numbers of the listing. */
export const useReloadNumbers = () => useSetAtom(reloadNumbersActionAtom);
export const useOverviewResult = () => useAtomValue(overviewResultAtom);
/** Where the leads of each day come from, also those of the newest numbers. */
export const useDailyLeadsResult = () => useAtomValue(intakeOverviewResultAtom);
export const useViewsBreakdownResult = () => useAtomValue(viewsBreakdownResultAtom);
/** Has the breakdown there before it shows. */
export const useKeepBreakdownDataSubscribed = () => {
  useAtomValue(viewsBreakdownResultAtom);
};

const noLeads = success<LeadSplit>({ totalLeads: 0 });
/** Numbers that could not be loaded are a failure; a listing without leads is none. */
export function useLeadSplitResult() {
  const result = useAtomValue(leadSplitResultAtom);
  const isMissing = result?.status === 'failure' && result.exception instanceof LeadSplitNotFound;
  return isMissing ? noLeads : result;
}

export const useBuyerSearchRecommendations = () => useAtomValue(buyerSearchRecommendationsAtom);
export const useUtilizedCreditResult = () => useAtomValue(utilizedCreditResultAtom);
export const useIsLpiRealtimeEnabled = () => useAtomValue(isLpiRealtimeEnabledAtom);
export const useIsDeskoraLcaAppEnabled = () => useAtomValue(isDeskoraLcaAppEnabledAtom);
export const useListingRatingResult = () => useAtomValue(listingRatingResultAtom);
export const useListingRatingDateRange = () => useAtomValue(listingRatingDateRangeAtom);
