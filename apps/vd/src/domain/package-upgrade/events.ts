export const DASHBOARD_CLICK_ACTIVE_LISTING = 'dashboard_click_active_listing';
export const DASHBOARD_CLICK_BOOSTED_LISTING = 'dashboard_click_boosted_listing';
export const DASHBOARD_CLICK_DRAFT_LISTING = 'dashboard_click_draft_listing';
export const DASHBOARD_CLICK_PAST_LISTING = 'dashboard_click_past_listing';
export const DASHBOARD_CLICK_LUMENO_LISTING = 'dashboard_click_lumeno_listing';
export const DASHBOARD_CLICK_TOTAL_CREDIT = 'dashboard_click_total_credit';
export const DASHBOARD_CLICK_BUY_MORE_CREDIT = 'dashboard_click_buy_more_credit';
export const DASHBOARD_CLICK_RENEW_ACCOUNT = 'dashboard_click_renew_account';
export const DASHBOARD_CLICK_UPGRADE_PACKAGE = 'dashboard_click_upgrade_package';

export const DASHBOARD_VIEW_TOTAL_MESSAGES = 'dashboard_view_total_messages';
export const DASHBOARD_VIEW_TOTAL_MESSAGES_LABEL = 'dashboard_view_total_messages_label';
export const DASHBOARD_VIEW_UNREAD_MESSAGES = 'dashboard_view_unread_messages';
export const DASHBOARD_VIEW_UNREAD_MESSAGES_LABEL = 'dashboard_view_unread_messages_label';
export const DASHBOARD_VIEW_ARCHIVED_MESSAGES = 'dashboard_view_archived_messages';
export const DASHBOARD_VIEW_ARCHIVED_MESSAGES_LABEL = 'dashboard_view_archived_messages_label';

export const SUBSCRITION_UNLOCK_EVENTS = {
  CTA_CLICK: 'cta_click',
  CONTACT_PAGE_LANDING: 'contact_page_landing',
} as const;
