import { SvgDiscountTag } from '@vd/artwork/products/SvgDiscountTag';
import { getDiscountProducts, getProductDiscountUntil } from '@vd/features/ad-products/prices';
import { Text } from '@vd/kit/text';
import { useLocalize } from '@vd/shell/locale';
import { useRemoteConfig } from '@vd/state/remote-config';
import { View } from 'react-native';
import type { ManagedListing } from '../../model';
import { useCardStyles } from '../styles';
import { CountdownTicker } from './CountdownTicker';

export type DiscountVisibilityPromptProps = Pick<
  ManagedListing,
  'discountEndDates' | 'charges' | 'products'
>;

/** Says that products cost less than usual and, of a single one, for how long. */
export function DiscountVisibilityPrompt({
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
