export const LEAD_MANAGEMENT = 'LeadManagement';
export const LEAD_DETAILS = 'LeadDetails';
export const LEAD_FILTER = 'LeadFilter';
export const LEAD_INTEREST_SHOWN_HISTORY = 'LeadInterestShownHistory';
export const LISTINGS_NAVIGATOR_ROUTE_NAME = 'ListingsNavigator';
export const LISTING_CREATION = 'ListingCreation';
export const LISTING_CREATION_V3 = 'ListingCreationV3';
export const VD_EMBEDDED_WEB_VIEW = 'VDEmbeddedWebView';
export const KELPIO_NATIVE = 'KelpioNative';
export const TRENDWELL = 'Trendwell';
export const UNIFIED_LPI_DATE_PICKER = 'UnifiedLPIDatePicker';
export const CREDIT_PACKS = 'CreditPacks';
export const LISTING_PREVIEW = 'ListingPreview';
export const UNIFIED_LPI = 'UnifiedLPI';

export const RouteNames = {
  DashboardNavigatorRouteName: 'DashboardNavigator',
  DashboardRouteName: 'Dashboard',
  ListingsNavigatorRouteName: LISTINGS_NAVIGATOR_ROUTE_NAME,
  ListingsRouteName: 'Listings',
  NotificationsNavigatorRouteName: 'NotificationsNavigator',
  NotificationsRouteName: 'Notifications',
  BottomTabNavigatorRouteName: 'BottomTabNavigator',
  ProfileRouteName: 'Profile',
  SubscriptionRouteName: 'Subscription',
  SettingsRouteName: 'Settings',
  MarketAnalyticsRouteName: 'MarketAnalytics',
  NotificationsSettingsRouteName: 'Notifications Settings',
  CreditHistoryRouteName: 'CreditHistory',
  AtelionRouteName: 'Atelion',
  ListingTypeRouteName: 'LegacyListingType',
  LocationRouteName: 'LegacyLocation',
  PropertyDetailsRouteName: 'LegacyPropertyDetails',
  DescriptionMediaRouteName: 'LegacyDescriptionMedia',
  UpgradePublishRouteName: 'LegacyUpgradePublish',
  LISTING_PREVIEW,
  ErrorListRouteName: 'ErrorList',
  CreditHistoryFiltersRouteName: 'CreditHistoryFilters',
  AgentListingReportRouteName: 'AgentListingReport',
  VD_EMBEDDED_WEB_VIEW,
} as const;
