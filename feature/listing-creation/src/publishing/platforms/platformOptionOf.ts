import type { BuildProfileId } from '@core/env';
import { type TesselIcon, TotavoCreditFill } from '@tessel/icons';
import type { ColorToken } from '@tessel/theme';
import { otherPortalOf } from '../../core/portals';
import {
  CurrencyTypeCode,
  DenialReasonType,
  ListingStatus,
  type Marketplace,
} from '../../data/listings-wrapper/codes';
import type { OfferingProduct } from '../../data/listings-wrapper/OfferingProduct';
import { portalLooks } from '../portalLooks';
import { AdCredit, ListingCredit } from './creditIcons';
import { serverErrorMap } from './serverErrorMap';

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
