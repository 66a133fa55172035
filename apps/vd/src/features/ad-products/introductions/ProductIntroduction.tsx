import { Config } from '@core/env';
import { type ProductType, ProductTypes } from '@vd/base/constants/productCodes';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { getProductNameId } from '@vd/domain/listing/products/productConfig';
import { useAdProductStyles } from '@vd/domain/listing/products/styles';
import { injectViewId } from '@vd/kit/injectViewId';
import { Text } from '@vd/kit/text/Text';
import { memo, type ReactNode, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { SlidingTabs } from '../SlidingTabs';
import type { Feature, Features } from './Feature';
import { LUMENOS } from './LUMENOS';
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
  if (isActive) return null;
  if (!introduction) return <Effect productType={productType} />;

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

/** Says in a sentence what a product does that needs no pictures. */
function Effect({ productType }: Pick<Props, 'productType'>) {
  const { productIntroduction: styles } = useAdProductStyles();
  const { formatMessage } = useLocalize();
  const product = formatMessage({ id: getProductNameId(productType) });
  return (
    <View style={styles.effect}>
      <Text type={Text.types.H5} role="heading">
        {formatMessage({ id: 'ad_product.effect.title' }, { product })}
      </Text>
      <Text type={Text.types.BodyRegular2}>{formatMessage({ id: 'ad_product.effect.text' })}</Text>
    </View>
  );
}

interface LumenoBannerProps extends Feature {
  imageStyle?: StyleProp<ViewStyle>;
  isImageBorderHidden?: boolean;
}

/** One thing that a listing gains by a product, with a picture. */
const LumenoBanner = memo(
  ({ title, detail, img: Picture, imageStyle, isImageBorderHidden }: LumenoBannerProps) => {
    const { lumenoBanner: styles } = useAdProductStyles();
    return (
      <View style={styles.container}>
        <Picture style={[imageStyle ?? styles.img, !isImageBorderHidden && styles.imageBorder]} />
        <View style={styles.detail}>
          <Text style={styles.title}>{title}</Text>
          <Text style={styles.description}>{detail}</Text>
        </View>
      </View>
    );
  },
);
LumenoBanner.displayName = 'LumenoBanner';

interface CustomTabsProps {
  id: string;
  title: string;
  /** What there is to see on a large screen, and on a phone. */
  Component1: () => ReactNode;
  Component2: () => ReactNode;
  /** The agent has it, and needs no picture of it. */
  isActive?: boolean;
}

/** Shows the same on a large screen and on a phone. */
function CustomTabs({ id, title, Component1, Component2, isActive = false }: CustomTabsProps) {
  const { productIntroduction: styles } = useAdProductStyles();
  const { formatMessage } = useLocalize();
  const [selected, select] = useState(0);
  if (isActive) return null;
  return (
    <View {...injectViewId(id)}>
      <Text type={Text.types.H5} style={styles.title}>
        {title}
      </Text>
      <SlidingTabs
        id={`${id}-`}
        tabs={[
          { key: 'desktop', title: formatMessage({ id: 'desktop' }), render: Component1 },
          { key: 'mobile', title: formatMessage({ id: 'mobile' }), render: Component2 },
        ]}
        selected={selected}
        onSelect={select}
      />
    </View>
  );
}
