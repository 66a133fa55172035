export const ListingStatus = {
  Active: 'ACT',
  Draft: 'DRAFT',
  Completed: 'COMP',
  Expired: 'EXP',
  Suspended: 'SUSP',
  Delisted: 'DEL',
} as const;
export type ListingStatus = (typeof ListingStatus)[keyof typeof ListingStatus];

export const MediaStatusCodes = { Susp: 'SUSP' } as const;

export const ProductTypeCode = { Activate: 'activate', Repost: 'repost' } as const;
export type ProductTypeCode = (typeof ProductTypeCode)[keyof typeof ProductTypeCode];

export const ProductGroupTypeCode = ProductTypeCode;
export type ProductGroupTypeCode = ProductTypeCode;

export const CurrencyTypeCode = { AdCredit: 'ad_credit', TotavoCredit: 'totavo_credit' } as const;
export type CurrencyTypeCode = (typeof CurrencyTypeCode)[keyof typeof CurrencyTypeCode];

/** The currencies of the credit summary. */
export const CreditSummaryCurrencyTypeCode = CurrencyTypeCode;
export type CreditSummaryCurrencyTypeCode = CurrencyTypeCode;

export const ProductTierCode = {
  Standard: 'standard',
  Feature: 'feature',
  Premium: 'premium',
  PremiumPlus: 'premium_plus',
} as const;
export type ProductTierCode = (typeof ProductTierCode)[keyof typeof ProductTierCode];

export const ProductPeriodCode = { Day: 'day' } as const;
export type ProductPeriodCode = (typeof ProductPeriodCode)[keyof typeof ProductPeriodCode];

/** The brand of the portal to which an offering or a balance belongs. */
export const Marketplace = { Vd: 'vd', Orl: 'orl' } as const;
export type Marketplace = (typeof Marketplace)[keyof typeof Marketplace];

/** Why the service refuses to publish, repost or reactivate a listing. */
export const DenialReasonType = {
  ViolatedListingStatusState: 'VIOLATED_LISTING_STATUS_STATE',
  InsufficientBalance: 'INSUFFICIENT_BALANCE',
  InsufficientListingQuota: 'INSUFFICIENT_LISTING_QUOTA',
  BalanceInfoNotRequested: 'BALANCE_INFO_NOT_REQUESTED',
  ListingNotActive: 'LISTING_NOT_ACTIVE',
  ListingNotFound: 'LISTING_NOT_FOUND',
  ProductOfferingNotFound: 'PRODUCT_OFFERING_NOT_FOUND',
  BillingInfoNotFound: 'BILLING_INFO_NOT_FOUND',
  VariablePricingInfoNotFound: 'VARIABLE_PRICING_INFO_NOT_FOUND',
  ListingQuotaNotFound: 'LISTING_QUOTA_NOT_FOUND',
  PublishKeyNotFound: 'PUBLISH_KEY_NOT_FOUND',
  ProductOfferingFetchFailed: 'PRODUCT_OFFERING_FETCH_FAILED',
  ListingFetchFailed: 'LISTING_FETCH_FAILED',
  BillingInfoFetchFailed: 'BILLING_INFO_FETCH_FAILED',
  VariablePricingInfoFetchFailed: 'VARIABLE_PRICING_INFO_FETCH_FAILED',
  ListingQuotaInfoFetchFailed: 'LISTING_QUOTA_INFO_FETCH_FAILED',
  PublishKeyConsumptionFailed: 'PUBLISH_KEY_CONSUMPTION_FAILED',
  RepostPublishFailed: 'REPOST_PUBLISH_FAILED',
  AgentListingLimitExceeded: 'AGENT_LISTING_LIMIT_EXCEEDED',
  NoPermissionToAccessResource: 'NO_PERMISSION_TO_ACCESS_RESOURCE',
  InvalidUserId: 'INVALID_USER_ID',
  PublishKeyMismatched: 'PUBLISH_KEY_MISMATCHED',
  InvalidPublishKey: 'INVALID_PUBLISH_KEY',
  QuoteExpired: 'QUOTE_EXPIRED',
  PublishKeyIsUsed: 'PUBLISH_KEY_IS_USED',
  StateGroupMismatch: 'STATE_GROUP_MISMATCH',
} as const;
export type DenialReasonType = (typeof DenialReasonType)[keyof typeof DenialReasonType];
