import type { DenialReasonType } from '../../data/listings-wrapper/codes';

const group = 'platform_posting_error_';

/** What the agent reads about a denial, by its code. An empty text is no error. */
export const serverErrorMap: Record<DenialReasonType, string> = {
  VIOLATED_LISTING_STATUS_STATE: `${group}violated_listing_status`,
  INSUFFICIENT_BALANCE: `${group}insufficient_balance`,
  INSUFFICIENT_LISTING_QUOTA: `${group}insufficient_listing_quota`,
  LISTING_NOT_FOUND: `${group}listing_not_found`,
  PRODUCT_OFFERING_NOT_FOUND: `${group}product_offering_not_found`,
  BILLING_INFO_NOT_FOUND: `${group}billing_info_not_found`,
  VARIABLE_PRICING_INFO_NOT_FOUND: `${group}variable_pricing_info_not_found`,
  LISTING_QUOTA_NOT_FOUND: `${group}listing_quota_not_found`,
  PUBLISH_KEY_NOT_FOUND: `${group}publish_key_not_found`,
  PRODUCT_OFFERING_FETCH_FAILED: `${group}product_offering_fetch_failed`,
  LISTING_FETCH_FAILED: `${group}listing_fetch_failed`,
  BILLING_INFO_FETCH_FAILED: `${group}billing_info_fetch_failed`,
  VARIABLE_PRICING_INFO_FETCH_FAILED: `${group}variable_pricing_info_fetch_failed`,
  LISTING_QUOTA_INFO_FETCH_FAILED: `${group}listing_quota_info_fetch_failed`,
  PUBLISH_KEY_CONSUMPTION_FAILED: `${group}publish_key_consumption_failed`,
  REPOST_PUBLISH_FAILED: `${group}repost_publish_failed`,
  NO_PERMISSION_TO_ACCESS_RESOURCE: `${group}no_permission`,
  INVALID_USER_ID: `${group}invalid_user_id`,
  PUBLISH_KEY_MISMATCHED: `${group}publish_key_mismatched`,
  INVALID_PUBLISH_KEY: `${group}invalid_publish_key`,
  QUOTE_EXPIRED: `${group}quote_expired`,
  PUBLISH_KEY_IS_USED: `${group}publish_key_is_used`,
  AGENT_LISTING_LIMIT_EXCEEDED: `${group}agent_listing_limit_exceeded`,
  STATE_GROUP_MISMATCH: 'preview_error_state_group_mismatch_description',
  BALANCE_INFO_NOT_REQUESTED: '',
  LISTING_NOT_ACTIVE: '',
};
