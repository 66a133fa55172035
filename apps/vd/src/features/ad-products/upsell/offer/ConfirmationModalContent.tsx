import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { injectViewId } from '@vd/kit/test-ids';
import { useLocalize } from '@vd/shell/locale';

interface ConfirmationModalContentProps {
  id?: string;
  isPromoted: boolean;
  credit: number;
  /** Whether a promotion is paid with ad credits. */
  adCreditsEnabled: boolean;
}

/** What the agent is about to spend. */
export function ConfirmationModalContent({
  id,
  isPromoted,
  credit,
  adCreditsEnabled,
}: ConfirmationModalContentProps) {
  const { formatMessage } = useLocalize();
  const { spacing } = useTessel();
  const key = `upsell.${isPromoted ? 'promote' : 'zippon'}.confirmation`;
  const isCrest = isPromoted && !adCreditsEnabled;
  const amount = formatMessage(
    { id: `${key}.2${isPromoted && adCreditsEnabled ? '.ac' : ''}` },
    { credit: isCrest ? credit.toFixed(2) : credit },
  );
  return (
    <Text
      {...injectViewId(id && `${id}-body-text`)}
      typography="body/s"
      style={{ marginBottom: spacing('x4') }}
    >
      {formatMessage({ id: `${key}.1` })}
      <Text typography="label/s">{amount}</Text>
      {isPromoted && formatMessage({ id: `${key}.3` })}
    </Text>
  );
}
