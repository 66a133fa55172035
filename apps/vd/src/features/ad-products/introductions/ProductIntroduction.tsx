import { Config } from '@core/env';
import { Text } from '@vd/kit/text';
import { type ProductType, ProductTypes } from '@vd/shell/constants/productCodes';
import { useLocalize } from '@vd/shell/locale';
import { View } from 'react-native';
import { getProductNameId } from '../adProducts';
import { useAdProductStyles } from '../styles';
import { CustomTabs } from './CustomTabs';
import type { Feature, Features } from './Feature';
import { LUMENOS } from './LUMENOS';
import { LumenoBanner } from './LumenoBanner';
import {
  DESKTOP_REGULAR_ZIPPON_LISTING_IMAGE_HEIGHT,
  DESKTOP_ZIPPON_LISTING_IMAGE_HEIGHT,
  getListingImage,
  getRegularImage,
  getZipponImage,
  IMAGE_WIDTH,
  REGULAR_ZIPPON_LISTING_IMAGE_HEIGHT,
  ZIPPON_LISTING_IMAGE_HEIGHT,
} from './listingImages';
import { ZIPPONS } from './ZIPPONS';

/** A listing among the results of a search. The picture may know its height itself. */
interface Tile {
  Picture: Feature['img'];
  height?: number;
}

interface Introduction {
  features: Features;
  /** With the product, and without. */
  tiles: (isDesktop: boolean) => readonly [Tile, Tile];
}

const zippon: Introduction = {
  features: ZIPPONS,
  tiles: (isDesktop) => [
    {
      Picture: getZipponImage(Config.COUNTRY, isDesktop),
      height: isDesktop ? DESKTOP_ZIPPON_LISTING_IMAGE_HEIGHT : ZIPPON_LISTING_IMAGE_HEIGHT,
    },
    {
      Picture: getRegularImage(Config.COUNTRY, isDesktop),
      height: isDesktop
        ? DESKTOP_REGULAR_ZIPPON_LISTING_IMAGE_HEIGHT
        : REGULAR_ZIPPON_LISTING_IMAGE_HEIGHT,
    },
  ],
};

const lumeno: Introduction = {
  features: LUMENOS,
  tiles: (isDesktop) => [
    { Picture: getListingImage(Config.COUNTRY, 'lumeno', isDesktop) },
    { Picture: getListingImage(Config.COUNTRY, 'regular', isDesktop) },
  ],
};

const introductions: Partial<Record<ProductType, Introduction>> = {
  [ProductTypes.Zippon]: zippon,
  [ProductTypes.ZipponPro]: zippon,
  [ProductTypes.Lumeno]: lumeno,
  [ProductTypes.RankedLumeno]: lumeno,
};

interface Props {
  productType: ProductType;
  /** The listing has the product. */
  isActive?: boolean;
}

/** Shows what a listing gains by a product. Some products speak for themselves. */
export function ProductIntroduction({ productType, isActive }: Props) {
  const { productIntroduction: styles } = useAdProductStyles();
  const { formatMessage, locale } = useLocalize();
  const introduction = introductions[productType];
  if (!introduction || isActive) return null;

  const { features, tiles } = introduction;
  const product = formatMessage({ id: getProductNameId(productType) });
  const captions = ['ad_product.introduction.with', 'ad_product.introduction.without'];
  const renderTiles = (isDesktop: boolean) => (
    <View style={styles.tiles}>
      {tiles(isDesktop).map(({ Picture, height }, index) => (
        <View key={captions[index]} style={styles.tile}>
          <Text type={Text.types.BodyRegular3}>
            {formatMessage({ id: captions[index] ?? '' }, { product })}
          </Text>
          <Picture style={{ width: IMAGE_WIDTH, height }} />
        </View>
      ))}
    </View>
  );

  return (
    <>
      <View style={styles.features}>
        {features[Config.COUNTRY][locale]?.map((feature) => (
          <LumenoBanner key={feature.title} {...feature} isImageBorderHidden />
        ))}
      </View>
      <CustomTabs
        id="ad-product-introduction"
        title={formatMessage({ id: 'ad_product.introduction.title' })}
        Component1={() => renderTiles(true)}
        Component2={() => renderTiles(false)}
      />
    </>
  );
}
