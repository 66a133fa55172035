import { ProductTypes } from '@vd/base/constants/productCodes';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { NavigationService } from '@vd/base/navigation/NavigationService';
import {
  PROMOTED_LISTING_ACTIVE_CAMPAIGN,
  PROMOTED_LISTING_EDIT_CAMPAIGN,
} from '@vd/base/navigation/routes';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import type { CampaignListingStatus } from '@vd/domain/campaigns/campaignStatus';
import { usePromotions } from '@vd/domain/campaigns/usePromotions';
import type { CardContext } from '@vd/domain/listing/actions/CardContext';
import type { AdProduct } from '@vd/domain/listing/ad-products/AdProduct';
import { isProductActive } from '@vd/domain/listing/facts/findProduct';
import { isActive } from '@vd/domain/listing/facts/listingStates';
import { useCardStyles } from '@vd/domain/listing/header/styles';
import { DOWN_PRICE_LEVELS, UP_PRICE_LEVELS } from '@vd/domain/listing/listingCardConstants';
import type { ManagedListing } from '@vd/domain/listing/ManagedListing';
import {
  getDiscountProducts,
  getProductCharge,
  getProductDiscountUntil,
} from '@vd/domain/listing/products/prices';
import {
  getProductDisplayedNameId,
  getProductTextKey,
  mapAdProduct,
  UNABLE_COEXIST_WITH_ZIPPON,
} from '@vd/domain/listing/products/productConfig';
import { useRemoteConfig } from '@vd/domain/remote-config/useRemoteConfig';
import { useStore } from '@vd/domain/useStore';
import { SvgDiscountTag } from '@vd/kit/artwork/products/SvgDiscountTag';
import { CountdownTicker } from '@vd/kit/CountdownTicker';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { injectViewId } from '@vd/kit/injectViewId';
import { Text } from '@vd/kit/text/Text';
import { Touchable } from '@vd/kit/touchable/Touchable';
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { AiVideoButton } from './ai-video/AiVideoButton';
import { AdProductExpiry } from './expiry/AdProductExpiry';
import { InfoBlock } from './InfoBlock';
import { ListCardExpandedNew } from './ListCardExpandedNew';
import { ProductChip } from './products/ProductChip';
import { useIsPromotable } from './promotions/useIsPromotable';
import { TooltipBlock } from './TooltipBlock';
import { useFlags } from './useFlags';

/** What an open card shows below: paid products, what has ended, and the facts. */
export const ExpandedCard = observer(({ card }: { card: CardContext }) => {
  const { features } = useStore();
  const { data: flags } = features;
  const { listingCardExpanded: styles } = useCardStyles();
  const { item } = card;
  const { showNewPerformanceFlow } = useFlags(card);
  const isLive = isActive(item);
  const isPromotable = useIsPromotable(item) && isLive;
  const status = usePromotions().selectedCampaignsStatusById[item.id];

  // The flags tell in which credits a campaign is paid.
  const openPromotion = () =>
    features.whenKnown(() =>
      status?.active
        ? NavigationService.navigate(PROMOTED_LISTING_ACTIVE_CAMPAIGN, { listingId: item.id })
        : NavigationService.navigate(PROMOTED_LISTING_EDIT_CAMPAIGN, { listing: item }),
    );
  const promoteBlock = isPromotable && (
    <PromoteBlock id="listing-card-promote-block" data={status} onPress={openPromotion} />
  );
  const Products = showNewPerformanceFlow ? ListCardExpandedNew : ListCardExpanded;

  return (
    <View style={styles.container}>
      {isLive && (
        <>
          {!!flags['lmv2-show-ai-video'] && !!item.aiGeneratedVideo && (
            <AiVideoButton listing={item} />
          )}
          <DiscountVisibilityPrompt
            charges={item.charges}
            products={item.products}
            discountEndDates={item.discountEndDates}
          />
          <Products card={card} promoteBlock={promoteBlock || undefined} />
          {!flags['lmv2-price-change-icon'] && <ListCardPriceChanges listing={item} />}
          <AdProductExpiry id="listing-card" listing={item} />
        </>
      )}
      <TooltipBlock item={item} promoted={!!status?.active} />
      <InfoBlock id="listing-card" item={item} />
    </View>
  );
});
ExpandedCard.displayName = 'ExpandedCard';

/** The last product is the newest one: it moves up to the second place. */
export function getStripOrder(products: AdProduct[]) {
  const [first, ...others] = products;
  const last = others.pop();
  return first ? [first, ...(last ? [last] : []), ...others] : [];
}

interface ListCardExpandedProps {
  card: CardContext;
  /** Stands before the products. */
  promoteBlock?: ReactNode;
}

/** The paid products of a listing on a strip. */
function ListCardExpanded({ card, promoteBlock }: ListCardExpandedProps) {
  const { listingCardExpanded: styles } = useCardStyles();
  const { products = [], charges } = card.item;
  if (products.length === 0) return null;
  return (
    <ScrollView
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.strip}
      {...injectViewId('listing-card-expanded-products-scroll-container')}
    >
      {promoteBlock}
      {promoteBlock && <Text type={Text.types.BodyBold2}>+</Text>}
      {charges &&
        getStripOrder(products).map((product) => (
          <ProductChip key={product.productType} card={card} product={product} />
        ))}
    </ScrollView>
  );
}

interface PromoteBlockProps {
  id: string;
  data?: CampaignListingStatus;
  onPress: () => void;
}

const getState = (status?: CampaignListingStatus) => {
  if (status?.insufficientCredits) return 'listings.promotion_stopped';
  return status?.active ? 'listings.promotion_active' : 'listings.promotion_offer';
};

/** Shows how the promotion of a listing stands, among its paid products. */
function PromoteBlock({ id, data, onPress }: PromoteBlockProps) {
  const { productTile } = useTheme();
  const { formatMessage } = useLocalize();
  return (
    <Touchable id={id} accessibilityRole="button" onPress={onPress} style={productTile.container}>
      <View style={productTile.iconContainer}>
        <IconDeskora name={IconDeskora.icons.PromoteListing} style={productTile.icon} />
      </View>
      <View style={productTile.texts}>
        <Text type={Text.types.BodyBold3}>{formatMessage({ id: 'promote_listing.promote' })}</Text>
        <Text
          type={Text.types.CaptionSmall}
          style={data?.insufficientCredits && productTile.insufficient}
        >
          {formatMessage({ id: getState(data) })}
        </Text>
      </View>
    </Touchable>
  );
}

type DiscountVisibilityPromptProps = Pick<
  ManagedListing,
  'discountEndDates' | 'charges' | 'products'
>;

/** Says that products cost less than usual and, of a single one, for how long. */
function DiscountVisibilityPrompt({
  discountEndDates,
  charges,
  products,
}: DiscountVisibilityPromptProps) {
  const { discountPrompt } = useCardStyles();
  const { formatMessage } = useLocalize();
  const { getAdProductsDiscountTicker } = useRemoteConfig();
  const discounted = getDiscountProducts(charges, products);
  const [first] = discounted;
  if (!first) return null;

  const isSingle = discounted.length === 1;
  const until =
    isSingle && getAdProductsDiscountTicker()
      ? getProductDiscountUntil(discountEndDates, first)
      : 0;
  const text = isSingle
    ? formatMessage(
        { id: 'discount-visibility-prompt.single' },
        {
          discount: first.discount,
          productType: formatMessage({ id: first.labelId ?? '' }),
        },
      )
    : formatMessage({ id: 'discount-visibility-prompt.multiple' }, { count: discounted.length });

  return (
    <View style={discountPrompt.container}>
      <SvgDiscountTag />
      <Text type={Text.types.BodyRegular3} style={discountPrompt.text}>
        {text}
      </Text>
      {until > 0 && <CountdownTicker until={until} textStyle={discountPrompt.countdown} />}
    </View>
  );
}

/** The products on offer whose prices have changed, and whether they have gone up. */
export function getPriceChanges(listing: ManagedListing) {
  const { products = [], pricingInfo } = listing;
  const isZipponActive = isProductActive(listing, ProductTypes.Zippon);
  return products.flatMap((product) => {
    const { productType, isActive } = product;
    const level = pricingInfo?.[productType]?.level ?? '';
    const isPriceUp = UP_PRICE_LEVELS.includes(level);
    const isChanged = isPriceUp || DOWN_PRICE_LEVELS.includes(level);
    const isOutdone = isZipponActive && UNABLE_COEXIST_WITH_ZIPPON.includes(productType);
    return isChanged && !isActive && !isOutdone ? [{ product, isPriceUp }] : [];
  });
}

/** Names the products that have become dearer or cheaper. */
function ListCardPriceChanges({ listing }: { listing: ManagedListing }) {
  const { priceChange } = useCardStyles();
  const changes = getPriceChanges(listing);
  if (changes.length === 0) return null;
  return (
    <View style={priceChange.line}>
      {changes.map((change) => (
        <ListCardPriceChange
          key={change.product.productType}
          charges={listing.charges}
          {...change}
        />
      ))}
    </View>
  );
}

interface ListCardPriceChangeProps {
  product: AdProduct;
  isPriceUp: boolean;
  charges: ManagedListing['charges'];
}

/** Says that a product has become dearer or cheaper. */
function ListCardPriceChange({ product, isPriceUp, charges }: ListCardPriceChangeProps) {
  const { priceChange } = useCardStyles();
  const { formatMessage } = useLocalize();
  const id = getProductDisplayedNameId(
    mapAdProduct(getProductTextKey(product.productType)),
    getProductCharge(charges, product),
  );
  if (!id) return null;
  const look = isPriceUp ? priceChange.up : priceChange.down;
  return (
    <View style={priceChange.container}>
      <IconDeskora
        name={IconDeskora.icons[isPriceUp ? 'DoubleArrowUp' : 'DoubleArrowDown']}
        style={[priceChange.icon, look]}
      />
      <Text type={Text.types.CaptionTiny} style={[priceChange.title, look]}>
        {formatMessage({ id })}
      </Text>
    </View>
  );
}
