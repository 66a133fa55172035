import { ProductTypes } from '@vd/base/constants/productCodes';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { eventPayLoad } from '@vd/domain/analytics/eventPayLoad';
import { useAnalytics } from '@vd/domain/analytics/useAnalytics';
import type { CardContext } from '@vd/domain/listing/actions/CardContext';
import type { AdProduct } from '@vd/domain/listing/ad-products/AdProduct';
import { isProductActive } from '@vd/domain/listing/facts/findProduct';
import type { ManagedListing } from '@vd/domain/listing/ManagedListing';
import { ZIPPON_PRO_EVENT_LABEL } from '@vd/domain/listing/products/events';
import { getKnownBalance } from '@vd/domain/listing/products/getKnownBalance';
import { getCreditsRequired } from '@vd/domain/listing/products/prices';
import {
  getIsInsufficientCredits,
  getIsProductAuto,
  getIsProductDisabled,
  getIsProductPaused,
} from '@vd/domain/listing/products/productStates';
import { useZipponPro } from '@vd/domain/listing/products/useZipponPro';
import { useStore } from '@vd/domain/useStore';
import { observer } from 'mobx-react-lite';
import { useListingCards } from '../listingCardsContext';
import { Product } from './Product';

const { Boost, BoostV2, Lumeno, RankedLumeno, Zippon, ZipponPro } = ProductTypes;
const outdoneByZippon: string[] = [Boost, BoostV2, Lumeno, RankedLumeno];

/** The key of what is said of a product in place of its price. */
export function getDescription(listing: ManagedListing, { productType }: AdProduct) {
  const isOutdone = outdoneByZippon.includes(productType);
  if (isProductActive(listing, ZipponPro)) {
    return isOutdone || productType === Zippon ? 'adproduct.zippon-pro_active' : undefined;
  }
  return isProductActive(listing, Zippon) && isOutdone ? 'adproduct.zippon_active' : undefined;
}

/** A paid product on an open card: running, or on offer. */
export const ProductChip = observer(
  ({ card, product }: { card: CardContext; product: AdProduct }) => {
    const { features, balanceCredit, adProducts } = useStore();
    const { formatMessage } = useLocalize();
    const { isZipponProAllowed, isZipponProNew } = useZipponPro();
    const { zipponProAnalytics } = useAnalytics();
    const cards = useListingCards();
    const { item } = card;
    const { data: flags } = features;
    const { productType } = product;
    const isZipponPro = productType === ZipponPro;
    const isReposting = productType === ProductTypes.Repost && !adProducts.isrepostButtonEnabled;
    const id = `listing-card-ad-product-${productType}`;
    const description = getDescription(item, product);
    const getIsDisabled = () => getIsProductDisabled(product, item, flags) || isReposting;

    return (
      <Product
        id={id}
        creditsId={`${id}-credits`}
        product={product}
        charges={item.charges}
        chargesInfo={item.pricingInfo}
        discountEndDates={item.discountEndDates}
        priceInfo={flags['lmv2-price-change-icon'] ? item.pricingInfo : null}
        productSlotCount={item.productSlotCount}
        description={description && formatMessage({ id: description })}
        isInsufficientCredits={getIsInsufficientCredits(
          product,
          getKnownBalance(balanceCredit),
          getCreditsRequired(item, product),
        )}
        isPaused={getIsProductPaused(product)}
        isAuto={getIsProductAuto(product, item, flags)}
        isDisabled={getIsDisabled()}
        isLocked={isZipponPro && !isZipponProAllowed}
        isNew={isZipponPro && isZipponProNew}
        slotNotificationsOn={product.productNotificationStatus}
        onZipponProImpression={(status) =>
          zipponProAnalytics.sendAnalytics(
            eventPayLoad({ status }),
            ZIPPON_PRO_EVENT_LABEL.ZIPPON_PRO_IMPRESSION,
          )
        }
        onPress={() => cards.act(({ handleProductPress }) => handleProductPress(card, product))}
        onDisabledProductPress={() =>
          // The pause after a repost may have ended since the card was drawn.
          cards.act(({ onDisabledProductPress, handleProductPress }) =>
            getIsDisabled()
              ? onDisabledProductPress(card, product)
              : handleProductPress(card, product),
          )
        }
      />
    );
  },
);
ProductChip.displayName = 'ProductChip';
