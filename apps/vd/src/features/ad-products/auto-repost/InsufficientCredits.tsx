import { useLocalize } from '@vd/base/locale/useLocalize';
import { WarningBulk } from '@vd/kit/WarningBulk';

/** Says that a plan costs more than the agent has. */
export function InsufficientCredits({ id }: { id: string }) {
  const { formatMessage } = useLocalize();
  return (
    <WarningBulk
      id={id}
      title={formatMessage({ id: 'auto_repost.insufficient_credits_title' })}
      description={formatMessage({ id: 'auto_repost.insufficient_credits_description' })}
    />
  );
}
