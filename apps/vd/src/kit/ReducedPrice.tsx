import { useLocalize } from '@vd/base/locale/useLocalize';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { Text, type TextProps } from '@vd/kit/text/Text';

interface Props extends TextProps {
  /** "45 ad credits" */
  price?: string;
  /** What it was, if it was more. */
  before?: number | string | false;
}

/** A price behind the one that it was, which is struck out. One hears "45 ad credits instead of 50". */
export function ReducedPrice({ price, before, children, ...text }: Props) {
  const { productTile } = useTheme();
  const { formatMessage } = useLocalize();
  if (!before) {
    return (
      <Text {...text}>
        {price}
        {children}
      </Text>
    );
  }
  return (
    <Text
      role="img"
      aria-label={formatMessage({ id: 'kit.price.reduced' }, { price: `${price}`, before })}
      {...text}
    >
      <Text style={productTile.priceBefore}>{before}</Text> {price}
      {children}
    </Text>
  );
}
