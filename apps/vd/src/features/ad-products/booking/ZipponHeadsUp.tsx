import type { AdProduct, ManagedListing } from '@vd/features/listings/model';
import { IconDeskora } from '@vd/kit/icon-font';
import { injectViewId } from '@vd/kit/test-ids';
import { Text } from '@vd/kit/text';
import type { IconName } from '@vd/shell/constants/Icons';
import { type ProductKey, ProductKeys } from '@vd/shell/constants/productCodes';
import { useLocalize } from '@vd/shell/locale';
import { formatISODateForCurrentLocale } from '@vd/shell/utilities/dates';
import { localeSingularOrMultiple } from '@vd/shell/utilities/text';
import dayjs from 'dayjs';
import { View } from 'react-native';
import { getProductByKey, getProductNameId } from '../adProducts';
import { useAdProductStyles } from '../styles';
import { ValidItemDetail } from './ValidItemDetail';

const { Boost, Lumeno, Zippon } = ProductKeys;
const { icons } = IconDeskora;

const weaker: { key: ProductKey; iconName: IconName; title: string }[] = [
  { key: Boost, iconName: icons.ChevronUp, title: 'adproduct.boost.name' },
  { key: Lumeno, iconName: icons.Lumeno, title: 'adproduct.lumeno.name' },
  { key: Zippon, iconName: icons.ArrowDoubleToTop, title: 'adproduct.zippon.name' },
];

interface Props {
  listing: ManagedListing;
  /** Zippon or Zippon Pro, before it is booked. */
  product: AdProduct;
  isDataLoading: boolean;
}

/** Tells which running products the stronger one takes the place of, and what is left of them. */
export function ZipponHeadsUp({ listing, product: { productType }, isDataLoading }: Props) {
  const { zipponHeadsUp: styles } = useAdProductStyles();
  const { formatMessage, locale } = useLocalize();
  const running = weaker.flatMap((entry) => {
    const product = getProductByKey(entry.key, listing);
    return product?.isActive && product.productType !== productType ? [{ ...entry, product }] : [];
  });
  if (running.length === 0) return null;

  const counted = (id: string, count: number, values: Record<string, string | number>) =>
    formatMessage({ id: localeSingularOrMultiple(`zippon_heads_up.${id}`, count) }, values);

  const renderActiveProduct = ({ key, iconName, title, product }: (typeof running)[number]) => {
    const source = listing.pricingInfo?.[productType]?.discountSource?.[product.productType] ?? {};
    const { value = 0, base = 0, prorate = 0 } = source;
    const days = base - prorate;
    const renewal = formatISODateForCurrentLocale(
      dayjs(product.endDate).subtract(7, 'day'),
      'DD MMM YYYY',
      locale,
    );
    return (
      <ValidItemDetail
        key={key}
        id={`${productType}-headsup-active-product-detail`}
        iconName={iconName}
        titleLeft={formatMessage({ id: title })}
        titleRight={counted('section_common_right_title', value, { value })}
        subtitle={
          product.isAuto
            ? counted('auto_product_info', days, { days, date: renewal })
            : counted('product_info', days, { days })
        }
        showLite
        isDataLoading={isDataLoading}
      />
    );
  };

  return (
    <View style={styles.container} {...injectViewId('zippon-headsup')}>
      <Text type={Text.types.BodyBold2}>{formatMessage({ id: 'zippon_heads_up.title' })}</Text>
      <Text type={Text.types.BodyRegular3}>
        {formatMessage(
          { id: 'zippon_heads_up.description' },
          { product: formatMessage({ id: getProductNameId(productType) }) },
        )}
      </Text>
      {running.map(renderActiveProduct)}
    </View>
  );
}
