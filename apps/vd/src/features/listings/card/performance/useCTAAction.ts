import { NOOP } from '@vd/base/constants/defaults';
import { type ProductType, ProductTypes } from '@vd/base/constants/productCodes';
import { NavigationService } from '@vd/base/navigation/NavigationService';
import { AD_PRODUCT } from '@vd/base/navigation/routes';
import type { CardContext } from '@vd/domain/listing/actions/CardContext';
import { PerformanceSuggestion } from '@vd/domain/listing/ad-products/PerformanceSuggestion';
import { useRepostListingConfirmationAlert } from '@vd/domain/listing/confirmations/useRepostListingConfirmationAlert';
import type { FeatureFlags } from '@vd/domain/listing/FeatureFlags';
import { findProduct } from '@vd/domain/listing/facts/findProduct';
import { getOrigin } from '@vd/domain/listing/facts/getOrigin';
import type { ManagedListing } from '@vd/domain/listing/ManagedListing';
import { getProductCharge } from '@vd/domain/listing/products/prices';
import { getIsProductDisabled } from '@vd/domain/listing/products/productStates';
import { useAdProductsOptions } from '@vd/domain/listing/products/useAdProductsOptions';
import { useStore } from '@vd/domain/useStore';
import { useListingCards } from '../listingCardsContext';

const { Boost, EditCover, IncScr, RankedLumeno, Repost } = PerformanceSuggestion;

/** What an advice sells, by the types under which a listing may carry it. */
const soldProducts = new Map<string | undefined, ProductType[]>([
  [Boost, [ProductTypes.BoostV2]],
  [RankedLumeno, [ProductTypes.RankedLumeno, ProductTypes.Lumeno]],
  [Repost, [ProductTypes.Repost]],
]);

const findSoldProduct = (listing: ManagedListing, suggestion?: string) =>
  soldProducts
    .get(suggestion)
    ?.map((type) => findProduct(listing, type))
    .find(Boolean);

/**
 * Whether the agent can follow an advice. Nobody pays for what a running product stands in for, or
 * twice within minutes for a repost.
 */
export function getIsAdviceOpen(listing: ManagedListing, flags: FeatureFlags, suggestion?: string) {
  if (!soldProducts.has(suggestion)) return true;
  const product = findSoldProduct(listing, suggestion);
  return !!product && !product.isActive && !getIsProductDisabled(product, listing, flags);
}

/** Gives what the button beside an advice does. */
export function useCTAAction(card: CardContext) {
  const { listings } = useStore();
  const cards = useListingCards();
  const { repost } = useAdProductsOptions();
  const repostConfirmation = useRepostListingConfirmationAlert();
  const { item: listing } = card;

  const edit = () => cards.act(({ editListing }) => editListing(card));

  const book = (suggestion: string) => () => {
    const product = findSoldProduct(listing, suggestion);
    if (!product || product.isActive) return;
    NavigationService.navigate(AD_PRODUCT, {
      listing,
      productType: product.productType,
      isActionMadeFromPerformanceScreen: true,
    });
  };

  const confirmRepost = () => {
    const product = findProduct(listing, ProductTypes.Repost);
    const charge = product && getProductCharge(listing.charges, product);
    if (charge === undefined) return;
    const origin = getOrigin(listings, 'listing-management-performance-');
    repostConfirmation.show({
      credits: charge,
      onConfirm: () => repost({ listing, charge, origin }),
    });
  };

  const actions = new Map<string | undefined, () => void>([
    [EditCover, edit],
    [IncScr, edit],
    [RankedLumeno, book(RankedLumeno)],
    [Boost, book(Boost)],
    [Repost, confirmRepost],
  ]);
  return { getCTAAction: (suggestion?: string) => actions.get(suggestion) ?? NOOP };
}
