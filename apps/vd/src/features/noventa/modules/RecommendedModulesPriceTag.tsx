import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/shell/locale';

/** What a module costs in a month. */
export function RecommendedModulesPriceTag({ value }: { value: string }) {
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  return (
    <Surface
      borderColor="border/active/secondary"
      borderTopWidth={1}
      style={{ paddingHorizontal: spacing('x4'), paddingVertical: spacing('x3') }}
    >
      <Text typography="label/xs">
        {formatMessage({ id: 'noventa.from' })}
        {' S$ '}
        <Text typography="label/s">{value}</Text>/{formatMessage({ id: 'noventa.month' })}
      </Text>
    </Surface>
  );
}
