/** Books a product for a listing, and changes one that runs. */
export const AD_PRODUCT = 'AdProduct';
export const AUTO_REPOST = 'AutoRepost';
export const AUTO_REPOST_CONFIRM = 'AutoRepostConfirm';
export const BULK_ACTION_REPOST = 'BulkActionRepost';
export const BULK_ACTION_REPOST_SELECT_LISTINGS = 'BulkActionRepostSelectListings';
export const BULK_ACTION_REPOST_RESULT = 'BulkActionRepostResult';
/** The shared listing creation navigates here by this very name. */
export const UPSELL_SCREEN = 'UpsellScreen';
export const UPSELL_SUCCESS_SCREEN = 'UpsellSuccessScreen';
export const GOODBYE_LUMENO = 'GoodbyeLumeno';
export const INTRODUCING_ZIPPON_PRO = 'IntroducingZipponPro';
export const ZIPPON_ONBOARDING = 'ZipponOnboarding';

export const APEXA_AGENT = 'ApexaAgent';
export const APEXA_AGENT_BOOKING_STACK = 'ApexaAgentBookingStack';
export const APEXA_AGENT_BOOKING = 'ApexaAgentBooking';
export const APEXA_AGENT_BOOKING_CONFIRM = 'ApexaAgentBookingConfirm';
export const APEXA_AGENT_MANAGE_STACK = 'ApexaAgentManageStack';
export const APEXA_AGENT_MANAGE = 'ApexaAgentManage';
export const APEXA_AGENT_ONBOARDING_STACK = 'ApexaAgentOnboardingStack';
export const APEXA_AGENT_ONBOARDING = 'ApexaAgentOnboarding';
export const APEXA_AGENT_ACCOUNT_MANAGER = 'ApexaAgentAccountManager';
export const APEXA_AGENT_GET_NOTIFIED = 'ApexaAgentGetNotified';
export const APEXA_AGENT_CONFIRM_AUTHORISATION = 'ApexaAgentConfirmAuthorisation';

export const CANVASSER_WELCOME_SCREEN = 'CanvasserWelcomeScreen';
export const CANVASSER_FILTER_SCREEN = 'CanvasserFilterScreen';
export const CANVASSER_SEARCH_SCREEN = 'CanvasserSearchScreen';
export const CANVASSER_SEARCH_RESULT_SCREEN = 'CanvasserSearchResultScreen';

export const HOME = 'Home';
export const BUY_AD_CREDITS = 'BuyAdCredits';

export const LEADS = 'Leads';
export const LEADS_DETAIL = 'LeadsDetail';
export const LEAD_FILTER = 'LeadFilter';
export const LEADS_SEARCH = 'LeadsSearch';
export const LEADS_DOWNLOAD = 'LeadsDownload';
export const ADD_LABELS = 'AddLabels';
export const CREATE_LABELS = 'CreateLabels';
export const LEADS_MANAGE_LABELS = 'LeadsManageLabels';
export const LEADS_DETAIL_INFO = 'LeadsDetailInfo';
export const LEADS_DETAIL_HISTORY_INTEREST_SHOWN_INFO = 'LeadsDetailHistoryInterestShownInfo';

export const EDIT_LISTING = 'EditListing';
export const EDIT_LISTING_TABS = 'EditListingTabs';
export const EDIT_LISTING_LOCATION = 'EditListingLocation';
export const EDIT_LISTING_DETAILS = 'EditListingDetails';
export const EDIT_LISTING_MEDIA = 'EditListingMedia';
export const EDIT_LISTING_SUMMARY = 'EditListingSummary';
export const REQUEST_REVIEW = 'RequestReview';
export const EMBED_VIDEO = 'EmbedVideo';
export const TEXT_ENTRY = 'TextEntry';
export const MEDIA_CAPTION = 'MediaCaption';
export const MEDIA_GALLERY = 'MediaGallery';
export const FLOORPLAN_GALLERY = 'FloorplanGallery';
/** The albums of the phone; one of them opens in the gallery. */
export const MEDIA_ALBUMS = 'MediaAlbums';
export const EDIT_PHOTO = 'EditPhoto';
export const EMBED_GUIDE = 'EmbedGuide';
export const MANAGE_LIBRARY = 'ManageLibrary';
export const FLOORPLAN_LIBRARY = 'FloorplanLibrary';

export const LISTING_PERFORMANCE = 'ListingPerformance';
export const DATE_PICKER = 'DatePicker';

export const LIST = 'List';
export const LMP_FILTERS = 'LmpFilters';
export const LISTING_CREATION = 'ListingCreation';
export const CREATE_LISTING_V3_POP_UP_SCREEN = 'CreateListingV3PopUpScreen';

export const LOGIN_STACK = 'LoginStack';
export const LOGIN = 'Login';
export const SECOND_FACTOR = 'SecondFactor';
export const SECOND_FACTOR_CODE = 'SecondFactorCode';
export const FORGOT_PASSWORD = 'ForgotPassword';
export const CUSTOMER_SUPPORT = 'CustomerSupport';
export const MESSAGE_US = 'MessageUs';

export const NOTIFICATION_CENTER = 'NotificationCenter';

export const NOVENTA = 'Noventa';

export const PROMOTED_LISTING_ONBOARDING = 'PromotedListingOnboarding';
export const PRICE_REVISION_ONBOARDING = 'PriceRevisionOnboarding';

export const EDIT_PROFILE = 'EditProfile';
export const EDIT_PROFILE_SUMMARY = 'EditProfileSummary';
export const EDIT_STREET_ADDRESS = 'EditStreetAddress';
export const ACCOUNT_SETTINGS = 'AccountSettings';
export const EMAIL_PREFERENCES = 'EmailPreferences';

export const PROMOTED_LISTING_POST_LISTING_CREATION = 'PromotedListingPostListingCreation';
export const PROMOTED_LISTING_EDIT_CAMPAIGN = 'PromotedListingEditCampaign';
export const PROMOTED_LISTING_CAMPAIGN_SUMMARY = 'PromotedListingCampaignSummary';
export const PROMOTED_LISTING_ACTIVE_CAMPAIGN = 'PromotedListingActiveCampaign';
export const PROMOTED_LISTING_PAST_CAMPAIGN = 'PromotedListingPastCampaign';
export const PROMOTE_MARKETING_MESSAGE = 'PromoteMarketingMessage';
export const PROMOTED_LISTING_PAST_CAMPAIGNS = 'PromotedListingPastCampaigns';
export const PROMOTED_LISTING_FAQ = 'PromotedListingFaq';

export const AGENT_RATING_REVIEW = 'AgentRatingReview';
export const AGENT_RATING_REVIEW_DETAIL = 'AgentRatingReviewDetail';
export const AGENT_RATING_REVIEW_REPLY = 'AgentRatingReviewReply';

export const ALLYLOOP_REWARDS = 'AllyloopRewards';

/** The search for an address, where unit insights begin. */
export const UNIT_INSIGHTS = 'UnitInsights';
export const CONFIRM_ADDRESS = 'ConfirmAddress';
export const PROJECT_DETAILS = 'ProjectDetails';
export const UNIT_DETAILS = 'UnitDetails';
export const PAST_TRANSACTIONS = 'PastTransactions';
export const PAST_TRANSACTIONS_GRAPH = 'PastTransactionsGraph';

export const AGENT_VERIFICATION = 'AgentVerification';
export const LISTING_VERIFICATION = 'ListingVerification';

export const TRENDWELL_STACK = 'TrendwellStack';
export const TRENDWELL_LIST_SCREEN = 'TrendwellListScreen';
export const TRENDWELL_NOTIFICATIONS = 'TrendwellNotifications';
export const TRENDWELL_CREATE_WATCHLIST = 'TrendwellCreateWatchlist';
export const TRENDWELL_SEARCH_OPTIONS = 'TrendwellSearchOptions';
export const TRENDWELL_SEARCH_BY_MRT = 'TrendwellSearchByMrt';
export const TRENDWELL_SEARCH_BY_AREA = 'TrendwellSearchByArea';
export const TRENDWELL_SEARCH_BY_STATE = 'TrendwellSearchByState';
export const TRENDWELL_SEARCH_BY_DISTRICT_OR_HDB = 'TrendwellSearchByDistrictOrHdb';
export const TRENDWELL_SEARCH_BY_AGENCY = 'TrendwellSearchByAgency';
export const TRENDWELL_SEARCH_FOR_AGENT = 'TrendwellSearchForAgent';
export const TRENDWELL_SELECT_DISTRICTS = 'TrendwellSelectDistricts';
export const TRENDWELL_SUMMARY = 'TrendwellSummary';
export const TRENDWELL_ALERT_SETTINGS = 'TrendwellAlertSettings';

/**
 * The name of every route. Links carry these names in any letter case, so no two may differ in
 * case alone.
 */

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
