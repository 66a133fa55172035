import { getOrigin } from '@vd/features/listings/card/actions/getOrigin';
import type { CardContext } from '@vd/features/listings/card/CardContext';
import { findProduct, isProductActive } from '@vd/features/listings/card/facts/findProduct';
import { useListingCards } from '@vd/features/listings/card/listingCardsContext';
import { PerformanceSuggestion } from '@vd/features/listings/model';
import { NOOP } from '@vd/shell/constants/defaults';
import { type ProductType, ProductTypes } from '@vd/shell/constants/productCodes';
import { AD_PRODUCT } from '@vd/shell/constants/routes';
import { useStore } from '@vd/shell/hooks';
import { useRepostListingConfirmationAlert } from '@vd/shell/hooks/confirmations/useRepostListingConfirmationAlert';
import { NavigationService } from '@vd/shell/navigation/NavigationService';
import { getProductCharge } from '../prices';
import { useAdProductsOptions } from '../repost/useAdProductsOptions';

const { Boost, EditCover, IncScr, RankedLumeno, Repost } = PerformanceSuggestion;

/** Gives what the button beside an advice does. */
export function useCTAAction(card: CardContext) {
  const { listings } = useStore();
  const cards = useListingCards();
  const { repost } = useAdProductsOptions();
  const repostConfirmation = useRepostListingConfirmationAlert();
  const { item: listing } = card;

  const edit = () => cards.act(({ editListing }) => editListing(card));

  const book = (productType: ProductType) => {
    if (isProductActive(listing, productType)) return;
    NavigationService.navigate(AD_PRODUCT, {
      listing,
      productType,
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
    [RankedLumeno, () => book(ProductTypes.RankedLumeno)],
    [Boost, () => book(ProductTypes.BoostV2)],
    [Repost, confirmRepost],
  ]);
  return { getCTAAction: (suggestion?: string) => actions.get(suggestion) ?? NOOP };
}
