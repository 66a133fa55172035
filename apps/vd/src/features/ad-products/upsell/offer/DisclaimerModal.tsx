/*
 * Shows a bottom sheet with translated bullet points; everything except its content is set by the
 * props the caller passes in.
 */
import { Text } from '@tessel/text';
import { BottomModalView, type BottomModalViewProps } from '@vd/kit/bottom-modal';
import { useLocalize } from '@vd/shell/locale';

/**
 * Each number ends a message key, so 3 gives upsell.promote.disclaimer.desc.3.
 */
const lines = [1, 2, 3, 4, 5];

/** On what terms a listing is promoted. */
export function DisclaimerModal(sheet: Omit<BottomModalViewProps, 'children'>) {
  const { formatMessage } = useLocalize();
  return (
    <BottomModalView {...sheet}>
      {lines.map((line) => (
        <Text key={line} typography="body/s">
          {`• ${formatMessage({ id: `upsell.promote.disclaimer.desc.${line}` })}`}
        </Text>
      ))}
    </BottomModalView>
  );
}
