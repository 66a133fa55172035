/** Where an agent comes from to the insights of a listing. */
export const LpiEntrySource = {
  ListingManagementButton: 'listing_management_button',
  ListingManagement: 'listing_management',
  ListingOverview: 'listing_overview',
  ToolsListingPerformance: 'tools_listing_performance',
  Alo: 'alo',
  PushNotification: 'push_notification',
} as const;
export type LpiEntrySource = (typeof LpiEntrySource)[keyof typeof LpiEntrySource];

/** Hosts pass on what a link says; a source that is not known is none. */
export const toLpiEntrySource = (value: unknown) =>
  Object.values(LpiEntrySource).find((source) => source === value);
