import type { BuildProfileId } from '@core/env';
import { type TesselIcon, TotavoCreditFill } from '@tessel/icons';
import { AdCredit } from '@tessel/icons/coin';
import type { ColorToken } from '@tessel/theme';
import {
  CurrencyTypeCode,
  DenialReasonType,
  ListingStatus,
  type Marketplace,
} from '../../../data/listings-wrapper/codes';
import type { OfferingProduct } from '../../../data/listings-wrapper/OfferingProduct';
import { otherPortalOf } from '../../../data/portals';
import { portalLooks } from '../portalLooks';
import { ListingCredit } from './ListingCredit';

/** A portal to post on, with what its product says. */
export interface PlatformPostingOption extends OfferingProduct {
  id: Marketplace;
  logo: TesselIcon;
  iconColor: ColorToken;
  titleKey: string;
  creditTypeKey: string;
  productCost?: number;
  descriptionIcon: TesselIcon;
  isDisabled: boolean;
  isActive: boolean;
  isInsufficientBalance: boolean;
  /** The key of the text that says what is wrong. */
  error?: string;
  badge?: { textKey: string; type: 'secondary'; color: 'green' | 'neutral' };
}

interface Situation {
  /** The unified ad products are on. */
  isUnified: boolean;
  creditType: string;
  profile: BuildProfileId;
  /** Whether the agent's credits fall short of what the portal asks for. */
  isShort: (product: OfferingProduct) => boolean;
  /** What a status is called. */
  describe: (status: string) => string | undefined;
}

/** What a product is paid in, for the agent to read. */
const credits: Partial<Record<string, { creditTypeKey: string; descriptionIcon: TesselIcon }>> = {
  [CurrencyTypeCode.AdCredit]: {
    creditTypeKey: 'platform_posting_ad_credit',
    descriptionIcon: AdCredit,
  },
  [CurrencyTypeCode.TotavoCredit]: {
    creditTypeKey: 'totavo_credits',
    descriptionIcon: TotavoCreditFill,
  },
};
const listingCredits = {
  creditTypeKey: 'platform_posting_listing_credit',
  descriptionIcon: ListingCredit,
};

/** These say nothing against posting by themselves. */
const harmlessReasons: DenialReasonType[] = [
  DenialReasonType.BalanceInfoNotRequested,
  DenialReasonType.StateGroupMismatch,
];

export function platformOptionOf(
  product: OfferingProduct,
  { isUnified, creditType, profile, isShort, describe }: Situation,
): PlatformPostingOption {
  const { brand, listingStatusCode, denialReasons = [] } = product;
  const isDraft = listingStatusCode === ListingStatus.Draft;
  const isActive = isUnified && listingStatusCode === ListingStatus.Active;

  // Totavo Credit is one balance for all portals, and not a matter of a single one.
  const isTotavo = isUnified && creditType === CurrencyTypeCode.TotavoCredit;
  const isDeniedByBalance = denialReasons.includes(DenialReasonType.InsufficientBalance);
  const isInsufficientBalance =
    isUnified && isDraft && !isTotavo && (isDeniedByBalance || isShort(product));

  const blockingReason = denialReasons.find(
    (reason) =>
      !harmlessReasons.includes(reason) &&
      !(isTotavo && reason === DenialReasonType.InsufficientBalance),
  );
  const isOnlyOfOtherStates =
    !blockingReason && denialReasons.includes(DenialReasonType.StateGroupMismatch);
  const isDisabled =
    !(product.canConsume || isOnlyOfOtherStates) || !isDraft || isInsufficientBalance;

  function errorOf() {
    if (!listingStatusCode) return 'platform_posting_not_applicable';
    if (isInsufficientBalance) return serverErrorMap.INSUFFICIENT_BALANCE;
    return isDraft && blockingReason ? serverErrorMap[blockingReason] : undefined;
  }

  function badgeOf(): PlatformPostingOption['badge'] {
    if (isUnified && !isDraft) {
      const textKey = (listingStatusCode && describe(listingStatusCode)) || listingStatusCode;
      return { textKey: textKey ?? '', type: 'secondary', color: isActive ? 'green' : 'neutral' };
    }
    return !isDisabled && brand === otherPortalOf(profile)
      ? { textKey: 'platform_posting_boost_visibility', type: 'secondary', color: 'green' }
      : undefined;
  }

  return {
    id: brand,
    ...portalLooks[brand],
    ...(credits[product.currencyTypeCode] ?? listingCredits),
    productCost: product.cost,
    isDisabled,
    isActive,
    isInsufficientBalance,
    error: errorOf(),
    badge: badgeOf(),
    ...product,
  };
}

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
