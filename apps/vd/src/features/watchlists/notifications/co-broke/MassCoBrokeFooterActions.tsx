import { Surface } from '@tessel/surface';
import { BottomShelf } from '@vd/kit/bottom-shelf';
import { useLocalize } from '@vd/shell/locale';
import { localeSingularOrMultiple } from '@vd/shell/utilities/text';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface Props {
  selectedListingsCount: number;
  isSending: boolean;
  handleCancel: () => void;
  handleSendWhatsApp: () => void;
}

/** Without what the phone keeps free below it. */
export const MASS_COBROKE_FOOTER_ACTIONS_HEIGHT = 80;

/** Sends one message to the agents of all selected listings. */
export function MassCoBrokeFooterActions({
  selectedListingsCount: count,
  isSending,
  handleCancel,
  handleSendWhatsApp,
}: Props) {
  const { bottom } = useSafeAreaInsets();
  const { formatMessage } = useLocalize();
  const send = localeSingularOrMultiple('trendwell.masscobroke.send', count);
  return (
    <Surface backgroundColor="fill/neutral/secondary" style={{ paddingBottom: bottom }}>
      <BottomShelf
        id="mass-co-broke"
        secondaryLabel={formatMessage({ id: 'common.cancel' })}
        isSecondaryDisabled={isSending}
        onPressSecondary={handleCancel}
        primaryLabel={formatMessage({ id: send }, { count })}
        isPrimaryDisabled={count === 0}
        isPrimaryLoading={isSending}
        onPressPrimary={handleSendWhatsApp}
      />
    </Surface>
  );
}
