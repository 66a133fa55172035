import type { ValueOf } from '@vd/base/constants/ValueOf';

/** Where the page of the listing management may lead. */
export const ListingManagementRedirectPage = {
  CreateListing: 'createListing',
  EditListing: 'editListing',
  EditListingLegacyVd: 'editListingLegacyVD',
  LeadManagementLegacyVd: 'leadManagementLegacyVD',
  CreditsSummaryLegacyVd: 'creditsSummaryLegacyVD',
  CreditConversionSummaryVd: 'creditConversionSummaryVD',
  CreditsSelfServeLegacyVd: 'creditsSelfServeLegacyVD',
  NotificationsLegacyVd: 'notificationsLegacyVD',
  AgentVerificationLegacyVd: 'agentVerificationLegacyVD',
  ListingPerformanceInsights: 'listingPerformanceInsights',
  TcTopUp: 'tcTopUp',
  CreditConversion: 'creditConversion',
  ListingPreviewLegacyVd: 'listingPreviewLegacyVD',
  PromotedListingsLegacyVd: 'promotedListingsLegacyVD',
} as const;
export type ListingManagementRedirectPage = ValueOf<typeof ListingManagementRedirectPage>;
