/**
 * The name of every route. Links carry these names in any letter case, so no two may differ in
 * case alone.
 */
export * from '@vd/features/ad-products/routes';
export * from '@vd/features/apexa-agent/routes';
export * from '@vd/features/canvasser/routes';
export * from '@vd/features/dashboard/routes';
export * from '@vd/features/leads/routes';
export * from '@vd/features/listing-editor/routes';
export * from '@vd/features/listing-performance/routes';
export * from '@vd/features/listings/routes';
export * from '@vd/features/login/routes';
export * from '@vd/features/notifications/routes';
export * from '@vd/features/noventa/routes';
export * from '@vd/features/onboarding/routes';
export * from '@vd/features/profile/routes';
export * from '@vd/features/promoted-listings/routes';
export * from '@vd/features/ratings/routes';
export * from '@vd/features/rewards/routes';
export * from '@vd/features/unit-insights/routes';
export * from '@vd/features/verification/routes';
export * from '@vd/features/watchlists/routes';

export const MAIN_MODALS = 'MainModals';
export const MAIN = 'Main';
export const ONBOARDING = 'Onboarding';
/** The shared listing creation navigates here by this very name. */
export const WEB = 'Web';
export const WEB_VIEW = 'WebView';
export const MODAL_WEB_VIEW = 'ModalWebView';
export const NET_INFO = 'NetInfo';
export const DEBUG_MODE = 'DebugMode';
export const INSIGHTS = 'Insights';
export const MORE = 'More';
export const TOOLS = 'Tools';
export const PACK_UPGRADE = 'PackUpgrade';
export const CHANGE_LANGUAGE = 'ChangeLanguage';
export const DROPDOWN = 'Dropdown';
export const GENERIC_INFO_CONTENT = 'GenericInfoContent';

// The navigators of the shared features.
export const UNIFIED_LPI = 'UnifiedLpi';
export const UNIFIED_LPI_DATE_PICKER = 'UnifiedLpiDatePicker';
export const LISTING_OVERVIEW = 'ListingOverview';
export const KELPIO_SCREEN = 'KelpioScreen';
export const AGENT_PROFILE = 'AgentProfile';

// Names that links use and no navigator registers: the router opens something else for them.
export const PAYMENT = 'Payment';
export const DASHBOARD = 'Dashboard';
export const ANNOUNCEMENT = 'Announcement';
export const OUTAGE = 'Outage';
