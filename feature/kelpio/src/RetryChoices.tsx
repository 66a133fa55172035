import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useAtomValue, useSetAtom } from 'jotai';
import type { SalesMetadata } from './services/answers';
import type { Query } from './state';
import { useTexts } from './useTexts';

/** Says so when there may be more to choose from, and asks again. */
export function RetryChoices({ query }: { query: Query<SalesMetadata> }) {
  const { spacing } = useTessel();
  const t = useTexts();
  const { status } = useAtomValue(query);
  const retry = useSetAtom(query);
  if (status !== 'failure') return null;
  return (
    <Text
      typography="body/s"
      underline
      role="button"
      onPress={retry}
      style={{ paddingVertical: spacing('x3') }}
    >
      {t('filters.choicesFailed')}
    </Text>
  );
}
