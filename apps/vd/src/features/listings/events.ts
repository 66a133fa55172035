export const APPLY_FILTER = 'apply_filter';
export const OPEN_FILTER = 'open_filter';
export const SHARE = 'share';
export const MANAGE_LISTINGS_APPLY_QUICK_FILTER = 'manage_listings_apply_quick_filter';
export const MANAGE_LISTINGS_APPLY_SORT = 'manage_listings_apply_sort';
export const MANAGE_LISTINGS_EDIT_FILTERS = 'manage_listings_edit_filters';
export const AI_VIDEO_REGENERATE_CLICK = 'ai_video_regenerate_click';
export const LISTING_VIEW_LEADS_CLICK = 'listing_view_leads_click';

export const BULK_ACTION_INITIATE_DEACTIVATE = 'bulk_action_initiate_deactivate';
export const BULK_ACTION_CONFIRM_DEACTIVATE = 'bulk_action_confirm_deactivate';
export const BULK_ACTION_SUCCESSFUL_DEACTIVATE = 'bulk_action_successful_deactivate';
export const BULK_ACTION_FAILURE_DEACTIVATE = 'bulk_action_failure_deactivate';

export const LISTING_MANGEMENT_SEGMENT_LABELS = {
  VIEW: 'view',
  SUBMIT_UPDATE_AVAILABILITY_STATUS: 'submit_update_availability_status',
  CONFIRM_UPDATE_AVAILABILITY_STATUS: 'confirm_update_availability_status',
  CLICK_LISTING_ISSUES_FILTER: 'click_listing_issues_filter',
  RESET_LISTING_ISSUES_FILTER: 'reset_listing_issues_filter',
} as const;

export const VERIFIED_AGENT_PAGE = {
  ListingManagement: 'listing_management',
} as const;

export const ListingAvailabilitySegmentTriggerLocation = {
  HamburgerMenu: 'hamburger_menu',
  Prompt: 'prompt',
} as const;
