import { useTessel } from '@tessel/theme';
import { Text } from '@vd/kit/text/Text';
import { useCardStyles } from './styles';

/** Parts two facts within a line of text. */
export function CustomDot() {
  const { listingCard } = useCardStyles();
  const { color } = useTessel();
  return (
    <Text
      type={Text.types.BodyRegular3}
      style={[listingCard.dot, { color: color('text/active/primary') }]}
    >
      {' • '}
    </Text>
  );
}
