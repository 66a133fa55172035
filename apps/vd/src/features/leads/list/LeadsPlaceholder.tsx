import { Placeholder } from '@tessel/placeholder';
import { Surface } from '@tessel/surface';
import { useTessel } from '@tessel/theme';

const cards = [1, 2, 3, 4, 5];

/** Stands in the place of the leads while they are on the way. */
export function LeadsPlaceholder() {
  const { spacing } = useTessel();
  return cards.map((card) => (
    <Surface
      key={card}
      aria-busy
      backgroundColor="fill/neutral/secondary"
      borderRadius="medium"
      style={{
        gap: spacing('x2'),
        marginHorizontal: spacing('x4'),
        marginTop: spacing('x2'),
        padding: spacing('x4'),
      }}
    >
      <Placeholder width="45%" height={16} />
      <Placeholder width="70%" height={14} />
      <Placeholder width="30%" height={12} />
    </Surface>
  ));
}
