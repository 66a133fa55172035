import { useLocalize } from '@vd/base/locale/useLocalize';
import { Text } from '@vd/kit/text/Text';

/** Beneath a price, the one that it was. */
export const PriceBefore = ({ price }: { price: string }) => (
  <Text
    type={Text.types.Caption}
    role="img"
    aria-label={useLocalize().formatMessage({ id: 'kit.price.before' }, { before: price })}
    style={{ textDecorationLine: 'line-through' }}
  >
    {price}
  </Text>
);
